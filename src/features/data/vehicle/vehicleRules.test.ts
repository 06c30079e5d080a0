/*
 * Pins the rules that turn raw tracker readings into what users see: corrected statuses, numbered
 * track points and nearby vehicles by distance. The tables sit close to the thresholds, so a
 * shifted limit shows up as a failed row.
 */
import { toNearbyEntries } from './nearbyEntries';
import { processHistoryPath } from './portal/historyPath';
import { statusSanitationForIdlingAndStopped } from './statusCorrection';
import { filterVehiclesWithZeroSpeed, mapVehiclesWithZeroSpeedToStopped } from './zeroSpeed';

// At 5 km/h a vehicle keeps MOVING but fails the filter, which wants more. The IDLING row
// separates the rules: its state MOVING makes it shown as STOPPED, while its status lets it pass.
test.each([
  ['MOVING', 'MOVING', 3, 'STOPPED', false],
  ['MOVING', 'MOVING', 5, 'MOVING', false],
  ['MOVING', 'MOVING', 6, 'MOVING', true],
  ['MOVING', 'MOVING', undefined, 'MOVING', false],
  ['IDLING', 'MOVING', 2, 'STOPPED', true],
  ['NO_FIX', 'NO_FIX', 0, 'NO_FIX', true],
  ['NO GPS', 'NO GPS', 0, 'NO GPS', false],
])('%s (%s) at %s km/h is shown as %s; it passes the filter: %s', (status, state, sp, shown, passes) => {
  const vehicles = [{ id: 'a', status, status_object: { state }, last_state: { sp } }];
  expect(mapVehiclesWithZeroSpeedToStopped(vehicles)[0]?.status).toBe(shown);
  expect(filterVehiclesWithZeroSpeed(vehicles).length === 1).toBe(passes);
});

// Above 5 km/h the main speed is enough. At 0, four channels at 10 outvote it, but three or two
// don't.
test.each([
  [6, [], true],
  [5, [], false],
  [0, [20, 20], false],
  [0, [10, 10, 10, 10, 2], true],
  [0, [10, 10, 10, 2, 2], false],
])('a standing vehicle at %d km/h with channels %j moves: %s', (sp, channels, moves) => {
  expect(
    statusSanitationForIdlingAndStopped({
      tracker: { sp, multi_sp: channels.map((speed) => ({ sp: speed })) },
    }),
  ).toBe(moves);
});

test('the points of a record with several positions carry the number of the single one before them', () => {
  const at = (lat: number) => ({ geocode: { lat, lng: 73 } });
  const { path, currentPosition } = processHistoryPath({
    hist: [
      { timestamp: 1 },
      { timestamp: 2, loc: { lat: 1, lng: 73 }, multi_geo: [at(9)] },
      { timestamp: 3, loc: { lat: 9, lng: 73 }, multi_geo: [at(2), {}, at(3)] },
      { timestamp: 4, loc: { lat: 4, lng: 73 } },
    ],
  });
  // The record without a position is dropped, and so is the empty entry in the multiple one. A
  // lone extra position is ignored in favour of loc, hence 1 and not 9.
  expect(path?.map(({ lat, multi_geo }) => `${lat}#${multi_geo}`)).toEqual(['1#1', '2#1', '3#1', '4#2']);
  expect(currentPosition).toBe(path?.[0]);
  expect(processHistoryPath({ hist: [] }).currentPosition).toBeNull();
});

test('nearby vehicles come nearest first, and those without a position last', () => {
  const at = (id: string, lat: number) => ({ id, last_state: { loc: { lat, lng: 73 } } });
  const vehicles = [{ id: 'lost' }, at('far', 18.1), { id: 'gone' }, at('near', 18.01), at('as near', 18.01)];
  const entries = toNearbyEntries(vehicles, { latitude: 18, longitude: 73 });
  expect(entries.map(({ id }) => id)).toEqual(['near', 'as near', 'far', 'lost', 'gone']);
  // 0.01 degrees of latitude is about 1.113 km, kept to three decimals.
  expect(entries[0]?.distanceFromVehicle).toBe(1.113);
});
