import type { CountryCode } from 'libphonenumber-js/min';
import { isOrtexBuild } from '@/core/env/variants';
import { isEmail, isValidNumber, type PhoneParts } from '@/core/format/contacts';
import type { ExistingUser } from './existingUsers';
import type { RegionOption } from './regionOptions';
import type { LoginErrorMessage } from './types';

export interface LoginFormState {
  username: string;
  pwd: string;
  /** By one-time code; by password otherwise. */
  toggleOtpCheckBox: boolean;
  /** Phone numbers are read as this country's. */
  country: CountryCode;
  /** Calling code with its "+". */
  countryNumber: string;
  /** Where the last code was sent to. */
  codePhone: PhoneParts;
  /** A code was sent and can be entered. */
  showOtpPopup: boolean;
  otpValue: string;
  /** Counts the codes asked for while their text messages are waited for; null when none is. */
  awaitedSms: number | null;
  isInputValid: boolean;
  isPasswordValid: boolean;
  isLoadingVisible: boolean;
  /** A translation key or a text of the server. */
  errorText: string;
  /** One of those who have signed out on this phone stands in place of the typed user name. */
  selectedUser: ExistingUser | null;
}

const NO_CODE = { showOtpPopup: false, otpValue: '', awaitedSms: null, errorText: '' };
const ALL_VALID = { isInputValid: true, isPasswordValid: true };

export const EMPTY_FORM: LoginFormState = {
  ...NO_CODE,
  ...ALL_VALID,
  username: '',
  pwd: '',
  toggleOtpCheckBox: false,
  country: 'IN',
  countryNumber: '+91',
  codePhone: { callingCode: '', number: '' },
  isLoadingVisible: false,
  selectedUser: null,
};

/** Whether a text is empty, or holds only digits and what contacts write between and around them. */
export const readsAsNumber = (text: string) => /^[+\d\s()\p{Cf}-]*$/u.test(text);

/** The first partner's app judges no entry before it is sent. */
const isValidUsername = (text: string, country: CountryCode) =>
  isOrtexBuild || isValidNumber(text, country) || isEmail(text.trim());

export function typeUsername(form: LoginFormState, text: string): LoginFormState {
  const next = { ...form, ...NO_CODE };
  const isNumber = readsAsNumber(text.replace(/[.,]/g, ''));
  const isRefused = isNumber ? /[.,]/.test(text) : isOrtexBuild && form.toggleOtpCheckBox;
  if (isRefused) return next;
  return { ...next, username: text, isInputValid: isValidUsername(text, form.country) };
}

export const typePassword = (form: LoginFormState, pwd: string): LoginFormState => ({
  ...form,
  pwd,
  isPasswordValid: isOrtexBuild || pwd !== '',
});

export function chooseCountry(
  form: LoginFormState,
  { country, countryNumber }: Pick<LoginFormState, 'country' | 'countryNumber'>,
): LoginFormState {
  const isInputValid = form.username ? isValidUsername(form.username, country) : form.isInputValid;
  return { ...form, country, countryNumber, isInputValid };
}

/** One-time codes are for India only. */
export function chooseRegion(form: LoginFormState, region: RegionOption): LoginFormState {
  const next = chooseCountry(form, region);
  return region.value === 'in' ? next : { ...next, ...NO_CODE, toggleOtpCheckBox: false };
}

/** The checkbox keeps what was typed, unless a chosen user has a phone that can take the code. */
export const tickOtp = (form: LoginFormState, isOn: boolean): LoginFormState => ({
  ...form,
  ...NO_CODE,
  toggleOtpCheckBox: isOn,
  username: (isOn && form.selectedUser?.phone) || form.username,
});

/** The partner builds' button starts the entry anew; a chosen user whose phone isn't known has to type it in. */
export function switchMode(form: LoginFormState): LoginFormState {
  const isByCode = !form.toggleOtpCheckBox;
  const selectedUser = isByCode && !form.selectedUser?.phone ? null : form.selectedUser;
  return {
    ...form,
    ...NO_CODE,
    ...ALL_VALID,
    toggleOtpCheckBox: isByCode,
    selectedUser,
    username: (isByCode ? selectedUser?.phone : selectedUser?.username) ?? '',
    pwd: '',
  };
}

/** Somebody whose phone isn't known signs in by password. */
export function selectUser(form: LoginFormState, user: ExistingUser): LoginFormState {
  const next = { ...form, toggleOtpCheckBox: form.toggleOtpCheckBox && Boolean(user.phone) };
  const username = (next.toggleOtpCheckBox && user.phone) || user.username;
  // The back end has given the name, whatever it looks like.
  return { ...typeUsername(next, username), selectedUser: user, isInputValid: true };
}

export const deselectUser = (form: LoginFormState): LoginFormState => ({
  ...typeUsername(form, ''),
  selectedUser: null,
  toggleOtpCheckBox: false,
});

export const closeCodeEntry = (form: LoginFormState): LoginFormState => ({ ...form, ...NO_CODE });

/** The back end's code for a user name that it doesn't know. */
const UNKNOWN_USER = '12005';

/** Told at the user name; every other error is told below the button. */
export const isUserUnknown = ({ errorText }: Pick<LoginFormState, 'errorText'>) =>
  errorText.includes(UNKNOWN_USER);

function getErrorText(failure: LoginErrorMessage): string {
  if (typeof failure === 'string') return failure;
  return String(failure.code) === UNKNOWN_USER ? UNKNOWN_USER : failure.msg || 'Some error occurred';
}

export function showFailure(form: LoginFormState, failure: LoginErrorMessage): LoginFormState {
  const next = { ...form, isLoadingVisible: false, errorText: getErrorText(failure) };
  return isUserUnknown(next) ? { ...next, isInputValid: false } : next;
}

export const startSignIn = (form: LoginFormState): LoginFormState => ({
  ...form,
  ...ALL_VALID,
  errorText: '',
  isLoadingVisible: true,
});

export const startCodeRequest = (form: LoginFormState, codePhone: PhoneParts): LoginFormState => ({
  ...form,
  ...ALL_VALID,
  codePhone,
  errorText: '',
  otpValue: '',
  awaitedSms: (form.awaitedSms ?? 0) + 1,
});

/** If another number was typed or the password chosen since the code was asked for, its answer changes nothing. */
const isCodeAbandoned = (form: LoginFormState) => form.awaitedSms === null && !form.showOtpPopup;

export const openCodeEntry = (form: LoginFormState): LoginFormState =>
  isCodeAbandoned(form) ? form : { ...form, showOtpPopup: true, isLoadingVisible: false };

/** If a resend fails while the code entry is open, the text message with the earlier code is still waited for. */
export function showCodeFailure(form: LoginFormState, failure: LoginErrorMessage): LoginFormState {
  if (isCodeAbandoned(form)) return form;
  return { ...showFailure(form, failure), awaitedSms: form.showOtpPopup ? form.awaitedSms : null };
}
