import { languagesInfo, loadTable } from './languages';
import english from './tables/en';

const CODES = Object.entries(languagesInfo).flatMap(([code, { resource }]) => (resource ? [code] : []));

const getMarks = (text: string) => (text.match(/\{\{\w+\}\}|<\/?\w+>/g) ?? []).sort().join(' ');

test.each(CODES)('no text in "%s" is empty or has lost or invented a placeholder or a tag', async (code) => {
  const entries = Object.entries((await loadTable(code))?.translation ?? {});
  expect(entries.length).toBeGreaterThan(0);
  const broken = entries.filter(([key, text]) => {
    const original = Object.hasOwn(english.translation, key) ? english.translation[key] : undefined;
    return !text || (original !== undefined && getMarks(text) !== getMarks(original));
  });
  expect(broken).toEqual([]);
});
