/*
 * Builds a small xlsx archive in memory, with content types, relations, a workbook and a single
 * sheet. Cells are joined into rows and rows into the sheet, then the parts are encoded and zipped
 * together. Texts stand inside their cells, so the archive needs no table of shared texts.
 */
import { strToU8, zipSync } from 'fflate';
import { type Cell, describeColumns, numToAlpha } from './columns';
import { escapeXml } from './xml';

const XML = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const OFFICE = 'http://schemas.openxmlformats.org';
const MAIN = `${OFFICE}/spreadsheetml/2006/main`;
const RELATIONS = `${OFFICE}/officeDocument/2006/relationships`;
const TYPES = 'application/vnd.openxmlformats-officedocument.spreadsheetml';

/**
 * The two overrides must name the same paths as the keys of `texts`, apart from the leading slash.
 */
const CONTENT_TYPES = `<Types xmlns="${OFFICE}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Default Extension="xml" ContentType="application/xml"/><Override PartName="/xl/workbook.xml" ContentType="${TYPES}.sheet.main+xml"/><Override PartName="/xl/worksheets/sheet1.xml" ContentType="${TYPES}.worksheet+xml"/></Types>`;

/**
 * Each relations part holds one entry, so a fixed `rId1` is enough; the `<sheet>` element refers
 * to its worksheet by that id. Targets are relative to the folder that holds `_rels`.
 */
const pointTo = (type: string, target: string) =>
  `<Relationships xmlns="${OFFICE}/package/2006/relationships"><Relationship Id="rId1" Type="${RELATIONS}/${type}" Target="${target}"/></Relationships>`;

/**
 * Null, `NaN` and infinite numbers give no cell. The others keep their columns because each names
 * its own place.
 */
function writeCell(cell: Cell, place: string): string {
  if (typeof cell === 'string') {
    // Without `xml:space`, a program may drop blanks at the ends of a text.
    return `<c r="${place}" t="inlineStr"><is><t xml:space="preserve">${escapeXml(cell)}</t></is></c>`;
  }
  if (typeof cell === 'boolean') return `<c r="${place}" t="b"><v>${Number(cell)}</v></c>`;
  // One "NaN" makes spreadsheet programs call the whole file damaged.
  return Number.isFinite(cell) ? `<c r="${place}"><v>${cell}</v></c>` : '';
}

/**
 * Indexes count from 0 but places from 1, so column 2 of row 0 becomes `C1`.
 */
const writeRow = (row: readonly Cell[], at: number) =>
  `<row r="${at + 1}">${row.map((cell, column) => writeCell(cell, `${numToAlpha(column)}${at + 1}`)).join('')}</row>`;

/** Makes a workbook of one sheet, whose columns are as wide as their texts. */
export function writeWorkbook(name: string, rows: readonly (readonly Cell[])[]): Uint8Array {
  // Spreadsheet programs refuse longer names and these letters.
  const title = escapeXml(name.replace(/[[\]:*?/\\]/g, '-').slice(0, 31));
  // Keys are paths in the archive. A program finds the sheet by following them: `_rels/.rels`
  // leads to the workbook, whose own relations lead to the worksheet.
  const texts = {
    '[Content_Types].xml': CONTENT_TYPES,
    '_rels/.rels': pointTo('officeDocument', 'xl/workbook.xml'),
    'xl/workbook.xml': `<workbook xmlns="${MAIN}" xmlns:r="${RELATIONS}"><sheets><sheet name="${title}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': pointTo('worksheet', 'worksheets/sheet1.xml'),
    'xl/worksheets/sheet1.xml': `<worksheet xmlns="${MAIN}">${describeColumns(rows)}<sheetData>${rows.map(writeRow).join('')}</sheetData></worksheet>`,
  };
  // The declaration is put in front here, once for every part, because XML allows it only at the
  // very start.
  return zipSync(
    Object.fromEntries(Object.entries(texts).map(([path, text]) => [path, strToU8(XML + text)])),
  );
}
