/** One language's texts by key. Keys are whole and matched exactly: case, blanks, dots and all. */
export interface TranslationTable {
  readonly translation: Readonly<Record<string, string>>;
}
