/*
 * Reads items into rows of cells, headings first, for the workbook made here and for the PDF
 * tables.
 */
import { FileAnswer } from '../server/endpoint';
import { rounded } from '../world/fleet/fixRecord';
import { SPREADSHEET_TYPE, spreadsheet } from './spreadsheet';

/** How to read each column off an item, by the column's heading. */
export type SheetColumns<Item> = Record<string, (item: Item) => unknown>;

/**
 * Null and undefined become empty text, so the cell keeps its place; 0 and false are still shown.
 */
const cellOf = (value: unknown) => (typeof value === 'number' ? rounded(value) : String(value ?? ''));

/**
 * Headings and cells both follow the key order of `columns`, which keeps them aligned.
 */
export const tableRows = <Item>(columns: SheetColumns<Item>, items: readonly Item[]) => [
  Object.keys(columns),
  ...items.map((item) => Object.values(columns).map((read) => cellOf(read(item)))),
];

export const tableSheet = <Item>(name: string, columns: SheetColumns<Item>, items: readonly Item[]) =>
  new FileAnswer(SPREADSHEET_TYPE, spreadsheet(name, tableRows(columns, items)));
