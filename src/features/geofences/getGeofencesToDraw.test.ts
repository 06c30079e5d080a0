/*
 * Checks which geofences are drawn for a given sight of the map: the reach of the region, the
 * limit on their number, and how findNearest ranks them. The records lie due north or south of one
 * middle, so degrees of latitude stand for distance.
 */
import { regionAround } from '@/core/geo/regions';
import { findNearest } from './findNearest';
import { getGeofencesToDraw, MOST_SHAPES } from './getGeofencesToDraw';
import type { GeofenceRecord } from './types';

const MIDDLE = { latitude: 18, longitude: 73 };
const north = (id: string, degrees: number) => ({ id, fence_center: { ...MIDDLE, latitude: 18 + degrees } });
const byId = (geofences: GeofenceRecord[]) => Object.fromEntries(geofences.map((one) => [one.id, one]));
const idsOf = (geofences: GeofenceRecord[]) => geofences.map(({ id }) => id);

/**
 * The first two lie on either side of a span of 0.1 degrees. The last is 18 degrees away, within a
 * span of 40, and is still left out there: a latitude of 0 does not count as a place.
 */
const FEW = [north('near', 0.09), north('far', 0.11), { id: 'centreless' }, north('equator', -18)];

test.each([
  ['before the first region', { region: null }, []],
  ['within a whole span of the middle', { region: regionAround(MIDDLE, 0.1) }, ['near']],
  ['from afar', { region: regionAround(MIDDLE, 40) }, ['near', 'far']],
  ['without the filter', { region: null, disableRegionFiltering: true }, idsOf(FEW)],
])('what is drawn %s', (_, sight, ids) => {
  expect(idsOf(getGeofencesToDraw(byId(FEW), sight))).toEqual(ids);
});

test('of thousands the nearest are drawn, in their own order, and the current one wherever it lies', () => {
  // Distances fall from 5 degrees to 0.001, so the nearest 300 are the last ones, g4700 to g4999.
  // g7 is far outside them and makes 301 shapes, in front because the order of the records is
  // kept.
  const all = Array.from({ length: 5000 }, (_, index) => north(`g${index}`, (5000 - index) / 1000));
  const drawn = getGeofencesToDraw(byId(all), { region: regionAround(MIDDLE, 10), currentGeofenceId: 'g7' });
  expect(idsOf(drawn)).toEqual(['g7', ...idsOf(all.slice(-MOST_SHAPES))]);
});

test('of two equally near the later comes first, also where only one has room', () => {
  // b and c tie at 2 degrees, and the one without a centre is never ranked, so asking for five
  // gives four.
  const all = [north('a', 1), north('b', 2), { id: 'centreless' }, north('c', 2), north('d', 3)];
  const nearest = (count: number) => findNearest(all, MIDDLE, count).map(({ geofence }) => geofence.id);
  expect(nearest(5)).toEqual(['a', 'c', 'b', 'd']);
  expect(nearest(2)).toEqual(['a', 'c']);
});
