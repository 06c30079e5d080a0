/*
 * Checks reading, writing and widening against one another, mostly by writing rows and reading
 * them back. Layouts that `writeWorkbook` doesn't make, such as shared texts and cells without a
 * place, come from `foreign`, which puts hand-written parts into a written workbook.
 */
import { strFromU8, strToU8, unzipSync, zipSync } from 'fflate';
import { alphaToNum, numToAlpha } from './columns';
import { readWorkbook } from './readWorkbook';
import { widenColumns } from './widenColumns';
import { writeWorkbook } from './writeWorkbook';

const SHEET = 'xl/worksheets/sheet1.xml';

/** A workbook as another program may have written it. */
const foreign = (sheet: string, sharedTexts = '') =>
  zipSync({
    ...unzipSync(writeWorkbook('Log', [])),
    [SHEET]: strToU8(`<worksheet>${sheet}</worksheet>`),
    'xl/sharedStrings.xml': strToU8(`<sst>${sharedTexts}</sst>`),
  });

// One letter covers 26 columns and two cover 676 more, so names grow longer at 26 and at 702.
test.each([
  [0, 'A'],
  [25, 'Z'],
  [26, 'AA'],
  [701, 'ZZ'],
  [702, 'AAA'],
])('column %d is %s', (column, letters) => {
  expect([numToAlpha(column), alphaToNum(letters)]).toEqual([letters, column]);
});

test('what is written is read back, whatever its texts hold', () => {
  const rows = [
    ['</t> & "so" on', null, 'पुणे 🚚'],
    [-1.5, true],
  ];
  // `NaN` is written as no cell at all, so its row comes back empty.
  expect(readWorkbook(writeWorkbook('Trips: 1/2', [...rows, [Number.NaN]]))).toEqual({
    'Trips- 1-2': [...rows, []],
  });
});

test('shared texts, gaps and cells without a place are read', () => {
  // The first row is absent and so is `A2`. Index 1 picks the second shared text, the styled cell
  // without a value is null in C, and 7 lands in D. The last row takes place 3.
  const bytes = foreign(
    '<sheetData><row r="2"><c r="B2" t="s"><v>1</v></c><c s="3"/><c t="n"><v>7</v></c></row><row/></sheetData>',
    '<si><t/></si><si><r><t>Fuel </t></r><r><t>&amp; oil</t></r></si>',
  );
  expect(readWorkbook(bytes).Log).toEqual([[], [null, 'Fuel & oil', null, 7], []]);
});

test('a workbook of many pieces keeps every cell, also where a piece ends within a letter', async () => {
  // The letters take two or three bytes each, so a piece may end inside one. The longest text
  // stands near the end: 40 letters times 1.5 give the width of 60, which shows that late rows
  // count too.
  const rows = Array.from({ length: 3000 }, (_, at) => [
    `पुणे ${at * 7919}`,
    at,
    'ü'.repeat(at === 2990 ? 40 : 3),
  ]);
  const bytes = await widenColumns(writeWorkbook('Trips', rows));
  expect(readWorkbook(bytes)).toEqual({ Trips: rows });
  expect(strFromU8(unzipSync(bytes)[SHEET] ?? new Uint8Array())).toContain('<col min="3" max="3" width="60"');
});

test('columns grow to their texts, and one of numbers alone is not hidden', async () => {
  // `Nashik 66` has 9 characters; 9 × 1.5 = 13.5 is rounded up to 14. The number gets no width,
  // and the old `<cols>` is replaced.
  const cells = '<c><v>123456789012</v></c><c t="inlineStr"><is><t>Nashik 66</t></is></c>';
  const bytes = await widenColumns(
    foreign(`<cols><col min="2" max="2" width="3"/></cols><sheetData><row>${cells}</row></sheetData>`),
  );
  expect(strFromU8(unzipSync(bytes)[SHEET] ?? new Uint8Array()).match(/<col [^>]*>/g)).toEqual([
    '<col min="2" max="2" width="14" customWidth="1"/>',
  ]);
});
