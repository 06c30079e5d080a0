import { processLocationHistory } from '@/features/maps/tripHistory/processLocationHistory';

const BETWEEN_FIXES = 10_000;

/** A road with wide and tight bends, and the scatter of a receiver on it. */
const roadOf = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    timestamp: (index + 1) * BETWEEN_FIXES,
    sp: 50 + Math.round(30 * Math.sin(index / 17)),
    hd: index % 360,
    loc: {
      lat: 18 + 2 * Math.sin(index / 5000) + 0.01 * Math.sin(index / 40) + 0.00004 * Math.sin(index * index),
      lng: 73 + index / 20_000 + 0.01 * Math.cos(index / 55),
    },
  }));

/** Milliseconds for so many fixes in one window, at the finest tolerance. */
export function timeProcessing(count: number): number {
  const records = roadOf(count);
  const start = performance.now();
  const { path } = processLocationHistory(records, { startTime: 0, endTime: 3_600_000 });
  const milliseconds = performance.now() - start;
  if (path.length < count / 100 || path.length > count / 2)
    throw new Error(`${path.length} points were kept.`);
  return milliseconds;
}

Object.assign(globalThis, { timeProcessing });
