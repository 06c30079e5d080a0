import { strFromU8 } from 'fflate';
import { readBytes } from '@/platform/files/readBytes';
import { isSuccess, NoAnswerError, type ResponseEnvelope } from './envelope';

/** No refusal is longer, so a large file is not read a second time. */
const LONGEST_REFUSAL = 65_536;

const WEB_PAGE = /^\s*<(!doctype html|html)/i;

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
  const bytes = await readBytes(file);
  // A proxy or a hotspot's login answers in the back end's place, also with HTTP 200.
  if (WEB_PAGE.test(strFromU8(bytes.subarray(0, 100), true))) throw new NoAnswerError();
  const answer = parseEnvelope(bytes);
  if (answer?.status?.code !== undefined && !isSuccess(answer)) throw answer;
}
