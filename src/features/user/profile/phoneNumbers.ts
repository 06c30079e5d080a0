const LENGTH = 10;

/**
 * What is left of a typed or pasted text in a field for a national number. One from the contacts may begin with the
 * calling code, or with the zero of a call within the country.
 */
export function toPhoneNumber(text: string, callingCode: string): string {
  const digits = text.replace(/\D/g, '');
  const prefix = [callingCode.replace('+', ''), '0'].find(
    (start) => digits.startsWith(start) && digits.length === start.length + LENGTH,
  );
  return digits.slice(prefix?.length).slice(0, LENGTH);
}

export const isPhoneNumber = (text: string) => /^\d{10}$/.test(text);

/** Notification phones in another order are the same phones. */
const hasChanged = (stored: readonly string[], edited: readonly string[]) =>
  [...stored].sort().join() !== [...edited].sort().join();

/** The list can't be emptied: it begins with a whole number or isn't saved. */
export const canSavePhones = (stored: readonly string[], edited: readonly string[]) =>
  edited[0]?.trim().length === LENGTH && hasChanged(stored, edited);
