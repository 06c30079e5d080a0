/*
 * Runs trip records through getTripValues and describeTrip together, so that rounding, units and
 * the choice of wording are pinned as a user reads them.
 */
import { type AccountFacts, NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits } from '@/core/units/UnitsProvider';
import type { TripRecord } from '@/features/data/tripSummary/api/getTripDefinitions';
import { describeTrip, getTripValues } from './tripValues';

const trip = (end_odometer: number, total_distance?: number | null): TripRecord => ({
  start_odometer: 1000,
  end_odometer,
  total_distance,
});

const distanceIn = (account: AccountFacts) => createUnits(account).converters.Distance;

// 13 of 100.9 km is 12.88%, cut to 12. At 150 of 100 km the text stops at 100%, while the bar gets
// 10,000 / 150, cut to 66. With 0 km covered there is no share, hence "Ongoing". A null schedule
// outranks the status, so the ended trip reads as unavailable, not as no trip.
test.each([
  ['just begun', 'on_going', trip(1000.46, 100), '0.5 / 100 km', '0%', 0],
  ['under way', 'on_going', trip(1012.6, 100.9), '13 / 100 km', '12%', 12],
  ['at a share that floats get wrong', 'on_going', trip(1029, 100), '29 / 100 km', '29%', 29],
  ['beyond its schedule', 'on_going', trip(1150, 100), '150 / 100 km', '100%', 66],
  ['not set out', 'on_going', trip(1000, 100), '0 / 100 km', 'Ongoing', undefined],
  ['without a summary', 'on_going', undefined, 'Distance Data Unavailable', 'Ongoing', undefined],
  ['over, without a schedule', 'ended', trip(1010, null), 'Distance Data Unavailable', 'Ongoing', undefined],
  ['that never was', null, undefined, 'Not on a Trip', '', undefined],
])('a trip %s', (_, status, summary, distanceText, percentageText, bar) => {
  const values = getTripValues(status, summary);
  expect(describeTrip(values, distanceIn(NO_ACCOUNT))).toEqual({ distanceText, percentageText });
  expect(values.schCoveredPercentage).toBe(bar);
});

test('an account that counts miles reads miles', () => {
  // 161 km are about 100.04 miles and 322 km about 200.08, so both figures come out whole.
  const values = getTripValues('on_going', trip(1161, 322));
  expect(describeTrip(values, distanceIn({ ...NO_ACCOUNT, isImperial: true })).distanceText).toBe(
    '100 / 200 miles',
  );
});

test('the ends of a trip are its geofences, unless it says that it has none', () => {
  // The empty tag list must give null, and the location's name must stay unused until
  // geofence_independent is set.
  const ends = {
    start_geofence: { tag: ['pune_depot'] },
    end_geofence: { tag: [] },
    start_location: { name: 'wagholi' },
  };
  expect(getTripValues(null, ends)).toMatchObject({ routeSource: 'Pune Depot', routeDestination: null });
  expect(getTripValues(null, { ...ends, geofence_independent: true }).routeSource).toBe('Wagholi');
});
