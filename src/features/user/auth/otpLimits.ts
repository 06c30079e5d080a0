const has = (phrase: string) => (errorText: string) => errorText.toLowerCase().includes(phrase);

/** The back end sends no more codes to this phone for now. */
export const isResendLimit = has('resend requests limit reached');
const isTryLimit = has('too many attempts');

/** Neither another code nor another try will be taken. */
export const isOtpLimit = (errorText: string) => isResendLimit(errorText) || isTryLimit(errorText);

/** Told of a code whose check got no answer: it may have been accepted, and none is accepted twice. */
export const CODE_USED_UP = 'Resend OTP as this one may have been used up';

export const RESEND_AFTER_SECONDS = 30;
