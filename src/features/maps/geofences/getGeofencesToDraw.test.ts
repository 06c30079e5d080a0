/*
 * Checks which geofences are drawn for a region, and how findNearest orders them. Places are laid
 * out due north of one middle point, so that the offset in degrees alone decides how far each one
 * is. Small lists test the region filter; 5000 records test the limit of MOST_SHAPES.
 */
import { regionAround } from '@/core/geo/regions';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { findNearest } from './findNearest';
import { getGeofencesToDraw, MOST_SHAPES } from './getGeofencesToDraw';

const MIDDLE = { latitude: 18, longitude: 73 };
const north = (id: string, degrees: number) => ({ id, fence_center: { ...MIDDLE, latitude: 18 + degrees } });
const idsOf = (geofences: GeofenceRecord[]) => geofences.map(({ id }) => id);

/**
 * At a span of 0.1 the limit lies between 0.09 and 0.11. The one at latitude 0 is 18 degrees away,
 * well within a span of 40, and is still left out: isPlace turns it down, not the distance.
 */
const FEW = [north('near', 0.09), north('far', 0.11), { id: 'centreless' }, north('equator', -18)];

test.each([
  ['before the first region', { region: null }, []],
  ['within a whole span of the middle', { region: regionAround(MIDDLE, 0.1) }, ['near']],
  ['from afar', { region: regionAround(MIDDLE, 40) }, ['near', 'far']],
  ['without the filter', { region: null, disableRegionFiltering: true }, idsOf(FEW)],
])('what is drawn %s', (_, sight, ids) => {
  expect(idsOf(getGeofencesToDraw(FEW, sight))).toEqual(ids);
});

describe('of thousands', () => {
  // The further north, the larger.
  const all = Array.from({ length: 5000 }, (_, index) => ({
    ...north(`g${index}`, index / 1000),
    radius: 20 + index / 100,
  }));
  // The region filter is off, so that all 5000 reach the ranking and only the limit cuts them
  // down.
  const drawnAt = (span: number) =>
    idsOf(
      getGeofencesToDraw(all, {
        region: regionAround(MIDDLE, span),
        disableRegionFiltering: true,
        currentGeofenceId: 'g2500',
      }),
    );

  test('from near, those in sight and around them are drawn, and the current one', () => {
    // The current one comes on top of the limit, which makes 301.
    expect(drawnAt(0.04)).toEqual([...idsOf(all.slice(0, MOST_SHAPES)), 'g2500']);
  });

  test('from afar, the largest, in their own order', () => {
    // All lie within 5 degrees and so count as in sight, where size decides. g2500 leads since the
    // result keeps the order of the input, not of the rank.
    expect(drawnAt(10)).toEqual(['g2500', ...idsOf(all.slice(-MOST_SHAPES))]);
  });
});

test('of two equally near the later comes first, also where only one has room', () => {
  const all = [north('a', 1), north('b', 2), { id: 'centreless' }, north('c', 2), north('d', 3)];
  const nearest = (count: number) => findNearest(all, MIDDLE, count).map(({ geofence }) => geofence.id);
  // b and c are equally far. c is put in at the first place that isn't nearer, which is b's, and
  // with room for two b then drops off the end.
  expect(nearest(5)).toEqual(['a', 'c', 'b', 'd']);
  expect(nearest(2)).toEqual(['a', 'c']);
});
