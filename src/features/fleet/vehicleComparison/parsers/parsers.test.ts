/*
 * Pins down what the parsers of the comparison return for small hand-made records, together with
 * the percentage and duration helpers beneath them. Inputs mix numbers, numeric texts, nulls and
 * absent fields, because the parsers have to take them all. The cases chiefly guard the order of
 * summing and rounding, the difference between zero and no value, and the units of time. One case
 * also ties the parsed movement texts to the picture lookup.
 */
import { getImageSource } from '../getImageSource';
import { parseDrivingBehaviorData } from './behavior';
import { parseCurrentStatusData, parseVehicleHealthData } from './condition';
import { parseVOZSummaryData, parseVOZVehicleUsageData } from './construction';
import { getHrMins, getPercentage } from './figures';
import { parseGearUtilizationData } from './gears';
import { parseRoutesData, parseSummaryData, parseVehicleUsageData } from './trucks';

// A part of zero is a real 0 percent, while a whole of zero, a null part or an empty text gives
// null.
test.each([
  [0, 100, 0],
  ['5', '20', 25],
  [5, '0', null],
  [null, 20, null],
  ['', 20, null],
])('%p of %p is %p percent', (part, whole, percent) => {
  expect(getPercentage(part, whole)).toBe(percent);
});

// Seconds beyond the last full minute are dropped, so 59 reads as 0 minutes, and a full hour
// leaves its minutes out.
test.each([
  [3660, '1 Hr 1 Min'],
  ['3600', '1 Hr'],
  [59, '0 Min'],
  [null, null],
])('%p seconds read %p', (seconds, text) => {
  expect(getHrMins(seconds, true)).toBe(text);
});

describe('gears', () => {
  // These add up to 1000, so the shares before rounding are 33.2, 33.4 and 33.4.
  const thirds = { first_gear_duration: 332, second_gear_duration: '334', third_gear_duration: 334 };

  // 33.4 + 33.4 is 66.8, which rounds to 67; adding the rounded shares would give 66.
  test('the last two are added before they are rounded', () => {
    expect(parseGearUtilizationData(thirds, null, 3).gearUtilization).toMatchObject({
      second_gear_duration: 33,
      lastGearUtilisation: 33,
      lastTwoGearUtilisation: 67,
    });
  });

  // The second gear stays at 334 of 1000; were the third left out of the total, it would be 334 of
  // 666, or 50.
  test('one that the vehicle lacks has no share, but its time counts', () => {
    expect(parseGearUtilizationData(thirds, null, 2).gearUtilization).toMatchObject({
      second_gear_duration: 33,
      third_gear_duration: null,
    });
  });

  test('without a gear count all have a share and none is the last', () => {
    const { gearUtilization } = parseGearUtilizationData(thirds, null, undefined);
    expect(gearUtilization).toHaveProperty('third_gear_duration', 33);
    expect(gearUtilization).not.toHaveProperty('lastGearUtilisation');
  });

  // Six gears are claimed but only three have a time, so the sixth share is null and the sum of
  // the fifth and sixth is 0.
  test('a share of zero stays in its own section and is missing from the summary', () => {
    const gears = parseGearUtilizationData(
      thirds,
      { abv_dur_time: 0, btw_dur_time: 3, below_dur_time: 1 },
      6,
    );
    expect(gears).toMatchObject({
      gearUtilization: { lastGearUtilisation: null, lastTwoGearUtilisation: 0 },
      abovePeakTorque: { above: 0, inside: 75, below: 25 },
    });
    expect(parseSummaryData({}, gears)).toMatchObject({
      abovePeakTorque: null,
      lastTwoGearUtilisation: null,
    });
  });
});

// The modes last 1 and 2, in all 3, which gives 33 and 67; the absent turbo time stays null
// instead of becoming 0.
test('a summary reads numeric texts, and only its efficiency keeps decimals', () => {
  const summary = parseSummaryData({
    fe: '3.456',
    engine_load: '47.5',
    fuel_wastage: { idling_fuel_consumed: '12.4' },
    drevant_modes: { light_dur: '1', heavy_dur: '2' },
  });
  expect(summary).toMatchObject({
    fe: 3.46,
    engineLoad: 48,
    fuelIdling: 12,
    fuelTheft: null,
    smartModes: { lightMode: 33, heavyMode: 67, turboMode: null },
  });
  expect(parseSummaryData({ fuel_wastage: { theft_fuel_consumed: '0' } })).toMatchObject({ fuelTheft: null });
});

describe('driving behaviour', () => {
  // The parser receives this parsed usage, in which 9.6 has already become 10.
  const usage = parseVehicleUsageData({ distance_covered: 9.6 });
  const stoppage = { count: 2, duration: 3660 };

  // Both 600 seconds and 600,000 milliseconds are 10 minutes in 50 engine hours, so 20 per 100
  // hours. Three hard brakes in 10 km make 300 per 1000 km.
  test('free running comes in seconds, speeding in milliseconds, and counts go by the rounded distance', () => {
    const alerts = {
      stoppage,
      idling: { count: 1, duration: 18_000 },
      freerun: { count: '2', sum: 600 },
      over_speed: { count: 1, sum: 600_000 },
      hard_brake: { count: 3 },
    };
    expect(parseDrivingBehaviorData({ engine_hours: 50, alerts }, usage)).toEqual({
      stoppages: '1 Hr 1 Min',
      incidentsCount: 700,
      idling: 10,
      freeRunning: 20,
      overSpeeding: 20,
      hardBreaking: 300,
      harshAcceleration: null,
      incidents: { freeRunning: 2, overSpeeding: 1, hardBreaking: 3, harshAcceleration: 0 },
    });
  });

  test.each([
    ['only stoppages', { engine_hours: 50, alerts: { stoppage } }, usage, { stoppages: '1 Hr 1 Min' }],
    ['no engine hours', { engine_hours: '0', alerts: { stoppage } }, usage, {}],
    ['no usage', { engine_hours: 50, alerts: { stoppage } }, undefined, {}],
    ['no record', null, usage, {}],
  ])('with %s it states no more than it knows', (_, behavior, used, parsed) => {
    expect(parseDrivingBehaviorData(behavior, used)).toEqual(parsed);
  });
});

test('route, health and state', () => {
  // The terrain parts add up to the tracked distance, so each share equals its input; the slope is
  // 10 / 3, rounded to 3.33.
  const trip = { uphill: 10, downhill: 15, flat: 75, total_tracked_distance: 100, slope: 10, slope_count: 3 };
  expect(parseRoutesData(trip)).toEqual({
    terrain: { uphill: 10, downhill: 15, flat: 75 },
    uphillSlope: 3.33,
  });
  expect(parseRoutesData({ total_tracked_distance: '0' })).toEqual({ terrain: null, uphillSlope: null });

  // The delivery date is unreadable on purpose and must give a null age; a health score of 0 still
  // has to read as good.
  const vehicle = {
    id: '1',
    delivery_date: 'soon',
    odom: { vehicle_odo_km: 1234.5 },
    status_object: { state: 'MOVING' },
    health_info: { score: 0 },
    subscription: { status: 'inactive' },
  };
  expect(parseVehicleHealthData({ total_engine_hrs: 8, minor_good_health_condition: 6 }, vehicle)).toEqual({
    healthCondition: { major: null, minor: 75 },
    currentOdometer: 1235,
    vehicleAge: null,
  });
  expect(parseCurrentStatusData(vehicle)).toEqual({
    device: null,
    movement: 'Moving',
    health: 'Good',
    subscription: 'Safe Custody',
  });
});

// The parser and the picture lookup are joined only by the movement text, so rewording it on one
// side fails here.
test.each(['MOVING', 'IDLING', 'STOPPED', 'PARKED', 'NO_FIX', 'OFFLINE', 'OUT_OF_NETWORK', 'ON', 'OFF'])(
  'the state %s has a glyph above its words',
  (state) => {
    const { movement } = parseCurrentStatusData({ id: 'a', status_object: { state } });
    expect(getImageSource('getFromValue', movement)).toBeDefined();
  },
);

// Per-mode figures keep one decimal, as 2.26 gives 2.3, while the machine's engine hours are
// whole. A group whose only figure is 0 becomes null altogether.
test('a machine keeps a decimal for each work mode, and has no group where nothing was done', () => {
  const modes = { idle_lph: '2.26', mode_idle_fc: 0, mode_backhoe_eco_dur: 7.25 };
  expect(parseVOZSummaryData({ fe: 5.678, fuel_consumed: 80.44, mode_wise_data: modes })).toMatchObject({
    fe: 5.68,
    fuelConsumed: 80.4,
    fePerModes: { idle: 2.3, loader: null },
    fuelConsumedPerModes: null,
  });
  expect(parseVOZVehicleUsageData({ engine_running_hrs: 7.25 }, modes)).toMatchObject({
    engineRunningHours: 7,
    engineHoursPerModes: { backhoeEco: 7.3 },
  });
});
