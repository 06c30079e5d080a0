import type { TimeRange } from '../types';

/** Requests that go out side by side. */
export const BROWSER_LIMIT = 10;

/** Cuts a range into at most ten that follow each other, a millisecond apart. */
export function chunkifyTime({ startTime, endTime }: TimeRange): TimeRange[] {
  const size = Math.floor((endTime - startTime) / BROWSER_LIMIT);
  const chunks: TimeRange[] = [];
  for (let start = startTime; start < endTime; start += size + 1) {
    chunks.push({ startTime: start, endTime: Math.min(start + size, endTime) });
  }
  return chunks;
}
