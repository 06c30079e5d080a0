import type { Locale } from 'date-fns';

/** The words of durations and relative times: "il y a 3 minutes". English without. */
export type DateWords = Pick<Locale, 'formatDistance'> | undefined;

/** One language's texts by key. Keys are whole and matched exactly: case, blanks, dots and all. */
export interface TranslationTable {
  readonly translation: Readonly<Record<string, string>>;
  readonly dateWords?: DateWords;
}
