import type { CountryCode } from 'libphonenumber-js/min';
import { isOrtexBuild } from '@/core/env/variants';
import { isEmail, isValidNumber } from '@/core/format/contacts';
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

export const EMPTY_FORM: LoginFormState = {
  ...NO_CODE,
  username: '',
  pwd: '',
  toggleOtpCheckBox: false,
  country: 'IN',
  countryNumber: '+91',
  isInputValid: true,
  isPasswordValid: true,
  isLoadingVisible: false,
  selectedUser: null,
};

/** So does the empty text. */
export const readsAsNumber = (text: string) => /^([+-]?\d+(\.\d*)?(e[+-]?\d+)?)?$/i.test(text.trim());

const isBlank = (text: string) => text.trim() === '';

/** The first partner's app judges no entry before it is sent. */
const isValidUsername = (text: string, country: CountryCode) =>
  isOrtexBuild || (readsAsNumber(text) ? isValidNumber(text, country) : isEmail(text.trim()));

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

/** The partner builds' button starts the entry anew. */
export const switchMode = (form: LoginFormState): LoginFormState => ({
  ...form,
  ...NO_CODE,
  toggleOtpCheckBox: !form.toggleOtpCheckBox,
  username: (!form.toggleOtpCheckBox && form.selectedUser?.phone) || '',
  pwd: '',
  isInputValid: true,
  isPasswordValid: true,
});

export function selectUser(form: LoginFormState, user: ExistingUser): LoginFormState {
  const username = (form.toggleOtpCheckBox && user.phone) || user.username;
  return { ...typeUsername(form, username), selectedUser: user };
}

export const deselectUser = (form: LoginFormState): LoginFormState => ({
  ...typeUsername(form, ''),
  selectedUser: null,
  toggleOtpCheckBox: false,
});

export const closeCodeEntry = (form: LoginFormState): LoginFormState => ({ ...form, ...NO_CODE });

/** The back end's code for a user name that it doesn't know; the form says so at the field. */
export const UNKNOWN_USER = '12005';

export function showFailure(form: LoginFormState, failure: LoginErrorMessage): LoginFormState {
  const errorText = typeof failure === 'string' ? failure : String(failure.code ?? 'Some error occurred');
  const isInputValid = form.isInputValid && !errorText.includes(UNKNOWN_USER);
  return { ...form, isLoadingVisible: false, errorText, isInputValid };
}

/** What a press on the button does: asks for a code, signs in by password, or marks what is missing. */
export type Submission =
  | { kind: 'code' }
  | { kind: 'password'; username: string; pwd: string }
  | { kind: 'incomplete'; marks: Partial<LoginFormState> };

export function planSubmission(form: LoginFormState): Submission {
  const { username, toggleOtpCheckBox: isByCode, country, countryNumber } = form;
  const isNumber = isValidNumber(username, country);
  const name = username.trim();
  if (isByCode && isNumber) return { kind: 'code' };

  const passwordMark = isBlank(form.pwd) ? { isPasswordValid: false } : {};
  if (!isNumber && !isEmail(name)) {
    const isTooShort = !isByCode || username.length < 10;
    return { kind: 'incomplete', marks: { ...passwordMark, ...(isTooShort && { isInputValid: false }) } };
  }
  if (isBlank(form.pwd)) return { kind: 'incomplete', marks: { ...passwordMark, errorText: '' } };

  const withCallingCode = name.includes(countryNumber) ? name : countryNumber + name;
  return {
    kind: 'password',
    username: isNumber ? withCallingCode : name.toLowerCase(),
    pwd: form.pwd.trim(),
  };
}
