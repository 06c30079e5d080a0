/*
 * Pins the arithmetic behind the summary figures: how mode durations become whole percents, how
 * one vehicle's row is picked out of a multi-vehicle answer, and how behavioural results become
 * display rows.
 */
import { parseDRVSummary } from './parseDRVSummary';
import { formatBehaviouralSummaryData } from './portal/formatBehaviouralSummaryData';
import { simplifyPercentages } from './simplifyPercentages';

// In the first case each third is 33.33; rounding down gives 99 in total, and the missing point
// goes to the first entry.
test.each([
  ['the first of equal remainders gets the missing point', { LIGHT: 1, HEAVY: 1, TURBO: 1 }, [34, 33, 33]],
  ['each mode has its place', { TURBO: 20, LIGHT: 50, HEAVY: 30 }, [50, 30, 20]],
  ['a missing mode leaves a hole', { LIGHT: 2, TURBO: 1 }, [67, undefined, 33]],
  ['an unknown mode counts and drops out', { LIGHT: 1, ECO: 3 }, [25]],
  ['no time at all is 0', { LIGHT: 0, HEAVY: 0 }, [0, 0]],
])('percents: %s', (_, durations, percents) => {
  const modes = Object.entries(durations).map(([name, duration]) => ({ mode: `MODE_${name}`, duration }));
  const { rdv_multi_mode = [] } = simplifyPercentages({ rdv_multi_mode: modes });
  // Array.from visits holes and gives undefined for them, where map would skip them.
  expect(Array.from(rdv_multi_mode, (entry) => entry?.percent)).toEqual(percents);
});

// With turbo_dur at 0, 300 and 100 of 400 seconds give 75 and 25; without the field every percent
// falls to 0.
test.each([
  [{ turbo_dur: 0 }, [75, 25, 0]],
  [{}, [0, 0, 0]],
])('driving modes with %j share the time as %j', (turbo, percents) => {
  const values = [{ light_dur: 300, heavy_dur: 100, heavy_ddt_dur: 250, ...turbo }];
  const { rdv_multi_mode = [] } = parseDRVSummary(
    [{ vehicle_id: 'other' }, { vehicle_id: 'v', values }],
    'v',
  );
  expect(rdv_multi_mode.map(({ percent }) => percent)).toEqual(percents);
  // Heavy torque is 250 / 100 = 2.5, rounded to 3.
  expect(rdv_multi_mode.map(({ driver_demand_torque }) => driver_demand_torque)).toEqual([0, 3, 0]);
});

test('idling comes in seconds, stoppages in milliseconds; a result of several rows says nothing', () => {
  // Results pair with the alert types by index. Both durations are about 90 seconds, cut down to
  // whole minutes.
  const results = [
    { output: [{ idling_duration: '90.7', stoppage_duration: 90_000 }] },
    { output: [{ freerun_count: 1 }, { freerun_count: 2 }] },
  ];
  const minute = [{ title: 'Duration', value: '1 min', unit: '' }];
  expect(formatBehaviouralSummaryData(results, ['idling', 'stoppage', 'freerun'])).toEqual({
    idling: minute,
    stoppage: minute,
    freerun: [],
  });
});
