import type { Cell } from '@/core/files/columns';
import { inflateText } from '@/core/files/inflate';
import { readWorkbook } from '@/core/files/readWorkbook';
import { downloadFile } from '@/core/http/downloadFile';

const keyByTitles = ([titles = [], ...rows]: Cell[][]) =>
  rows.map((cells) => Object.fromEntries(titles.map((title, column) => [title, cells[column]])));

const readSheets = (bytes: Uint8Array) =>
  Object.fromEntries(Object.entries(readWorkbook(bytes)).map(([name, rows]) => [name, keyByTitles(rows)]));

const READERS = new Map<string | undefined, (bytes: Uint8Array) => unknown>([
  ['xlsx', readSheets],
  ['gzip', (bytes) => JSON.parse(inflateText(bytes))],
]);

/** What a job's file holds: a workbook's rows by sheet, or packed JSON. Nothing for other types. */
export async function downloadJobFile(url: string, responseType?: string): Promise<unknown> {
  const { data } = await downloadFile<ArrayBuffer>(url, { responseType: 'arraybuffer', save: false });
  return READERS.get(responseType)?.(new Uint8Array(data));
}
