/*
 * Builds an xlsx workbook in memory: a handful of XML parts, zipped under the paths that the
 * format expects. The rows become the XML of the one sheet, and two relationship parts lead a
 * reader from the package to the workbook and from there to the sheet.
 */
import { strToU8, zipSync } from 'fflate';

type Cell = string | number;

const HEADER = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const OFFICE = 'http://schemas.openxmlformats.org';
const RELATIONS = `${OFFICE}/package/2006/relationships`;
/**
 * Serves both as the stem of each relationship's type and as the namespace of `r:id` in the
 * workbook; `RELATIONS` is for the relationship parts' own elements.
 */
const RELATION_TYPES = `${OFFICE}/officeDocument/2006/relationships`;
const SHEET_TYPES = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

export const SPREADSHEET_TYPE = `${SHEET_TYPES}.sheet`;

const escapeXml = (text: string) => text.replace(/[<>&]/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * Text stands in the cell itself, which spares the workbook a table of shared strings. Cells carry
 * no reference, so their order alone gives the column: an empty one must still be written, or
 * those after it would move left.
 */
const cellXml = (cell: Cell) =>
  typeof cell === 'number'
    ? `<c><v>${cell}</v></c>`
    : `<c t="inlineStr"><is><t xml:space="preserve">${escapeXml(cell)}</t></is></c>`;

/**
 * The workbook's `r:id` has to match the id given here, which is "sheet" for the worksheet.
 * Targets are relative to the folder above `_rels`.
 */
const relation = (id: string, type: string, target: string) =>
  `${HEADER}<Relationships xmlns="${RELATIONS}"><Relationship Id="${id}" Type="${RELATION_TYPES}/${type}" Target="${target}"/></Relationships>`;

/** A workbook of one sheet. */
export function spreadsheet(name: string, rows: Cell[][]): Uint8Array {
  const rowsXml = rows.map((cells) => `<row>${cells.map(cellXml).join('')}</row>`).join('');
  const files = {
    '[Content_Types].xml': `${HEADER}<Types xmlns="${OFFICE}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${SHEET_TYPES}.sheet.main+xml"/><Override PartName="/xl/worksheets/sheet1.xml" ContentType="${SHEET_TYPES}.worksheet+xml"/></Types>`,
    '_rels/.rels': relation('workbook', 'officeDocument', 'xl/workbook.xml'),
    'xl/workbook.xml': `${HEADER}<workbook xmlns="${OFFICE}/spreadsheetml/2006/main" xmlns:r="${RELATION_TYPES}"><sheets><sheet name="${escapeXml(name)}" sheetId="1" r:id="sheet"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': relation('sheet', 'worksheet', 'worksheets/sheet1.xml'),
    'xl/worksheets/sheet1.xml': `${HEADER}<worksheet xmlns="${OFFICE}/spreadsheetml/2006/main"><sheetData>${rowsXml}</sheetData></worksheet>`,
  };
  return zipSync(Object.fromEntries(Object.entries(files).map(([path, text]) => [path, strToU8(text)])));
}
