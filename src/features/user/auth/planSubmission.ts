import { isEmail, isValidNumber } from '@/core/format/contacts';
import type { LoginFormState } from './loginFormState';

/** What a press on the button does: asks for a code, signs in by password, or marks what is missing. */
export type Submission =
  | { kind: 'code' }
  | { kind: 'password'; username: string; pwd: string }
  | { kind: 'incomplete'; marks: Partial<LoginFormState> };

const isBlank = (text: string) => text.trim() === '';

export function planSubmission(form: LoginFormState): Submission {
  const { username, toggleOtpCheckBox: isByCode, country, countryNumber } = form;
  const isNumber = isValidNumber(username, country);
  const name = username.trim();
  if (isByCode && isNumber) return { kind: 'code' };

  const passwordMark = isBlank(form.pwd) ? { isPasswordValid: false } : {};
  if (!isNumber && !isEmail(name)) {
    const isTooShort = !isByCode || name.length < 10;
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
