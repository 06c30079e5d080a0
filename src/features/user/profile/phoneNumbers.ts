const LENGTH = 10;

/** What is left of a typed or pasted text in a field for a national number. */
export const toPhoneNumber = (text: string) => text.replace(/\D/g, '').slice(0, LENGTH);

export const isPhoneNumber = (text: string) => /^\d{10}$/.test(text);

/** Notification phones in another order are the same phones. */
const hasChanged = (stored: readonly string[], edited: readonly string[]) =>
  [...stored].sort().join() !== [...edited].sort().join();

/** The list can't be emptied: it begins with a whole number or isn't saved. */
export const canSavePhones = (stored: readonly string[], edited: readonly string[]) =>
  edited[0]?.trim().length === LENGTH && hasChanged(stored, edited);
