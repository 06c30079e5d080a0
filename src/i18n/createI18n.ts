import { LanguageCodes } from './languages';
import type { TranslationTable } from './types';

export type Values = Readonly<Record<string, unknown>>;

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
}

type LoadTable = (code: string) => Promise<TranslationTable | undefined>;

export function fillIn(text: string, values: Values): string {
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
}

/**
 * Casing changes neither the words of a text nor, to this, which of the four i's they have.
 * Words of one or two letters don't count: plates and initials are made of them.
 */
const wordsOf = (text: string) =>
  text
    .replace(/[İIı]/g, 'i')
    .toLowerCase()
    .split(/[^\p{L}\p{M}]+/u)
    .filter(({ length }) => length > 2);

function listWords({ translation }: TranslationTable): Set<string> {
  return new Set(Object.values(translation).flatMap((text) => wordsOf(fillIn(text, {}))));
}

/** The texts of the current language over those of a fallback that is always there. */
export function createI18n(fallback: TranslationTable, loadTable: LoadTable) {
  const listeners = new Set<() => void>();
  let current = createTranslation(undefined, fallback);
  let ownWords: Set<string> | undefined;
  let lastSwitch = 0;

  function createTranslation(language: string | undefined, table: TranslationTable): Translation {
    const texts = [table.translation, fallback.translation];
    return {
      language,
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
      ownWords = table && !code.startsWith('en') ? listWords(table) : undefined;
      for (const listener of listeners) listener();
    },

    /**
     * The current language, if that isn't English and the text has a word of its table; else it is English or data.
     * Turkish needs more than half of the words: a single one such as "model" would put its dotted "İ" into English.
     */
    foreignLanguageOf(text: string): string | undefined {
      if (!ownWords) return undefined;
      const words = wordsOf(text);
      const own = words.filter((word) => ownWords?.has(word)).length;
      const needed = current.language === LanguageCodes.TR ? words.length / 2 : 0;
      return own > needed ? current.language : undefined;
    },

    getTranslation: () => current,

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
