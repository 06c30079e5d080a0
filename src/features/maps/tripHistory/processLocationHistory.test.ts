/*
 * Tests how raw records become a drawable track and speed curve: which places and speeds count,
 * how far the track may be simplified, and what down-sampling must keep. Most cases go through
 * `processLocationHistory`; the two thinning steps are also tried alone.
 */
import type { HistoryRecord } from '@/features/data/positionHistory/api/historyRecord';
import { downsample } from './downsample';
import { processLocationHistory } from './processLocationHistory';
import { simplifyTrack } from './simplifyTrack';

const HOUR = 3_600_000;
/**
 * Timestamps start at 1, because a speed sample with timestamp 0 is dropped. The length of the
 * period matters, since it sets the tolerance.
 */
const process = (records: Partial<HistoryRecord>[], hours = 3) =>
  processLocationHistory(
    records.map((record, index) => ({ timestamp: index + 1, ...record })),
    { startTime: 0, endTime: hours * HOUR },
  );
const several = (...places: [number, number][]) => ({
  multi_geo: places.map(([lat, lng]) => ({ geocode: { lat, lng } })),
});

test('several positions take the place of the single one, and a latitude of 0 is no place', () => {
  const { path, currentPosition } = process([
    { ...several([18.5204303, 103.8198765], [0, 5], [20, 70]), loc: { lat: 1, lng: 1 } },
    { loc: { lat: 0, lng: 70 } },
    { loc: { lat: 30, lng: 90 }, multi_geo: [] },
    several([10, 60]),
  ]);
  // Seven significant digits leave 103.8199 of 103.8198765. `multi_geo` counts the single
  // positions so far, and an empty list falls back to `loc`.
  expect(path.map(({ latitude, longitude, multi_geo }) => [latitude, longitude, multi_geo])).toEqual([
    [18.52043, 103.8199, 0],
    [20, 70, 0],
    [30, 90, 1],
    [10, 60, 1],
  ]);
  expect(currentPosition).toBe(path[0]);
});

// A lone 0 is dropped, also at either end, where the absent neighbour counts as not 0. Two in a
// row are a halt and stay.
test.each([
  [
    [20, 0, 30],
    [20, 30],
  ],
  [
    [20, 0, 0],
    [20, 0, 0],
  ],
  [[0, 10], [10]],
  [[0], []],
  [[null, 5, undefined], [5]],
])('the speeds %j are drawn as %j', (speeds, drawn) => {
  expect(process(speeds.map((sp) => ({ sp }))).speeds).toMatchObject(drawn.map((y) => ({ y })));
});

test.each([
  [5.9, 0.00007, true],
  [6, 0.00007, false],
  [47, 0.005, true],
  [48, 0.005, false],
  [29.5 * 24, 0.5, true],
  [30.5 * 24, 0.5, false],
])('in a period of %d hours a bend of %d degrees is kept: %s', (hours, bend, isKept) => {
  // The ends share a latitude, so the middle point strays by exactly `bend`. Periods count in
  // whole hours and days: 5.9 hours are 5 and allow 0.00005 degrees, 6 allow 0.0001.
  const road = [10, 10 + bend, 10].map((lat, index) => ({ loc: { lat, lng: 70 + 2 * index } }));
  expect(process(road, hours).path).toHaveLength(isKept ? 3 : 2);
});

test.each([
  ['comes back to its start', [0, 1, 2, 1, 0], [0, 2, 0]],
  ['overshoots its end', [0, 1, 3, 2], [0, 3, 2]],
  ['is one point', [4], [4]],
])('a track that %s keeps its far end', (_, road, kept) => {
  // In the overshoot, 3 lies on the endless line through 0 and 2, but 1 degree from the segment,
  // so it's kept.
  const points = road.map((longitude) => ({ latitude: 5, longitude }));
  expect(simplifyTrack(points, 0.1).map(({ longitude }) => longitude)).toEqual(kept);
});

test('down-sampling keeps one sample a bucket, the peak and the dip among them', () => {
  const samples = [50, 50, 90, 50, 50, 50, 5, 50, 50].map((y, x) => ({ x, y }));
  expect(downsample(samples, 3).map(({ y }) => y)).toEqual([50, 90, 5, 50, 50]);
  expect(downsample(samples.slice(0, 1), 3)).toHaveLength(1);
});
