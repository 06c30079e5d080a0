import { getBoundsOfDistance } from './getBoundsOfDistance';
import { getDirectionsLink } from './getDirectionsLink';
import { getRegionForCoordinates } from './getRegionForCoordinates';
import { toCoordinate } from './toCoordinate';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  ['one point', [at(18, 73)], { ...at(18, 73), latitudeDelta: 0.01, longitudeDelta: 0.01 }],
  ['one latitude', [at(18, 73), null, at(18, 75)], { ...at(18, 74), latitudeDelta: 0.01, longitudeDelta: 2 }],
  ['no points', [], undefined],
  ['a missing first point', [undefined, at(18, 73)], undefined],
  ['a point that is no number', [at(18, 73), at(Number.NaN, 75)], undefined],
])('the region of %s', (_, points, region) => {
  expect(getRegionForCoordinates(points)).toEqual(region);
});

test.each([
  [{ lat: '18.5', lng: 73.8 }, at(18.5, 73.8)],
  [{ lat: 0, lng: 73.8 }, undefined],
  [{ lat: 18.5, lng: 'east' }, undefined],
  [{ lat: 18.5 }, undefined],
])('%j is the position %j', (place, position) => {
  expect(toCoordinate(place)).toEqual(position);
});

test('the box of a distance widens towards the poles', () => {
  const [southWest, northEast] = getBoundsOfDistance(at(60, 10), 60_000);
  expect(northEast.latitude - southWest.latitude).toBeCloseTo(1.078, 3);
  expect(northEast.longitude - southWest.longitude).toBeCloseTo(2.156, 3);
});

test.each([
  ['MH12AB1234', 'geo:0,0?q=18.52,73.85(MH12AB1234)'],
  ['A&z=1#+5%', 'geo:0,0?q=18.52,73.85(A%26z=1%23%2B5%25)'],
  ['Depot (north)', 'geo:0,0?q=18.52,73.85(Depot (north))'],
  [undefined, 'geo:0,0?q=18.52,73.85'],
])('the label %s stays a label in the directions link', (label, link) => {
  expect(getDirectionsLink(at(18.52, 73.85), label)).toBe(link);
});
