import { bisector } from 'd3-array';
import type { PathChunk, Track } from './types';

/**
 * The index of the item with just that time; else of the one before it, the one after it or the next, as the search by
 * quarters falls. -1 without items. They come in the order of their time.
 */
export function getClosestPosition(
  items: readonly { timestamp: number }[],
  time: number,
  [first, last]: PathChunk = [0, items.length - 1],
): number {
  if (items.length === 0) return -1;
  const timeAt = (index: number) => items[index]?.timestamp ?? Number.NaN;
  if (timeAt(first) >= time) return first;
  if (timeAt(last) <= time) return last;

  let [low, high, middle] = [first, last, first];
  while (low <= high) {
    middle = Math.floor((low + high) / 2);
    const lower = Math.floor(low + (high - low) / 4);
    const upper = Math.floor(low + (high - low) * 0.75);
    const exact = [middle, lower, upper].find((probe) => timeAt(probe) === time);
    if (exact !== undefined) return exact;

    if (time < timeAt(lower)) high = lower - 1;
    else if (time < timeAt(middle)) [low, high] = [lower + 1, middle - 1];
    else if (time < timeAt(upper)) [low, high] = [middle + 1, upper - 1];
    else low = upper + 1;
  }
  return middle;
}

/** The last window that has begun by then, so that a time between two windows belongs to the earlier. */
function getChunkBasedOnPolyline({ path, pathChunks }: Track, time: number): PathChunk | undefined {
  const begun = bisector(([first]: PathChunk) => path[first]?.timestamp).right(pathChunks, time);
  return pathChunks[Math.max(0, begun - 1)];
}

/** The point of the track that the replay shows at a time; -1 while there is none. */
export const getPositionIndexFromTime = (track: Track, time: number): number =>
  getClosestPosition(track.path, time, getChunkBasedOnPolyline(track, time));
