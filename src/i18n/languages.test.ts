/*
 * Loads the table of each language and compares its texts with the English ones: the words may
 * differ, the placeholders and tags may not.
 */
import { languagesInfo, loadTable } from './languages';
import english from './tables/en';
import canadian from './tables/en_CA';
import american from './tables/en_US';

/** A key that no English table holds is its own English text. */
const getOriginal = (key: string) =>
  [english, canadian, american].find(({ translation }) => Object.hasOwn(translation, key))?.translation[
    key
  ] ?? key;

/**
 * Sorted, as a translation may order its marks differently, but repeats count: "<0>{{a}}</0>
 * {{a}}" gives "</0> <0> {{a}} {{a}}".
 */
const getMarks = (text: string) => (text.match(/\{\{\w+\}\}|<\/?\w+>/g) ?? []).sort().join(' ');

test.each(Object.keys(languagesInfo))(
  'no text in "%s" is empty or has lost or invented a placeholder or a tag',
  async (code) => {
    const entries = Object.entries((await loadTable(code))?.translation ?? {});
    // Without this a table that didn't load would pass, having nothing to compare.
    expect(entries.length).toBeGreaterThan(0);
    const broken = entries.filter(([key, text]) => !text || getMarks(text) !== getMarks(getOriginal(key)));
    expect(broken).toEqual([]);
  },
);
