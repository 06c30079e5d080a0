const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const capitalize = (text: string) => upperFirst(text.toLowerCase());

// A letter with its accent is one letter, also where the accent is a mark of its own.
const UPPER = '(?:\\p{Lu}\\p{M}*)';
const OTHER = '(?:(?!\\p{Lu})\\p{L}\\p{M}*)';
const ORDINAL = '\\d+(?:st|nd|rd|th|ST|ND|RD|TH)(?!\\p{L})';
const WORDS = new RegExp(`${ORDINAL}|${UPPER}+(?!\\p{M}|${OTHER})|${UPPER}?${OTHER}+|\\p{N}+`, 'gu');

/** Each word with a capital and single blanks between; punctuation is dropped, "camelCase" is two words. */
export function startCase(text: string): string {
  const words = text.replace(/['’]/g, '').match(WORDS) ?? [];
  return words.map(upperFirst).join(' ');
}

/** A capital for each word on one line; all else stays, so an apostrophe begins a word: "Don'T". */
export function toTitleCase(text: string): string {
  return text
    .trim()
    .replace(/[\w\p{L}\p{M}]+/gu, upperFirst)
    .replaceAll('\n', ' ');
}
