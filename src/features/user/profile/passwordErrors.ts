/*
 * Judges the password form field by field and names at most one error for each. Emptiness is
 * checked first, then the rules or the match.
 */
import { isAllowedPassword } from './validatePassword';

/**
 * Compared exactly as given, so a caller that wants blanks around a password ignored must trim all
 * three.
 */
export interface PasswordForm {
  currentPassword: string;
  newPassword: string;
  confirmPassword: string;
}

/** What is wrong with each field, as a translation key; nothing for a field that is right. */
export const getPasswordErrors = ({ currentPassword, newPassword, confirmPassword }: PasswordForm) => ({
  currentPassword: currentPassword ? undefined : 'current password is required',
  newPassword: getNewPasswordError(newPassword),
  confirmPassword: getConfirmationError(confirmPassword, newPassword),
});

function getNewPasswordError(password: string): string | undefined {
  if (!password) return 'new password is required';
  return isAllowedPassword(password) ? undefined : 'Password does not meet all requirements';
}

/**
 * While the new password is empty, any confirmation that isn't counts as not matching.
 */
function getConfirmationError(confirmation: string, password: string): string | undefined {
  if (!confirmation) return 'Please confirm your password';
  return confirmation === password ? undefined : 'Passwords do not match';
}
