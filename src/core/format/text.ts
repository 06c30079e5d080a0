import { asForeignLabel, toLowerCase, toUpperCase, upperFirst } from '@/i18n/letterCase';

/** Ids whose words would not tell a user what they mean. */
const SPECIAL_TEXTS: ReadonlyMap<unknown, string> = new Map([
  ['fuel_chori', 'Fuel Theft'],
  ['fuel_bhara', 'Fuel Filled'],
  ['def_chori', 'Adblue Theft'],
  ['def_bhara', 'Adblue Filled'],
  ['dtc', 'Fault Codes'],
  ['algo_output', 'Predictive Alerts'],
  ['log_airclog', 'Air Filter Clog'],
  ['airclog', 'Air Filter Clog'],
]);

export const replaceUnderScore = (text?: string | null) => text?.replaceAll('_', ' ') ?? '';

/** A capital for every word of English and of data; only white space parts words ("Mercedes-benz"). */
export function capitalize(text?: string | null, lowerFirst = false): string {
  const words = lowerFirst ? toLowerCase(text ?? '') : (text ?? '');
  return asForeignLabel(words) ?? words.replace(/(^|\s)\S/g, (initial) => toUpperCase(initial, words));
}

/** An id as words ("hard_brake" as "Hard Brake"); null, unlike an absent value, shows nothing at all. */
export function getShowableString(value: string | number | boolean | undefined, lowerFirst?: boolean): string;
export function getShowableString(value: unknown, lowerFirst?: boolean): string | undefined;
export function getShowableString(value: unknown, lowerFirst = true): string | undefined {
  if (value === null) return undefined;
  if (value !== undefined && typeof value !== 'string') return String(value);
  return SPECIAL_TEXTS.get(value) ?? capitalize(replaceUnderScore(value), lowerFirst);
}

/** Like `getShowableString`, for specification fields: no id is special and an empty text is no label. */
export const specLabel = (text?: string | null, lowerFirst = true) =>
  text ? capitalize(replaceUnderScore(text), lowerFirst) : undefined;

export const capitalizeFirstChar = <Text extends string | null | undefined>(text: Text) =>
  text ? upperFirst(text) : text;

/** As `capitalize`, but for every run of letters ("Mercedes-Benz"), with small letters elsewhere. */
export function toTitleCase<Text extends string | null | undefined>(text: Text, joinLines = false) {
  if (!text) return text;
  const trimmed = text.trim();
  if (trimmed.toLowerCase() === 'cng') return 'CNG';
  const titled =
    asForeignLabel(trimmed) ??
    trimmed.replace(/[\w\p{L}\p{M}]+/gu, (word) => upperFirst(toLowerCase(word, trimmed), trimmed));
  return joinLines ? titled.replaceAll('\n', ' ') : titled;
}

export const toSentenceCase = <Text extends string | null | undefined>(text: Text) =>
  text
    ? text
        .trim()
        .split('.')
        .map((sentence) => capitalizeFirstChar(sentence))
        .join('.')
    : text;

/** Masks what must not be read; blanks and line breaks stay, so that the text keeps its shape. */
export const convertToHiddenText = <Value>(value: Value, mask = '*') =>
  typeof value === 'string' ? value.replace(/\S/g, () => mask) : value;

/** Blanks only: tabs and line breaks stay. */
export const removeSpaces = (text = '') => text.replaceAll(' ', '');
