/*
 * Turns the bytes of an xlsx archive into rows of plain values. The workbook part lists the
 * sheets, its relations give the path of each, and cells look up shared texts by index. The steps
 * for sheets, runs and cells are exported because `widenColumns` applies them to files that it
 * unpacks itself.
 */
import { strFromU8, type Unzipped, unzipSync } from 'fflate';
import { alphaToNum, type Cell } from './columns';
import { findElements, readAttribute, unescapeXml, type XmlElement } from './xml';

export const SHARED_TEXTS = 'xl/sharedStrings.xml';

/**
 * A missing part reads as an empty text, in which no elements are found, so a workbook without
 * shared texts needs no special case.
 */
const textOf = (files: Unzipped, path: string) => strFromU8(files[path] ?? new Uint8Array());

/** A text may come in runs of different styles; what follows them is a help for pronouncing it. */
export const joinRuns = ({ content }: XmlElement) =>
  findElements(content.split('<rPh')[0] ?? '', 't')
    .map((run) => unescapeXml(run.content))
    .join('');

export function findSheets(files: Unzipped): { name: string; path: string }[] {
  const relations = findElements(textOf(files, 'xl/_rels/workbook.xml.rels'), 'Relationship');
  const targets = new Map(relations.map((one) => [readAttribute(one, 'Id'), readAttribute(one, 'Target')]));
  return findElements(textOf(files, 'xl/workbook.xml'), 'sheet').map((sheet) => {
    // A target is relative to `xl/` unless it starts with a slash: `worksheets/sheet1.xml` becomes
    // `xl/worksheets/sheet1.xml`.
    const target = targets.get(readAttribute(sheet, 'r:id')) ?? '';
    return {
      name: readAttribute(sheet, 'name'),
      path: target.startsWith('/') ? target.slice(1) : `xl/${target}`,
    };
  });
}

function readCell(cell: XmlElement, sharedTexts: string[]): Cell {
  const type = readAttribute(cell, 't');
  // Inline texts have no `<v>`, so this must come before the check for a missing value, which
  // would make them null.
  if (type === 'inlineStr') return joinRuns(cell);
  const value = findElements(cell.content, 'v')[0]?.content;
  if (value === undefined) return null;
  // Here the value is an index into the shared texts; one beyond the table gives an empty text.
  if (type === 's') return sharedTexts[Number(value)] ?? '';
  if (type === 'b') return value === '1';
  return type === '' || type === 'n' ? Number(value) : unescapeXml(value);
}

/** A cell that doesn't name its place follows the one before it. */
export function readCells(row: XmlElement, sharedTexts: string[]): Cell[] {
  const cells: (Cell | undefined)[] = [];
  for (const cell of findElements(row.content, 'c')) {
    const letters = readAttribute(cell, 'r').replace(/\d+/, '');
    // After `B2`, which is column 1, the array's length is 2, so a cell without a place lands in
    // column C.
    cells[letters ? alphaToNum(letters) : cells.length] = readCell(cell, sharedTexts);
  }
  // Skipped columns are holes in the array. `Array.from` visits them and makes them null, whereas
  // `map` would leave them as holes.
  return Array.from(cells, (cell) => cell ?? null);
}

/** A row that doesn't name its place follows the one before it. */
function readRows(files: Unzipped, path: string): Cell[][] {
  const sharedTexts = findElements(textOf(files, SHARED_TEXTS), 'si').map(joinRuns);
  const rows: (Cell[] | undefined)[] = [];
  for (const row of findElements(textOf(files, path), 'row')) {
    // Rows count from 1. A missing number reads as 0, which selects the fallback.
    const number = Number(readAttribute(row, 'r')) || rows.length + 1;
    rows[number - 1] = readCells(row, sharedTexts);
  }
  return Array.from(rows, (row) => row ?? []);
}

/** Gives the cells of every sheet by its name. */
export function readWorkbook(bytes: Uint8Array): Record<string, Cell[][]> {
  const files = unzipSync(bytes);
  return Object.fromEntries(findSheets(files).map(({ name, path }) => [name, readRows(files, path)]));
}
