/*
 * Checks what people read about incidents on the trip history map: the sentence on a card, the
 * bars along the timeline, the counts in a cluster and the short property texts. Incidents are
 * built by hand, while the translator, formatter and units come from the real hooks, run by
 * `tools`. The fuel is made separately with `createUnits`, so a test can pick the energy without
 * rendering anything else. Many figures look alike but differ in unit by incident type, and the
 * expected texts pin that down.
 */
import { renderHook } from '@testing-library/react-native';
import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits, useUnits } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { Energy } from '@/core/units/vehicleFuel';
import type { Incident } from '@/features/data/positionHistory/types';
import { useTranslation } from '@/i18n';
import { getPointsInCluster, toIncidentPoints } from './getPointsInCluster';
import { getIncidentBars } from './incidentBars';
import { getText } from './incidentTexts';
import {
  getIncidentProp,
  getIncidentsPropByType,
  getTime,
  groupIncidents,
} from './portal/incidentProperties';

/**
 * The id equals the type, so two incidents of one type share an id unless `fields`, spread last,
 * overrides it.
 */
const incident = (type: string, fields: Partial<Incident> = {}): Incident => ({ id: type, type, ...fields });
const tools = () =>
  renderHook(() => ({ t: useTranslation().t, formatter: useUnitsWithDecimals(), units: useUnits() })).result
    .current;

// Durations of speeding and over_speed are in milliseconds, those of freerun and idling in
// seconds: 90_000 and 90 both read "1 minute". Distance differs too: 2 is kilometres for speeding,
// 3000 is metres for freerun. A missing or null figure reads "--", and a type without a sentence
// reads "data unavailable".
test.each<[string, Partial<Incident>, string]>([
  [
    'speeding',
    { duration: 90_000, speed: 85, distance_covered: 2 },
    'For 1 minute at 85 km/h and traveled 2 km',
  ],
  ['freerun', { duration: 90, max_speed: 60, distance: 3000 }, 'For 1 minute at 60 km/h and traveled 3 km'],
  ['freerun', { duration: null }, 'For -- at -- and traveled --'],
  ['over_speed', { over_speed_duration: 30_000, over_speed_max: 91 }, 'For 30 seconds at 91 km/h'],
  ['idling', { idle_time: 600, fuel_consumed: 0.5 }, 'Idling for 10 minutes with 0.5 L fuel consumed'],
  ['stoppage', { stoppage_start_time: 1000, stoppage_end_time: 3_601_000 }, 'For 1 hour'],
  ['stoppage', { stoppage_start_time: 1000 }, 'For --'],
  ['engine_over_running', {}, 'Did engine over running'],
  ['fuel_chori', { amount: 5 }, 'data unavailable'],
])('the card of %s %j reads "%s"', (type, fields, description) => {
  const { formatter, t } = tools();
  const fuel = createUnits(NO_ACCOUNT).fuelOf('liquid');
  expect(getText(incident(type, fields), formatter, fuel, t).description).toBe(description);
});

test('bars stay within the period, and a stoppage without an end runs to that of the period', () => {
  // The period is 100_000 ms long, so 1000 ms make one percent. The first stoppage began before it
  // and keeps only its last 10_000 ms, hence left 0 and width 10. An idle time of 5 is seconds, so
  // 5 percent; 600 seconds would run far past the end and are cut to 30.
  const bars = getIncidentBars(
    [
      incident('Stoppage', { timestamp: 50_000, stoppage_end_time: 110_000 }),
      incident('idling', { timestamp: 150_000, idle_time: 5 }),
      incident('hard_brake', { timestamp: 160_000 }),
      incident('idling', { timestamp: 170_000, idle_time: 600 }),
      incident('stoppage', { timestamp: 180_000 }),
    ],
    { startTime: 100_000, endTime: 200_000 },
  );
  // The hard brake gets no bar, and "Stoppage" comes out in lower case.
  expect(bars.map(({ kind, left, width }) => [kind, left, width])).toEqual([
    ['stoppage', 0, 10],
    ['idling', 50, 5],
    ['idling', 70, 30],
    ['stoppage', 80, 20],
  ]);
});

test('a cluster counts the incidents nearest to its centre, whichever way their place is written', () => {
  const points = toIncidentPoints([
    incident('stoppage', { location: { lat: 14, lng: 70 } }),
    incident('idling', { location: { latitude: 12, longitude: 70 } }),
    incident('freerun', { location: {} }),
    incident('stoppage', { location: { lat: 11, lng: 70 } }),
    incident('stoppage', { location: { latitude: 9, longitude: 70 } }),
  ]);
  // From latitude 10 the places lie 4, 2, 1 and 1 degrees away. A cluster of 3 therefore leaves
  // out the stoppage at 14, and the freerun without coordinates takes up no place.
  const groups = getPointsInCluster(points, { latitude: 10, longitude: 70 }, 3);
  expect(Array.from(groups, ([type, { length }]) => `${length} ${type}`)).toEqual(['2 stoppage', '1 idling']);
});

test('the property texts mind the unit of each type', () => {
  // Both limits are inclusive: 60 seconds stay seconds, and 3600 seconds stay "60 min 0 sec ",
  // blank included. Hours start at 61 minutes.
  expect([12.5, 60, 61, 3600, 3660].map(getTime)).toEqual([
    '12.5 sec',
    '60 sec',
    '1 min 1 sec ',
    '60 min 0 sec ',
    '1 hr 1 min',
  ]);
  const speeding = incident('speeding', { duration: 20_000, speed: 80 });
  // `speeding` goes in twice to show that each occurrence gets its own entry. The dtc has no
  // properties, so a group for it would fail the exact comparison below.
  const groups = groupIncidents([
    speeding,
    incident('ev_idling', { idle_time: 30 }),
    incident('dtc'),
    speeding,
  ]);
  expect(groups).toEqual({
    over_speed: Array(2).fill({ ...speeding, duration_text: '20 sec', speed_text: '80 km/hr' }),
    idling: [expect.objectContaining({ idle_time_text: '30 sec' })],
  });
  // Speeds are added and not averaged: 80 and 80 make 160.
  expect(getIncidentsPropByType([speeding, speeding])).toEqual(['40 sec', '160 km/hr']);
  expect(getIncidentsPropByType([])).toEqual(['']);
  expect(getIncidentProp(incident('freerun', { duration: 20, distance: 2500 }), tools().units)).toEqual([
    '20 sec',
    '2.5 km',
  ]);
});

test('gas is weighed, also a filling, which comes in litres too; a bus burns no fuel', () => {
  const { formatter, t } = tools();
  // The filling carries both litres and kilograms, and the energy of the vehicle decides which of
  // them is read. The idling has one figure only, which changes its unit but not its number.
  const filling = incident('fuel_bhara', { amount: 375.36, amount_in_kgs: 67.57 });
  const idling = incident('idling', { idle_time: 600, fuel_consumed: 0.5 });
  const read = (one: typeof filling, energy: Energy) =>
    getText(one, formatter, createUnits(NO_ACCOUNT).fuelOf(energy), t).description;
  expect(read(filling, 'gas')).toContain('67.57 kg');
  expect(read(filling, 'liquid')).toContain('375.36 L');
  expect(read(idling, 'gas')).toContain('0.5 kg');
  expect(read(idling, 'electricity')).toBe('Idling for 10 minutes with 0.5 kWh energy consumed');
});
