/*
 * Lays a table out as positioned texts: `tableRows` gives the cells, the longest text of each
 * column sets where the next begins, and `pagesPdf` makes the pages.
 */
import { FileAnswer } from '../server/endpoint';
import { pagesPdf, pdfText } from './documentPdf';
import { type SheetColumns, tableRows } from './tableSheet';

/**
 * With the headings at 535, the fortieth row lands at 535 - 40 * 12 = 55, still above the page's
 * lower edge.
 */
const LINES_A_PAGE = 40;
const LINE_HEIGHT = 12;
/** Points that a letter of the table's font takes, generously. */
const LETTER_WIDTH = 4.4;

/** A table across landscape pages, each with the title and the headings. */
export function tablePdf<Item>(
  title: string,
  columns: SheetColumns<Item>,
  items: readonly Item[],
): FileAnswer {
  const [headings = [], ...rows] = tableRows(columns, items).map((cells) => cells.map(String));
  const lefts = [36];
  for (const [column, heading] of headings.entries()) {
    const letters = rows.reduce((most, cells) => Math.max(most, cells[column]?.length ?? 0), heading.length);
    // Two letters of space part the columns: if the longest text in the first has 10 letters, the
    // second starts at 36 + 12 * 4.4 = 88.8.
    lefts.push((lefts[column] ?? 0) + (letters + 2) * LETTER_WIDTH);
  }
  // No rows would give zero pages, so `|| 1` keeps one with the title and headings.
  const pages = Array.from({ length: Math.ceil(rows.length / LINES_A_PAGE) || 1 }, (_, page) => [
    pdfText(title, 14, 36, 560),
    ...[headings, ...rows.slice(page * LINES_A_PAGE, (page + 1) * LINES_A_PAGE)].flatMap((cells, line) =>
      cells.map((cell, column) => pdfText(cell, 7, lefts[column] ?? 0, 535 - line * LINE_HEIGHT)),
    ),
  ]);
  return new FileAnswer('application/pdf', pagesPdf(pages, [842, 595]));
}
