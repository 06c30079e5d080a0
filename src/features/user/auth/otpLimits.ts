const has = (phrase: string) => (errorText: string) => errorText.toLowerCase().includes(phrase);

/** The back end sends no more codes to this phone for now. */
export const isResendLimit = has('resend requests limit reached');
const isTryLimit = has('too many attempts');

/** Neither another code nor another try will be taken. */
export const isOtpLimit = (errorText: string) => isResendLimit(errorText) || isTryLimit(errorText);

export const RESEND_AFTER_SECONDS = 30;
