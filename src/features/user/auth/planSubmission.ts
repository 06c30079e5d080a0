import { isEmail, type PhoneParts, splitNumber } from '@/core/format/contacts';
import type { LoginFormState } from './loginFormState';

/** What a press on the button does: asks for a code, signs in by password, or marks what is missing. */
export type Submission =
  | { kind: 'code'; phone: PhoneParts }
  | { kind: 'password'; username: string; pwd: string }
  | { kind: 'incomplete'; marks: Partial<LoginFormState> };

const isBlank = (text: string) => text.trim() === '';

export function planSubmission(form: LoginFormState): Submission {
  const { username, toggleOtpCheckBox: isByCode, country, selectedUser } = form;
  const phone = splitNumber(username, country);
  const name = username.trim();
  if (isByCode && phone) return { kind: 'code', phone };

  const passwordMark = isBlank(form.pwd) ? { isPasswordValid: false } : {};
  const isRemembered = !isByCode && username === selectedUser?.username;
  if (!phone && !isEmail(name) && !isRemembered) {
    const hasWrongLength = !isByCode || name.length !== 10;
    return { kind: 'incomplete', marks: { ...passwordMark, ...(hasWrongLength && { isInputValid: false }) } };
  }
  if (isBlank(form.pwd)) return { kind: 'incomplete', marks: { ...passwordMark, errorText: '' } };

  const typedName = isRemembered ? username : name.toLowerCase();
  return {
    kind: 'password',
    username: phone ? phone.callingCode + phone.number : typedName,
    pwd: form.pwd.trim(),
  };
}
