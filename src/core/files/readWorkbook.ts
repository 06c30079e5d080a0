import { strFromU8, strToU8, type Unzipped, unzipSync, zipSync } from 'fflate';
import { alphaToNum, type Cell, describeColumns } from './columns';
import { findElements, readAttribute, unescapeXml, type XmlElement } from './xml';

const textOf = (files: Unzipped, path: string) => strFromU8(files[path] ?? new Uint8Array());

/** A text may come in runs of different styles; what follows them is a help for pronouncing it. */
const joinRuns = ({ content }: XmlElement) =>
  findElements(content.split('<rPh')[0] ?? '', 't')
    .map((run) => unescapeXml(run.content))
    .join('');

function findSheets(files: Unzipped): { name: string; path: string }[] {
  const relations = findElements(textOf(files, 'xl/_rels/workbook.xml.rels'), 'Relationship');
  const targets = new Map(relations.map((one) => [readAttribute(one, 'Id'), readAttribute(one, 'Target')]));
  return findElements(textOf(files, 'xl/workbook.xml'), 'sheet').map((sheet) => {
    const target = targets.get(readAttribute(sheet, 'r:id')) ?? '';
    return {
      name: readAttribute(sheet, 'name'),
      path: target.startsWith('/') ? target.slice(1) : `xl/${target}`,
    };
  });
}

function readCell(cell: XmlElement, sharedTexts: string[]): Cell {
  const type = readAttribute(cell, 't');
  if (type === 'inlineStr') return joinRuns(cell);
  const value = findElements(cell.content, 'v')[0]?.content;
  if (value === undefined) return null;
  if (type === 's') return sharedTexts[Number(value)] ?? '';
  if (type === 'b') return value === '1';
  return type === '' || type === 'n' ? Number(value) : unescapeXml(value);
}

/** A row or cell that doesn't name its place follows the one before it. */
function readRows(files: Unzipped, path: string): Cell[][] {
  const sharedTexts = findElements(textOf(files, 'xl/sharedStrings.xml'), 'si').map(joinRuns);
  const rows: (Cell[] | undefined)[] = [];
  for (const row of findElements(textOf(files, path), 'row')) {
    const cells: (Cell | undefined)[] = [];
    for (const cell of findElements(row.content, 'c')) {
      const letters = readAttribute(cell, 'r').replace(/\d+/, '');
      cells[letters ? alphaToNum(letters) : cells.length] = readCell(cell, sharedTexts);
    }
    const number = Number(readAttribute(row, 'r')) || rows.length + 1;
    rows[number - 1] = Array.from(cells, (cell) => cell ?? null);
  }
  return Array.from(rows, (row) => row ?? []);
}

/** Gives the cells of every sheet by its name. */
export function readWorkbook(bytes: Uint8Array): Record<string, Cell[][]> {
  const files = unzipSync(bytes);
  return Object.fromEntries(findSheets(files).map(({ name, path }) => [name, readRows(files, path)]));
}

/** Widens the first sheet's columns to their texts and leaves all else in the file as it is. */
export function widenColumns(bytes: Uint8Array): Uint8Array {
  const files = unzipSync(bytes);
  const path = findSheets(files)[0]?.path ?? '';
  const rows = readRows(files, path);
  if (rows.length === 0) throw new Error('The workbook is empty.');
  const sheet = textOf(files, path)
    .replace(/<cols>[\s\S]*?<\/cols>/, '')
    .replace('<sheetData', `${describeColumns(rows)}<sheetData`);
  return zipSync({ ...files, [path]: strToU8(sheet) });
}
