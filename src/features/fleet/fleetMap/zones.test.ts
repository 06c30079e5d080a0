/*
 * Checks how typed text finds a zone and how a dealer's zone line reads.
 */
import { findZoneId, getZoneLine } from './zones';

const groups = [
  { id: '1', name: 'North East 2', label: 'zone' },
  { id: '2', name: 'northEast2', label: 'area_office' },
  { id: '3', name: 'West' },
  { id: '4', label: 'zone' },
];

// "NORTH-east 2" fits groups 1 and 2, and the later wins; "West" has no label, so it's no zone.
test.each([
  ['NORTH-east 2', '2'],
  ['North', undefined],
  ['West', undefined],
  ['', undefined],
])('"%s" names the zone %s', (text, id) => {
  expect(findZoneId(groups, text)).toBe(id);
});

test.each([
  [{ zone: 'West', area_office: 'kvr Pune KVR East' }, 'West | Pune East'],
  [{ zone: 'West' }, 'West'],
  [{}, ''],
])('%j reads "%s"', (dealer, line) => {
  expect(getZoneLine(dealer)).toBe(line);
});
