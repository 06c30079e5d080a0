export type Cell = string | number | boolean | null;

const LETTERS = 26;
const A = 65;

/** "A" is column 0, "AA" column 26. */
export const alphaToNum = (letters: string) =>
  Array.from(letters).reduce((sum, letter) => sum * LETTERS + letter.charCodeAt(0) - A + 1, 0) - 1;

export const numToAlpha = (column: number): string =>
  (column < LETTERS ? '' : numToAlpha(Math.floor(column / LETTERS) - 1)) +
  String.fromCharCode(A + (column % LETTERS));

/** For each column half as much again as its longest text; 0 for one without a text. */
function getColumnWidths(rows: readonly (readonly Cell[])[]): number[] {
  const widths: number[] = [];
  for (const row of rows) {
    row.forEach((cell, column) => {
      widths[column] = Math.max(
        widths[column] ?? 0,
        typeof cell === 'string' ? Math.ceil(cell.length * 1.5) : 0,
      );
    });
  }
  return widths;
}

/** A column without a width is left out: to spreadsheet programs a width of 0 means hidden. */
export function describeColumns(rows: readonly (readonly Cell[])[]): string {
  const columns = getColumnWidths(rows)
    .map((width, at) =>
      width ? `<col min="${at + 1}" max="${at + 1}" width="${width}" customWidth="1"/>` : '',
    )
    .join('');
  return columns && `<cols>${columns}</cols>`;
}
