import { decompressSync, strFromU8 } from 'fflate';

/** The text of a gzip or zlib stream; its header tells which. */
export const inflateText = (bytes: Uint8Array) => strFromU8(decompressSync(bytes));

/** Makes a function that inflates a file and cuts its one JSON value out of what an archive puts around it. */
export const decompressorGenerator = (opening: '{' | '[') => (bytes: Uint8Array) => {
  const text = inflateText(bytes);
  return text.slice(text.indexOf(opening), text.lastIndexOf(opening === '{' ? '}' : ']') + 1);
};
