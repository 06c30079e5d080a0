import { DecodeUTF8, strFromU8, strToU8, Unzip, UnzipInflate, type Unzipped, Zip, ZipDeflate } from 'fflate';
import { pause } from '@/core/shared/pause';
import { type Cell, describeColumns } from './columns';
import { findSheets, joinRuns, readCells, SHARED_TEXTS } from './readWorkbook';
import { findElements, type XmlElement } from './xml';

type Bytes = Uint8Array<ArrayBuffer>;

/** Bytes taken at a time. Packed ones unfold to ten times as many. */
const PIECE = 16_384;
const PACKED_PIECE = 4096;
/** Milliseconds of work after which the app gets to answer. */
const TURN = 30;

type Take = (piece: Uint8Array, isLast: boolean) => void;

async function inPieces(bytes: Uint8Array, size: number, take: Take): Promise<void> {
  let busySince = Date.now();
  for (let at = 0; at === 0 || at < bytes.length; at += size) {
    take(bytes.subarray(at, at + size), at + size >= bytes.length);
    if (Date.now() - busySince < TURN) continue;
    await pause(0);
    busySince = Date.now();
  }
}

function join(pieces: readonly Uint8Array[]): Bytes {
  const whole = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole;
}

/** A listener for the archive library's streams, which gives their output once it is complete. */
function collect(onComplete: (bytes: Bytes) => void) {
  const pieces: Uint8Array[] = [];
  return (error: Error | null, piece: Uint8Array, isLast: boolean) => {
    if (error) throw error;
    pieces.push(piece);
    if (isLast) onComplete(join(pieces));
  };
}

async function unpack(bytes: Uint8Array): Promise<Unzipped> {
  const files: Unzipped = {};
  const archive = new Unzip((file) => {
    file.ondata = collect((content) => {
      files[file.name] = content;
    });
    file.start();
  });
  archive.register(UnzipInflate);
  await inPieces(bytes, PACKED_PIECE, (piece, isLast) => archive.push(piece, isLast));
  return files;
}

async function pack(files: Unzipped): Promise<Uint8Array> {
  let packed = new Uint8Array();
  const archive = new Zip(
    collect((bytes) => {
      packed = bytes;
    }),
  );
  for (const [path, content] of Object.entries(files)) {
    const file = new ZipDeflate(path);
    archive.add(file);
    await inPieces(content, PIECE, (piece, isLast) => file.push(piece, isLast));
  }
  archive.end();
  return packed;
}

/** Reads each element of a name as soon as the piece that closes it has been decoded. */
async function readEach<Value>(
  xml: Uint8Array | undefined,
  name: string,
  read: (element: XmlElement) => Value,
): Promise<Value[]> {
  const closingTag = `</${name}>`;
  const values: Value[] = [];
  let unread = '';
  const decoder = new DecodeUTF8((text) => {
    unread += text;
    const closed = unread.lastIndexOf(closingTag);
    if (closed < 0) return;
    const end = closed + closingTag.length;
    values.push(...findElements(unread.slice(0, end), name).map(read));
    unread = unread.slice(end);
  });
  if (xml) await inPieces(xml, PIECE, (piece, isLast) => decoder.push(piece, isLast));
  return values;
}

/** The columns are described just before the rows, so only the head of the sheet is decoded and written anew. */
function withColumnsFor(rows: readonly Cell[][], sheet: Uint8Array): Bytes {
  const tag = strToU8('<sheetData');
  const rowsAt = sheet.findIndex((_, at) => tag.every((byte, offset) => sheet[at + offset] === byte));
  const head = strFromU8(sheet.subarray(0, rowsAt)).replace(/<cols>[\s\S]*?<\/cols>/, '');
  return join([strToU8(head + describeColumns(rows)), sheet.subarray(rowsAt)]);
}

/**
 * Widens the first sheet's columns to their texts and leaves all else in the file as it is. Thousands of rows take a
 * phone seconds, so the work is done in pieces, between which the app answers.
 */
export async function widenColumns(bytes: Uint8Array): Promise<Uint8Array> {
  const files = await unpack(bytes);
  const path = findSheets(files)[0]?.path ?? '';
  const sheet = files[path];
  const sharedTexts = await readEach(files[SHARED_TEXTS], 'si', joinRuns);
  const rows = await readEach(sheet, 'row', (row) => readCells(row, sharedTexts));
  if (!sheet || rows.length === 0) throw new Error('The workbook is empty.');
  return pack({ ...files, [path]: withColumnsFor(rows, sheet) });
}
