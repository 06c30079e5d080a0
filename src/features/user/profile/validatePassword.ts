/** Tells for each rule whether a new password keeps it. Only unaccented letters count as letters. */
export const validatePassword = (password: string) => ({
  length: password.length >= 8 && password.length <= 20,
  upper: /[A-Z]/.test(password),
  lower: /[a-z]/.test(password),
  special: /[@#$%^&!*]/.test(password),
  digit: /[0-9]/.test(password),
});

export type PasswordRule = keyof ReturnType<typeof validatePassword>;

export const isAllowedPassword = (password: string) =>
  Object.values(validatePassword(password)).every(Boolean);
