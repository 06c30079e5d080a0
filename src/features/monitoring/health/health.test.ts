/*
 * Checks the plain functions behind the health cards and details, without rendering anything. The
 * tests run from the order of the cards, through the formatting of readings and the merging of a
 * finding's sources, to the advice and the age of a soot load. Most are tables whose rows pair an
 * input with the expected output, so a new case is usually a new row. The units for both systems
 * are built once and shared by the tests of readings.
 */
import type { AlgorithmResult } from '@/core/records/alert';
import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits } from '@/core/units/UnitsProvider';
import { getSootAdvice, hasAdviceHeading, hasAdviceSection } from './advice';
import { orderBySeverity } from './algorithms';
import { formatTimeAgo } from './formatTimeAgo';
import { getFindingEntityId, readFinding } from './readFinding';
import { readBoost, readCoolantTemperature, readRailPressure, readVoltage } from './readings';
import type { HealthDetailsParams } from './types';

test('cards stand worst first, equal ones in their fixed order, and only those with a verdict', () => {
  // Here dpf stands before frp but must come out after it, so the order of the keys doesn't count.
  // The 0 of aid is a verdict and stays; the null of ect is none. Even with a 3, oil gets no
  // place.
  const statuses = { dpf: 2, frp: 2, oil: 3, ect: null, bat: 3, aid: 0 };
  const results = Object.entries(statuses).map(([key, health_status]) => [key, { algos: { health_status } }]);
  expect(orderBySeverity(Object.fromEntries(results))).toEqual(['bat', 'frp', 'dpf', 'aid']);
});

describe('readings', () => {
  const metric = createUnits(NO_ACCOUNT);
  const imperial = createUnits({ ...NO_ACCOUNT, isImperial: true });
  // Wraps a value and its range in the layout that the readers expect; without a range,
  // ideal_range is undefined.
  const ranged = (value: number, ideal_range?: number[]) => ({
    values: { description: { curr_reading: { value }, ideal_range } },
  });

  test('are converted with their ranges, and what is missing is left out', () => {
    // The value is rounded to two decimals, 12.456 to 12.46, while the limits keep their one.
    expect(readVoltage(ranged(12.456, [11.5, 12.8]))).toEqual({ value: '12.46 V', ideal: '11.5 - 12.8 V' });
    // Limits are converted like the value: 100 × 9 / 5 + 32 = 212, and 0 and 90 become 32 and 194.
    expect(readCoolantTemperature(ranged(100, [0, 90]), imperial.converters)).toEqual({
      value: '212 °F',
      ideal: '32 - 194 °F',
    });
    // The result fits a reading in megapascals: 10 × 145.04 is about 1450 psi. A missing range
    // gives an empty text.
    expect(readRailPressure(ranged(10), imperial.formatter)).toEqual({ value: '1450 psi', ideal: '' });
    expect(readCoolantTemperature({}, metric.converters)).toEqual({ value: '', ideal: '' });
  });

  // In kPa the limit rounds to 138 and keeps its "over". In psi it is 137.9 / 6.895 = 20, without
  // the prefix, and 37.854 litres become 10 gallons.
  const ri = {
    boost_minimum: { prefix: 'over', value: 137.9, unit: 'kPa' },
    fuel_rate: { value: 37.854, unit: 'L/h' },
  };
  // The ">" is told as "Min" in kPa and dropped in psi, where 120.4 / 6.895 gives 17.5. The
  // context holds only revolutions, so no "at ..." may follow the limit.
  const told = {
    curr_reading: { prefix: '>', value: 120.4, unit: 'kPa' },
    threshold: { prefix: '>', value: 150, unit: 'kPa' },
    state_context: [{ name: 'rpm', value: 1500, unit: 'rpm' }],
  };
  test.each<[string, AlgorithmResult, boolean, string, string]>([
    [
      'as told; revolutions are no fuel rate',
      { values: { description: told } },
      false,
      'Min 120 kPa',
      'Min 150 kPa',
    ],
    ['nor are they in gallons', { values: { description: told } }, true, '17.5 psi', '21.8 psi'],
    [
      'by the reference interval',
      { values: { ri, overall_boost_mean: 99.6 } },
      false,
      '100 kPa',
      'over 138 kPa at 37.85 L/h',
    ],
    ['the same in gallons', { values: { ri } }, true, '', '20 psi at 10 gal/h'],
    [
      'in the old layout',
      { overall_boost_mean: 110, overall_boost_ideal: 140.2 },
      false,
      '110 kPa',
      '140 kPa',
    ],
  ])('boost: %s', (_, result, isImperial, value, ideal) => {
    // One flag picks the units and is also handed to readBoost, so the two agree in every row.
    const { formatter, fuelOf } = isImperial ? imperial : metric;
    // The rate comes in litres, whatever the engine burns.
    expect(readBoost(result, { ...formatter, ...fuelOf('gas') }, isImperial)).toEqual({
      value,
      ideal,
    });
  });
});

describe('the source of a finding', () => {
  // The word says minor but the status is 2, and the first row below expects major: a status
  // outranks the word.
  const card: HealthDetailsParams = {
    vehicleId: 'a',
    algo_name: 'ect',
    ect: { time: 5, severity: 'minor', algos: { health_status: 2, alert_msg: 'hot' } },
  };

  // Only the listed fields are compared. Without a status the word stays as it is, except for a
  // link, where the word gives the status: CRITICAL in any case becomes 3 and an unknown word 4.
  test.each<[string, HealthDetailsParams, object]>([
    ['a card', card, { name: 'ect', health_status: 2, severity: 'major', message: 'hot', time: 5 }],
    [
      'no status is not good',
      { bat: { severity: 'minor', algos: { health_status: null } } },
      { health_status: undefined, severity: 'minor' },
    ],
    [
      'a bare flag',
      { dpf: true, algo_name: 'dpf' },
      { name: 'dpf', health_status: undefined, severity: undefined },
    ],
    [
      'the list before a card',
      {
        ...card,
        dataFromNotification: { alerts_meta: [{ name: 'frp' }], severity: 'critical', timestamp: 9 },
      },
      { name: 'frp', severity: 'critical', time: 9 },
    ],
    ['a link', { dataFromLinking: true, severity: 'CRITICAL' }, { health_status: 3 }],
    ['a link with an unknown word', { dataFromLinking: true, severity: 'dire' }, { health_status: 4 }],
  ])('%s', (_, params, finding) => expect(readFinding(params)).toMatchObject(finding));

  // The second argument wins over the card's ect, and its status of 1 is told as minor.
  test('a push comes before all others', () => {
    expect(readFinding(card, { alerts_meta: [{ name: 'aid', health_status: 1 }] })).toMatchObject({
      name: 'aid',
      severity: 'minor',
    });
  });

  test('an entity is named only by all of its parts', () => {
    // The parts are the vehicle, a fixed word and the time of the result, here the card's 5.
    expect(getFindingEntityId(card)).toBe('a-algo_output-5');
    // A bare flag brings no time, so there is no id until the third argument supplies one.
    expect(getFindingEntityId({ vehicleId: 'a', dpf: true })).toBeUndefined();
    expect(getFindingEntityId({ vehicleId: 'a', dpf: true }, undefined, 7)).toBe('a-algo_output-7');
    const pushed = { alert_type: 'diesel_particulate_filter', timestamp: 8 };
    // The pushed timestamp of 8 serves as the time, while the vehicle still comes from the params.
    expect(getFindingEntityId({ vehicleId: 'a', isDPF: true }, pushed)).toBe('a-algo_output-8');
  });
});

// The columns are algorithm, health, soot load, section, heading and single text. Section and
// heading are independent: dpf of health 3 has a heading but no section, and aid the reverse.
test.each<[string | undefined, number, number | undefined, boolean, boolean, string?]>([
  ['dpf', 0, 0, false, false, undefined],
  ['dpf', 0, undefined, true, false, undefined],
  ['dpf', 0, 2, true, true, 'DPF_recommendedActions_major2'],
  ['dpf', 1, undefined, true, true, 'dpf_recommended_actions_minor1'],
  ['dpf', 1, 3, true, true, undefined],
  ['dpf', 3, 3, false, true, undefined],
  ['aid', 3, 0, true, false, undefined],
  ['frp', 2, 0, false, true, undefined],
])('advice for %s of health %d and soot %s', (algoName, health, sootStatus, hasSection, hasHeading, text) => {
  const subject = { algoName, health, sootStatus };
  expect([hasAdviceSection(subject), hasAdviceHeading(subject)]).toEqual([hasSection, hasHeading]);
  // The soot advice takes no algorithm, so it is asked for the aid and frp rows as well. Undefined
  // covers both no advice and advice without a single text.
  expect(getSootAdvice(health, sootStatus)?.single?.text).toBe(text);
});

// A negative number lies in the future and reads like the past: 65 minutes ahead is 1 hour and 5
// minutes. The last row shows that 0 hours are still told once there are days.
test.each([
  [30, '30 min ago'],
  [-65, '1 hrs 5 min ago'],
  [3 * 1440 + 40, '3 days 0 hrs 40 min ago'],
])('a soot load of %d minutes ago reads "%s"', (minutes, text) => {
  expect(formatTimeAgo(1e12 - minutes * 60_000, 1e12)).toBe(text);
});
