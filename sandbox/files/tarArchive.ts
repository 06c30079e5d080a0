const BLOCK = 512;

/** An archive of one file. */
export function tarArchive(name: string, text: string): Buffer {
  const content = Buffer.from(text);
  // A header, the content in whole blocks, and two empty blocks that end the archive.
  const archive = Buffer.alloc((3 + Math.ceil(content.length / BLOCK)) * BLOCK);
  const octal = (value: number, digits: number) => value.toString(8).padStart(digits, '0');
  archive.write(name, 0);
  archive.write(octal(0o644, 7), 100);
  archive.write(octal(content.length, 11), 124);
  // The checksum counts its own field as blanks.
  archive.write(' '.repeat(8), 148);
  const checksum = archive.subarray(0, BLOCK).reduce((sum, byte) => sum + byte, 0);
  archive.write(`${octal(checksum, 6)}\0`, 148);
  content.copy(archive, BLOCK);
  return archive;
}
