import type { Locale } from 'date-fns';

/** One language's texts by key. Keys are whole and matched exactly: case, blanks, dots and all. */
export interface TranslationTable {
  readonly translation: Readonly<Record<string, string>>;
  /** The words of relative times: "il y a 3 minutes". English without. */
  readonly dateWords?: Pick<Locale, 'formatDistance'>;
}
