/*
 * Puts a log row into a sentence in the reader's language. It expects a row from `toAlertLogRow`,
 * whose figures are already texts. The row's type picks either a camera sentence, which needs no
 * values, or a function that gathers the row's fields and calls the translator it is given. That
 * translator is a wrapper which first turns the English duration into the reader's language.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { translateDuration } from '@/core/format/duration';
import type { AlertLog } from '@/core/records/alert';
import i18n from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { CAMERA_SENTENCES } from '../cameraSentences';
import { fuelOf, isCrossing, lowered, MISSING, sentenceTypeOf, zoneOf } from './rowWords';

/** "1 hrs 5 mins 3 sec" without its seconds; less than a minute stays as it is. */
export function trimSeconds(text: string): string {
  // Without the test for "mins", `indexOf` would give -1 and "45 sec" would be cut to nothing.
  const words = text.split(' ');
  return words.includes('mins') ? words.slice(0, words.indexOf('mins') + 1).join(' ') : text;
}

type Sentence = (row: AlertLog, t: Translate, isEv: boolean) => string;

/** A translation key, and the row's field for each of its values. */
const sentence =
  (key: string, fields: Record<string, string> = {}): Sentence =>
  (row, t) =>
    t(key, Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, lowered(row[field])])));

/**
 * The type serves as translation key and field prefix at once: "hard_brake" asks for
 * "alert_hard_brake" and reads `hard_brake_start_speed`.
 */
const sudden = (type: string) =>
  sentence(`alert_${type}`, {
    start_speed: `${type}_start_speed`,
    end_speed: `${type}_end_speed`,
    duration: `${type}_duration`,
  });

/**
 * Without the build flag, a drive that is still going on shares the sentence of a finished one.
 */
function nightKeyOf(row: AlertLog): string {
  if (!isOrtexBuild) return 'alert_unscheduled_driving';
  return row.unscheduled_driving_is_going_on ? 'on_alert_night_driving' : 'alert_night_driving';
}

const SENTENCES: Readonly<Partial<Record<string, Sentence>>> = {
  idling: (row, t, isEv) =>
    t(isEv ? 'alert_started_idling_ev' : 'alert_started_idling', {
      duration: lowered(row.idle_time),
      fuel_consumed: fuelOf(row),
    }),
  over_speed: sentence('alert_over_speeding', { duration: 'over_speed_duration', speed: 'over_speed_max' }),
  stoppage: sentence('alert_stoppage', { duration: 'stoppage_duration' }),
  freerun: sentence('alert_free_running', {
    duration: 'freerun_duration',
    speed: 'freerun_max_speed',
    distance: 'freerun_distance',
  }),
  unscheduled_driving: (row, t) =>
    t(nightKeyOf(row), { duration: trimSeconds(lowered(row.unscheduled_driving_duration)) }),
  engine_over_running: sentence('alert_engine_over_running'),
  harsh_acceleration: sudden('harsh_acceleration'),
  slow_running: sentence('alert_slow_running', { duration: 'slow_running_duration' }),
  regen_inhibit_switch: sentence('alert_regen_inhibit_switch'),
  overacc: sentence('alert_overacc'),
  continuous_driving: (row, t) => {
    const duration = lowered(row.continuous_driving_duration);
    // An elapsed time written by `getduration` has no seconds to trim.
    return row.continuous_driving_is_going_on
      ? t('ongoing_alert_continuous_driving', { duration })
      : t('alert_continuous_driving', { duration: trimSeconds(duration) });
  },
  hard_brake: sudden('hard_brake'),
  // Any other motion gives an empty sentence, not `MISSING`.
  geofence: (row, t) =>
    isCrossing(row) ? t(`alert_geofence_${row.motion}`, { geofence_name: zoneOf(row) }) : '',
};

/** What a row of the log says happened. Its durations are written in English. */
export function getTextWithTranslations(row: AlertLog, t: Translate, isEv = false): string {
  const type = sentenceTypeOf(row);
  const seen = CAMERA_SENTENCES[type];
  // Translating has to come after `trimSeconds`, which looks for the English "mins". The duration
  // stands after the spread so that it replaces the English one.
  const say: Translate = (key, values) =>
    t(key, values && { ...values, duration: translateDuration(String(values.duration), i18n.dateWords) });
  // `??` lets an empty geofence sentence through; only a type without a sentence ends as
  // `MISSING`.
  return seen ? t(seen) : (SENTENCES[type]?.(row, say, isEv) ?? MISSING);
}
