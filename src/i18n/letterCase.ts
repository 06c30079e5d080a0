import i18n from './index';
import { type LanguageCode, LanguageCodes } from './languages';

/** Turkish pairs "i" with "İ" and "ı" with "I". A piece of a text is cased by the language of the `whole`. */
const isTurkish = (whole: string) => i18n.foreignLanguageOf(whole) === LanguageCodes.TR;

/** An opening mark stays before its letter: "¿Salir?". */
const INITIAL = /^[\s\p{P}]*\p{L}/u;
/** Not that of an abbreviation or a name with a capital inside: "DEF", "AdBlue". */
const COMMON_INITIAL = /^[\s\p{P}]*\p{L}(?!\S*\p{Lu})/u;

export const toUpperCase = (text: string, whole = text) =>
  (isTurkish(whole) ? text.replaceAll('i', 'İ') : text).toUpperCase();

/** A translated text has its names and sentences in place, so only its first letter changes. */
export function toLowerCase(text: string, whole = text): string {
  if (!i18n.foreignLanguageOf(whole)) return text.toLowerCase();
  const lower = (initial: string) =>
    (isTurkish(whole) ? initial.replace('I', 'ı').replace('İ', 'i') : initial).toLowerCase();
  return text.replace(COMMON_INITIAL, lower);
}

/** For a text that a style shows in capitals: the platforms case by the phone's language, not by the app's. */
export const forCapitals = (text: string) => (isTurkish(text) ? toUpperCase(text) : text);

export const upperFirst = (text: string, whole = text) => toUpperCase(text.charAt(0), whole) + text.slice(1);

const SENTENCE_CASED: readonly (string | undefined)[] = [
  LanguageCodes.FR_CA,
  LanguageCodes.ES,
] satisfies LanguageCode[];

/**
 * A label in French or Spanish, which have one capital where English and Turkish have one for each word.
 * Nothing for a text in another language, and for data.
 */
export const asForeignLabel = (text: string) =>
  SENTENCE_CASED.includes(i18n.foreignLanguageOf(text))
    ? text.replace(INITIAL, (initial) => toUpperCase(initial))
    : undefined;
