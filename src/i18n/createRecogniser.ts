import { fillIn } from './fillIn';
import type { TranslationTable } from './types';

/** A text's words, whatever their case. İ, I, ı and i count as one letter: languages pair them differently. */
const wordsOf = (text: string) =>
  text
    .replace(/[İIı]/g, 'i')
    .toLowerCase()
    .split(/[^\p{L}\p{M}]+/u)
    .filter(Boolean);

const listTexts = ({ translation }: TranslationTable) =>
  Object.values(translation).map((text) => fillIn(text, {}));

/**
 * Tells a language's texts, however cased and with data filled in, from English ones and from data: by a word that
 * English lacks ("station" makes no French text), or by more than half of the words where data may hold one by chance.
 */
export function createRecogniser(table: TranslationTable, english: TranslationTable, needsMajority: boolean) {
  const texts = listTexts(table).map(wordsOf);
  const wholeTexts = new Set(texts.map(String));
  const ownWords = new Set(texts.flat());
  for (const text of [...Object.keys(english.translation), ...listTexts(english)])
    for (const word of wordsOf(text)) ownWords.delete(word);

  return (text: string): boolean => {
    const words = wordsOf(text);
    // One or two letters tell nothing: they may be a part of a plate, or somebody's initials.
    const telling = words.filter(({ length }) => length > 2);
    const own = telling.filter((word) => ownWords.has(word)).length;
    return own > (needsMajority ? telling.length / 2 : 0) || wholeTexts.has(String(words));
  };
}
