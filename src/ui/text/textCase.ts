import i18n from '@/i18n';
import { asForeignLabel, toLowerCase, toUpperCase, upperFirst } from '@/i18n/letterCase';

/** One capital, which in Spanish follows the opening mark: "¿Salir?". */
export const withOneCapital = (text: string) =>
  toLowerCase(text).replace(/^[¿¡]?./u, (opening) => toUpperCase(opening, text));

// A letter with its accent is one letter, also where the accent is a mark of its own.
const UPPER = '(?:\\p{Lu}\\p{M}*)';
const OTHER = '(?:(?!\\p{Lu})\\p{L}\\p{M}*)';
const ORDINAL = '\\d+(?:st|nd|rd|th|ST|ND|RD|TH)(?!\\p{L})';
const WORDS = new RegExp(`${ORDINAL}|${UPPER}+(?!\\p{M}|${OTHER})|${UPPER}?${OTHER}+|\\p{N}+`, 'gu');

/** Other languages need their apostrophes, hyphens and marks: "Aujourd'hui", "¿Salir?". */
function asLabel(text: string): string {
  const line = text.trim().replace(/\s+/g, (blank) => (blank === '\u00a0' ? blank : ' '));
  return (
    asForeignLabel(line) ??
    line.replace(/(?<=(?:^|\s)\p{P}*)\p{L}/gu, (initial) => toUpperCase(initial, line))
  );
}

/** Each word with a capital and single blanks between. In English punctuation is dropped, and "camelCase" is two words. */
export function startCase(text: string): string {
  if (i18n.foreignLanguageOf(text)) return asLabel(text);
  const words = text.replace(/['’]/g, '').match(WORDS) ?? [];
  return words.map((word) => upperFirst(word)).join(' ');
}

/** A capital for each word on one line; all else stays, so in English an apostrophe begins a word: "Don'T". */
export function capitalizeWords(text: string): string {
  if (i18n.foreignLanguageOf(text)) return asLabel(text);
  return text
    .trim()
    .replace(/[\w\p{L}\p{M}]+/gu, (word) => upperFirst(word))
    .replaceAll('\n', ' ');
}
