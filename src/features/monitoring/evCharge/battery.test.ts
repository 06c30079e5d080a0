/*
 * Pins down the bounds and fallbacks of the battery calculations: the reserve, the colour steps
 * and the average of charging times.
 */
import { getDistanceToEmpty, getStatusColor, summariseCharging } from './battery';

// 150 km on 50 percent are 3 km per percent, so 60 percent less the usual reserve of 20 give 40 *
// 3 = 120. An `end_soc` of 0 also falls back to 20.
test.each([
  [60, { dte: 150, soc_amount: 50 }, 120],
  [60, { dte: 150, soc_amount: 50, end_soc: 0 }, 120],
  [60, { dte: 150, soc_amount: 50, end_soc: 10 }, 150],
  [15, { dte: 150, soc_amount: 50 }, 0],
  [60, { dte: 150, soc_amount: 0 }, 0],
  [60, undefined, 0],
])('%d percent on the basis %j reach %d km', (level, basis, km) => {
  expect(getDistanceToEmpty(level, basis)).toBe(km);
});

test('the colour of the charge changes above its bounds, and a charge beyond full is a fault', () => {
  expect([0.3, 0.31, 0.5, 0.51, 1, 1.2, Number.NaN].map(getStatusColor).join(' ')).toBe(
    'danger minor minor lightGreen lightGreen danger danger',
  );
});

// First row: (60 + 200) / 2 = 130, and 3 of 4 sessions are 75 percent.
test.each([
  [{ time_to_charge_fast: 60, time_to_charge_slow: 200, alert_count_fast: 3, alert_count_slow: 1 }, 130, 75],
  [{ time_to_charge_fast: 0, time_to_charge_slow: 200, alert_count_fast: 0, alert_count_slow: 4 }, 200, 0],
  [{}, undefined, undefined],
])('the usual charging of %j', (val, average, fastShare) => {
  expect(summariseCharging({ val })).toMatchObject({ average, fastShare });
});
