import { strFromU8 } from 'fflate';
import { readBytes } from '@/platform/files/readBytes';
import { isSuccess, type ResponseEnvelope } from './envelope';

/** No refusal is longer, so a large file is not read a second time. */
const LONGEST_REFUSAL = 65_536;

function parseEnvelope(bytes: Uint8Array): ResponseEnvelope | undefined {
  try {
    return JSON.parse(strFromU8(bytes));
  } catch {
    return undefined;
  }
}

/** The back end says no with HTTP 200 and an envelope, also where a file was asked for. That envelope is thrown. */
export async function rejectRefusal(file: Blob | ArrayBuffer | Uint8Array): Promise<void> {
  if ((file instanceof Blob ? file.size : file.byteLength) > LONGEST_REFUSAL) return;
  const answer = parseEnvelope(await readBytes(file));
  if (answer?.status?.code !== undefined && !isSuccess(answer)) throw answer;
}
