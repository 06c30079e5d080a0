/** How an export by e-mail is said to have ended. */
export const EMAIL_SENT = { msg: 'Request for email export sent successfully.', type: 'success' } as const;
export const EMAIL_FAILED = { msg: 'Something went wrong.', type: 'error' } as const;
