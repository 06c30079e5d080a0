/*
 * Checks log rows from raw alert to finished text: the sentences in English, Spanish and the fixed
 * Turkish, the times shown and the place on the map. Alerts go through `toAlertLogRow` first, as
 * the sentences expect. The build flag and the language are shared by all the tests, so whichever
 * test changes one relies on its being put back.
 */
import type { AlertLog } from '@/core/records/alert';
import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits } from '@/core/units/UnitsProvider';
import i18n from '@/i18n';
import { getRowLocation } from './getRowLocation';
import { getTextWithTranslations } from './rowSentences';
import { type RowSetting, toAlertLogRow } from './rowTexts';
import { getTurkishText } from './turkishSentences';

// A plain object stands in for the module, so a test can change the flag later; `nightKeyOf` reads
// it at every call.
jest.mock('@/core/env/variants', () => ({ __esModule: true, isOrtexBuild: false }));
// Resets the flag even when the test that set it has failed.
afterEach(() => Object.assign(jest.requireMock('@/core/env/variants'), { isOrtexBuild: false }));

/**
 * Months count from 0, so this is 11 March, 10:00 local time.
 */
const NOW = new Date(2026, 2, 11, 10).getTime();
const MINUTE = 60_000;
const { t } = i18n.getTranslation();

/**
 * `setting` is spread last, so a test can replace a single formatter and keep the other defaults.
 */
const toRow = (alert: AlertLog, setting?: Partial<RowSetting>) =>
  toAlertLogRow(alert, {
    isTurkish: false,
    fuelOf: () => createUnits(NO_ACCOUNT).fuelOf('liquid'),
    units: createUnits(NO_ACCOUNT).formatter,
    now: NOW,
    ...setting,
  });
const say = (alert: AlertLog) => getTextWithTranslations(toRow(alert), t);

const IDLING = { alert_type: 'idling', idle_time: 330.9, idling_fuel_consumed: 1.5 };
const SPEEDING = { alert_type: 'over_speed', over_speed_duration: 45, over_speed_max: 91.2 };
/**
 * 3903 seconds are 1 hour, 5 minutes and 3 seconds; the translated sentence drops the 3.
 */
const NIGHT = { alert_type: 'unscheduled_driving', unscheduled_driving_duration: 3903 };
/**
 * Has a start but no duration, so the text must come from `getduration`.
 */
const NIGHT_GOING_ON = {
  alert_type: 'unscheduled_driving',
  unscheduled_driving_is_going_on: true,
  unscheduled_driving_start_time: new Date(NOW - (51 * 60 + 15) * MINUTE).toISOString(),
};

// Some odd texts are intended. Fuel of 0 reads "--" because an empty figure and a zero are treated
// alike. "since   12 mins" has three blanks: one from the sentence and two left by the absent days
// and hours. An entry without a zone ends in a blank, and a motion that is neither entry nor exit
// gives no text.
test.each<[AlertLog, string]>([
  [IDLING, 'Started Idling for 5 mins 30 sec with 1.5 L fuel consumed'],
  [{ ...IDLING, idling_fuel_consumed: 0 }, 'Started Idling for 5 mins 30 sec with -- fuel consumed'],
  [SPEEDING, 'Did speeding for 45 sec at 91 km/h'],
  [{ ...SPEEDING, alert_type: 'Over Speed' }, 'Did speeding for 45 sec at 91 km/h'],
  [{ alert_type: 'stoppage', stoppage_duration: 7500 }, 'Stopped for 2 hrs 5 mins 0 sec'],
  [
    { alert_type: 'freerun', freerun_duration: 20, freerun_max_speed: 60, freerun_distance: 0.34 },
    'Did free running for 20 sec at 60 km/h and traveled 0.3 km',
  ],
  [
    { alert_type: 'hard brake', hard_brake_start_speed: 50, hard_brake_end_speed: 9, hard_brake_duration: 3 },
    'Did hard braking from 50 km/h to 9 km/h for 3 sec',
  ],
  [
    { alert_type: 'over acc', harsh_acceleration_end_speed: 40, harsh_acceleration_duration: 4 },
    'Did harsh acceleration from -- to 40 km/h for 4 sec',
  ],
  [NIGHT, 'Did unscheduled driving for 1 hrs 5 mins'],
  [NIGHT_GOING_ON, 'Did unscheduled driving for 2 days 3 hrs 15 mins'],
  [
    { alert_type: 'continuous_driving', continuous_driving_duration: 45 },
    'Did continuous driving for 45 sec',
  ],
  [
    {
      alert_type: 'continuous_driving',
      continuous_driving_is_going_on: true,
      continuous_driving_start_time: NOW - 12 * MINUTE,
    },
    'cont. driving since   12 mins',
  ],
  [
    { alert_type: 'geofence', motion: 'exit', source_zone: 'Pune Hub', target_zone: 'Yard' },
    'Exited Pune Hub',
  ],
  [{ alert_type: 'geofence', motion: 'entry', target_zone: null }, 'Entered '],
  [{ alert_type: 'geofence', motion: 'inside' }, ''],
  [{ alert_type: 'FCW' }, 'Forward collision warning detected'],
  [{ alert_type: 'fuel_bhara' }, '--'],
  [{ alert_type: null }, '--'],
])('%j reads "%s"', (alert, sentence) => expect(say(alert)).toBe(sentence));

// The amount stays 1.5 and only its unit changes with the fuel; the wording changes with the
// `isEv` argument.
test('gas is weighed, and an electric vehicle consumes charge', () => {
  expect(
    getTextWithTranslations(toRow(IDLING, { fuelOf: () => createUnits(NO_ACCOUNT).fuelOf('gas') }), t),
  ).toContain('1.5 kg fuel');
  expect(getTextWithTranslations(toRow(IDLING), t, true)).toContain('charge consumed');
});

test("the first partner's build speaks of night driving", () => {
  // Set before any sentence is made, and put back by `afterEach`.
  jest.requireMock('@/core/env/variants').isOrtexBuild = true;
  expect([NIGHT, NIGHT_GOING_ON].map(say)).toEqual([
    'Did night driving for 1 hrs 5 mins',
    'Night driving since 2 days 3 hrs 15 mins',
  ]);
});

// The language goes back to English before the comparison, so a failed one doesn't leave Spanish
// to the tests that follow.
test('a sentence in Spanish has its duration in Spanish', async () => {
  await i18n.changeLanguage('es');
  const sentences = [SPEEDING, NIGHT].map((alert) => getTextWithTranslations(toRow(alert), i18n.t));
  await i18n.changeLanguage('en');
  expect(sentences).toEqual([
    'Excedió la velocidad durante 45 segundos a 91 km/h',
    'Circuló fuera de horario durante 1 hora 5 minutos',
  ]);
});

// Unlike the translated sentences, the fixed Turkish ones keep the seconds, and camera alerts have
// none, so "fcw" reads "--".
test.each<[AlertLog, string]>([
  [SPEEDING, '91 km/h hızla 45 saniye sürat yaptı'],
  [NIGHT, '1 saat 5 dakika 3 saniye boyunca programsız sürüş yaptı'],
  [{ alert_type: 'geofence', motion: 'entry' }, "'a girdi"],
  [{ alert_type: 'fcw' }, '--'],
])('%j reads "%s" in the fixed Turkish', (alert, sentence) =>
  expect(getTurkishText(toRow(alert, { isTurkish: true }))).toBe(sentence),
);

// Freezing the alert makes any write to it throw, which proves that the row is a copy. 240 minutes
// before 10:00 is 6:00. Without a start, both the time and the duration stay empty.
test("a long drive shows when it began, and keeps the alert's own time for its id", () => {
  const drive = { alert_type: 'continuous_driving', timestamp: NOW };
  const alert = Object.freeze({ ...drive, continuous_driving_start_time: NOW - 240 * MINUTE });
  expect(toRow(alert)).toMatchObject({ timestamp: '11 Mar 2026, 6:00:00 am', timestamp_ms: NOW });
  expect(toRow(drive)).toMatchObject({ timestamp: '', continuous_driving_duration: '' });
});

const BENGALURU = { lat: 12.97, lng: 77.59 };

// Covers each way a place can arrive: a table's location that `toAlertLogRow` moves to
// `alert_location`, skipping null ones; a camera's column under its dotted name; and a nested
// object reached by path. Longitude comes first in the text, and text without coordinates gives
// null.
test.each<[AlertLog, object | null]>([
  [{ alert_idling_location: null, alert_stoppage_location: 'POINT(77.59 12.97)' }, BENGALURU],
  [{ alert_overspeed_location: '77.59, 12.97' }, BENGALURU],
  [{ 'alert_log_fcw.location': 'POINT(-96.8 32.7)' }, { lat: 32.7, lng: -96.8 }],
  [{ alert_freerun: { location: '77.59,12.97' } }, BENGALURU],
  [{ alert_geofence_location: 'Pune, Maharashtra' }, null],
  [{}, null],
])('%j happened at %j', (alert, place) => expect(getRowLocation(toRow(alert))).toEqual(place));
