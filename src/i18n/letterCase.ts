import i18n from './index';
import { LanguageCodes } from './languages';

/** Turkish pairs "i" with "İ" and "ı" with "I". A piece of a text is cased by the language of the `whole`. */
const isTurkish = (whole: string) => i18n.foreignLanguageOf(whole) === LanguageCodes.TR;

export const toUpperCase = (text: string, whole = text) =>
  (isTurkish(whole) ? text.replaceAll('i', 'İ') : text).toUpperCase();

export const toLowerCase = (text: string, whole = text) =>
  (isTurkish(whole) ? text.replaceAll('I', 'ı').replaceAll('İ', 'i') : text).toLowerCase();

/** For a text that a style shows in capitals: the platforms case by the phone's language, not by the app's. */
export const forCapitals = (text: string) => (isTurkish(text) ? toUpperCase(text) : text);

export const upperFirst = (text: string, whole = text) => toUpperCase(text.charAt(0), whole) + text.slice(1);
