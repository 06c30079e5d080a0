/*
 * Pins down how the seconds, instants, speeds and quantities of an alert row are written out. The
 * first two tests call the duration texts directly, and the last one runs whole rows through
 * alertDataProcessor with converters built from the default unit tables.
 */
import { createConverters } from '@/core/units/converters';
import { defaultConfig } from '@/core/units/tables';
import { alertDataProcessor } from './alertDataProcessor';
import { getDuration, getDurationTurkish } from './durationTexts';

const units = createConverters(defaultConfig);
/**
 * Months count from 0, so this is 1 March, 10:15 local time. Adding 75 seconds gives the 10:16:15
 * expected below.
 */
const TIME = new Date(2026, 2, 1, 10, 15).getTime();

// Fractions are dropped rather than rounded, and hours don't roll over into days: 90061.5 seconds
// read 25 hours, 1 minute and 1 second. A text below a minute keeps its decimals.
test.each([
  [0, '--'],
  ['--', '--'],
  [Number.POSITIVE_INFINITY, '--'],
  ['0.40', '0.40 Sec'],
  [59.99, '59 Sec'],
  [60, '1 Mins 0 Sec'],
  [3600, '1 Hrs 0 Mins 0 Sec'],
  [25 * 3600 + 61.5, '25 Hrs 1 Mins 1 Sec'],
])('%s seconds read "%s"', (seconds, text) => {
  expect(getDuration(seconds)).toBe(text);
});

test('Turkish durations have their own words', () => {
  expect(getDurationTurkish(3725)).toBe('1 saat 2 dakika 5 saniye');
});

test.each([
  [
    { timestamp: `${TIME}`, over_speed_duration: 75 },
    {
      over_speed_duration: '1 Mins 15 Sec',
      overspeed_to_date: 'Mar 1st 2026, 10:16:15',
      endTime: TIME + 75_000,
    },
  ],
  [
    { timestamp: TIME, idle_time: 0, stoppage_duration: 30 },
    { idle_to_date: '', endTime: TIME + 30_000 },
  ],
  [{ stoppage_duration: 30 }, { stoppage_to_date: '', endTime: null, timestamp: '' }],
  [
    { hard_brake_start_speed: 0, hard_brake_high_speed: 0, hard_brake_end_speed: null },
    { hard_brake_start_speed: '0 km/h', hard_brake_high_speed: '', hard_brake_end_speed: '-' },
  ],
  [
    { overspeed_distance_covered: 0, hub_distance: 0 },
    { overspeed_distance_covered: 'NA km', hub_distance: '0 km' },
  ],
  [
    { overspeed_distance_covered: 2.34, energy_consumed: 0 },
    { overspeed_distance_covered: '2.3 km', energy_consumed: '0.00 kWh' },
  ],
  [{ start_time: TIME, end_time: `${TIME + 60_000}` }, { duration: '1 Mins 0 Sec' }],
  [
    { start_time: '2026-03-01T10:00:00Z', end_time: '2026-03-01T11:00:00Z' },
    { duration: '1 Hrs 0 Mins 0 Sec' },
  ],
  [
    { start_time: 'soon', duration: 45.678 },
    { start_time: '', duration: '45 Sec' },
  ],
  [{ location: 'POINT(-73.98 40.75)' }, { location: { latitude: 40.75, longitude: -73.98 } }],
  [
    { location: '73.85,18.52', alert_type: 'fuel_chori' },
    { location: null, type: 'fuel_chori', alert_type: 'Fuel Theft' },
  ],
])('the row %j is written out', (row, texts) => {
  // Compares only the fields that a case names, so each case can stay with the few it is about.
  expect(alertDataProcessor(row, units)).toMatchObject(texts);
});
