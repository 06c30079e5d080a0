/**
 * Writes a WAV header and then a sine wave that fades out, computed sample by sample.
 */
const RATE = 16_000;
const SECONDS = 0.5;
const PITCH = 1320;
const HEADER = 44;

/** A bell's stroke as a WAV file: one channel of 16 bits. */
export function dingSound(): Buffer {
  const samples = RATE * SECONDS;
  const file = Buffer.alloc(HEADER + samples * 2);
  file.write('RIFF', 0);
  // The size leaves out the tag and this field itself: 16,044 bytes in all give 16,036.
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples * 2, 40);
  for (let index = 0; index < samples; index++) {
    const time = index / RATE;
    const level = Math.sin(2 * Math.PI * PITCH * time) * Math.exp(-10 * time);
    // Peaks stay within 16,000, as a value above 32,767 would make the write throw.
    file.writeInt16LE(Math.round(level * 16_000), HEADER + index * 2);
  }
  return file;
}
