/*
 * Checks which vehicles become points and what region frames them, with and without a center.
 */
import { getClusterVehicles } from './getClusterVehicles';

/**
 * `withoutFix` has a latitude of 0, which counts as no position; `silent` has no last state at
 * all.
 */
const records = {
  placed: { id: 'placed', last_state: { loc: { lat: 18.5, lng: 73.8 } } },
  withoutFix: { id: 'withoutFix', last_state: { loc: { lat: 0, lng: 73 } } },
  silent: { id: 'silent' },
};
const pune = { latitude: 18.5, longitude: 73.8 };

test('vehicles without a position are neither drawn nor framed', () => {
  expect(getClusterVehicles(['withoutFix', 'placed', 'silent', 'unknown'], records)).toEqual({
    clusterVehicles: [{ id: 'placed', location: pune }],
    totalRegion: { ...pune, latitudeDelta: 0, longitudeDelta: 0 },
  });
  expect(getClusterVehicles(['silent'], records).totalRegion).toBeUndefined();
});

test('a service area is framed, and is no point', () => {
  const { clusterVehicles, totalRegion } = getClusterVehicles(['placed'], records, pune);
  expect(clusterVehicles).toHaveLength(1);
  // The one vehicle stands on the center itself, so this whole span comes from the corners of the
  // area.
  expect(totalRegion?.latitudeDelta).toBeCloseTo(1.078, 3);
  expect(getClusterVehicles([], records, pune).totalRegion).toEqual({
    ...pune,
    latitudeDelta: 1,
    longitudeDelta: 1,
  });
});
