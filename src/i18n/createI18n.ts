import { createRecogniser } from './createRecogniser';
import { fillIn, type Values } from './fillIn';
import { LanguageCodes } from './languages';
import type { DateWords, TranslationTable } from './types';

/**
 * The text of a key; a key without one is its own text. Values go in unchanged, so whoever puts the
 * result into HTML escapes it there. Without values the text keeps its placeholders.
 */
export type Translate = (key: string, values?: Values) => string;

/** What a component draws with: a new object after each switch, so that whoever holds it draws again. */
export interface Translation {
  readonly t: Translate;
  /** Nothing until the first switch. */
  readonly language: string | undefined;
  /** For the functions of `date-fns` that tell a distance in time. */
  readonly dateWords: DateWords;
}

type LoadTable = (code: string) => Promise<TranslationTable | undefined>;

/** The texts of the current language over those of a fallback that is always there. */
export function createI18n(fallback: TranslationTable, loadTable: LoadTable) {
  const listeners = new Set<() => void>();
  let current = createTranslation(undefined, fallback);
  let isOwnText: ((text: string) => boolean) | undefined;
  let lastSwitch = 0;

  function createTranslation(language: string | undefined, table: TranslationTable): Translation {
    const texts = [table.translation, fallback.translation];
    return {
      language,
      dateWords: table.dateWords,
      t(key, values) {
        const text = texts.find((entries) => Object.hasOwn(entries, key))?.[key] ?? key;
        return values ? fillIn(text, values) : text;
      },
    };
  }

  const t: Translate = (key, values) => current.t(key, values);

  return {
    t,

    get language() {
      return current.language;
    },

    /** Resolves once every text shows in the new language; the latest of several switches wins. */
    async changeLanguage(code: string | null | undefined): Promise<void> {
      if (!code) return;
      lastSwitch += 1;
      const thisSwitch = lastSwitch;
      const table = await loadTable(code);
      if (thisSwitch !== lastSwitch) return;
      current = createTranslation(code, table ?? fallback);
      isOwnText =
        table && !code.startsWith('en')
          ? createRecogniser(table, fallback, code === LanguageCodes.TR)
          : undefined;
      for (const listener of listeners) listener();
    },

    /** The current language, if that isn't English and the text is in it; else it is English or data. */
    foreignLanguageOf: (text: string) => (isOwnText?.(text) ? current.language : undefined),

    get dateWords() {
      return current.dateWords;
    },

    getTranslation: () => current,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
