import { cutTrackByMode } from '@/features/maps/tripHistory/cutTrackByMode';
import { trimToRange } from './api/fetchVehicleHistory';
import { getClosestPosition, getPositionIndexFromTime } from './positionLookup';
import type { PathChunk, Track } from './types';

const at = (...times: number[]) =>
  times.map((timestamp) => ({ timestamp, latitude: 1, longitude: 1, multi_geo: 0 }));
const FIVE = at(10, 20, 30, 40, 50);

test.each([
  [5, 0],
  [15, 0],
  [25, 2],
  [30, 2],
  [35, 2],
  [45, 4],
  [60, 4],
])('the time %d is found at %d', (time, index) => {
  expect(getClosestPosition(FIVE, time)).toBe(index);
});

test.each([
  [FIVE, 15, 45, [20, 30, 40, 50]],
  [FIVE, 5, 35, [10, 20, 30]],
  [FIVE, 10, 50, [10, 20, 30, 40, 50]],
  [FIVE, 60, 70, []],
  [at(10, 20, 30), 15, 40, [30]],
  [at(10, 20, 30), 0, 25, [10, 20, 30]],
])('an archive is trimmed near the bounds (%#)', (records, start, end, kept) => {
  expect(
    trimToRange(
      records.map(({ timestamp }) => ({ timestamp })),
      start,
      end,
    ).map(({ timestamp }) => timestamp),
  ).toEqual(kept);
});

test.each([1, 2, 7])('in a track of %d windows a time between two belongs to the earlier', (count) => {
  const windows = Array.from({ length: count }, (_, window) => window);
  const track: Track = {
    path: windows.flatMap((window) => at(...[0, 10, 20].map((time) => 100 * window + time))),
    pathChunks: windows.map((window): PathChunk => [3 * window, 3 * window + 2]),
  };
  expect(getPositionIndexFromTime(track, -5)).toBe(0);
  for (const window of windows) {
    const found = [0, 10, 99].map((time) => getPositionIndexFromTime(track, 100 * window + time));
    expect(found).toEqual([0, 1, 2].map((index) => 3 * window + index));
  }
});

test('the modes cut the track at their switches; an unknown one gets a marker and no line', () => {
  const switches = [
    { start_time: '10', end_time: 30, to: 'MODE_HEAVY' },
    { start_time: 30, end_time: 40, from: 'MODE_HEAVY', to: 'MODE_SPORT' },
    { start_time: 40, end_time: 70, from: 'MODE_SPORT', to: 'MODE_LIGHT' },
  ];
  const { markers, polylines } = cutTrackByMode(
    { path: at(10, 20, 30, 40, 50, 60), pathChunks: [[0, 5]] },
    switches,
  );
  expect(markers.map(({ timestamp, description }) => `${timestamp} ${description}`)).toEqual([
    '10 Mode Changed to Heavy',
    '30 Mode Changed from Heavy to Sport',
    '40 Mode Changed from Sport to Light',
  ]);
  expect(
    polylines.map(({ color, pathChunk }) => [color, ...pathChunk.map(({ timestamp }) => timestamp)]),
  ).toEqual([
    ['#FCA720', 10, 20],
    ['#2AC3CB', 40, 50],
  ]);
  expect(cutTrackByMode({ path: [], pathChunks: [] }, switches)).toEqual({ markers: [], polylines: [] });
});
