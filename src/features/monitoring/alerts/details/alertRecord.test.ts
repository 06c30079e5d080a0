/*
 * Checks how an alert's record yields its id, its own row, its place and its header key. The id
 * cases follow the order of sources: an alert id column, then the id column of the type's table,
 * then vehicle, type and time joined. The other tables feed in records of different shapes and
 * compare the whole result.
 */
import type { AlertLog } from '@/core/records/alert';
import { findOwnRow, getEntityId } from './alertRecord';
import { getAlertLocation } from './getAlertLocation';
import { getHeaderTitleKey } from './getHeaderTitleKey';

test.each<[string, AlertLog, string | undefined]>([
  ['its alert id, not its plain one', { id: 'plain', alert_id: 'own' }, 'own'],
  [
    'the id column of its type',
    { alert_type: 'pcw', 'alert_log_fcw.alert_id': null, 'alert_log_pcw.alert_id': 'own' },
    'own',
  ],
  [
    'a column without an alias',
    { alert_type: 'hard_brake', 'alert_slow_running.id': 'other', 'alert_hard_brake.id': 'own' },
    'own',
  ],
  [
    'vehicle, type and time',
    { id: 'plain', type: 'fuel_bhara', vehicle_id: 'v', timestamp: 17 },
    'v-fuel_bhara-17',
  ],
  [
    "a row's time, not its text",
    { alert_type: 'idling', vehicle_id: 'v', timestamp: '1 Mar 2026', timestamp_ms: 17 },
    'v-idling-17',
  ],
  [
    'no column that merely begins like an id',
    {
      alert_type: 'idling',
      alert_idling_location: 'POINT(1 2)',
      'alert_idling.idle_time': 9,
      'alert_idling.id': 'own',
    },
    'own',
  ],
  ['nothing without a vehicle', { type: 'idling', timestamp: 17 }, undefined],
  ['nothing with a time in words', { type: 'idling', vehicle_id: 'v', timestamp: '1 Mar 2026' }, undefined],
])('an alert is fetched by %s', (_, record, id) => {
  expect(getEntityId(record)).toBe(id);
});

test('an alert without an id takes no other row for its own', () => {
  const rows = [
    { alert_type: 'drowsiness' },
    { alert_type: 'fcw', 'alert_log_fcw.alert_id': 'a', 'alert_log_fcw.duration': 4 },
  ];
  // No id on the alert must mean no search: the 'drowsiness' row has no id either, and undefined
  // would equal undefined.
  expect(findOwnRow(rows, { alert_type: 'idling' })).toEqual({});
  expect(findOwnRow(rows, { 'alert_log_fcw.alert_id': 'a' })).toEqual({
    alert_type: 'fcw',
    id: 'a',
    duration: 4,
  });
});

const PUNE = { latitude: 18.5, longitude: 73.8 };

// loc comes before location, a text point names its longitude first, and a longitude of 0 gives no
// place.
test.each<[AlertLog, typeof PUNE | undefined]>([
  [{ loc: [18.5, 73.8], location: { lat: 1, lng: 1 } }, PUNE],
  [{ location: { lat: 18.5, lng: 73.8 } }, PUNE],
  [{ loc: PUNE }, PUNE],
  [{ location: 'POINT(73.8 18.5)' }, PUNE],
  [{ location: { lat: 18.5, lng: 0 } }, undefined],
  [{ location: { lat: Number.NaN, lng: 73.8 } }, undefined],
])('%j lies at %j', (record, place) => {
  expect(getAlertLocation(record)).toEqual(place);
});

// A motion outranks the type, spaces and capitals don't matter, and an empty type falls back to
// 'alert'.
test.each([
  ['geofence', 'exit', 'geofence exit details'],
  ['Over Speed', null, 'over-speeding details'],
  ['engine_over_running', null, 'engine over running details'],
  ['overacc', null, 'over acceleration details'],
  ['', null, 'alert details'],
])('the header of "%s" (%s) is "%s"', (type, motion, key) => {
  expect(getHeaderTitleKey(type, motion)).toBe(key);
});
