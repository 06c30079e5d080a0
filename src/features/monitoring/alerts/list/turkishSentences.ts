/*
 * Writes a log row as a sentence in fixed Turkish, without the translation files. Like the
 * translated sentences, it takes a row from `toAlertLogRow`, whose figures are already texts, and
 * finds the sentence by the row's type. Absent figures read as `MISSING`.
 */
import type { AlertLog } from '@/core/records/alert';
import { fuelOf, isCrossing, lowered, MISSING, sentenceTypeOf, zoneOf } from './rowWords';

/** Only this code gets the fixed sentences and units; "tr" is translated like any language. */
export const FIXED_TURKISH = 'tr-TR';

const SENTENCES: Readonly<Partial<Record<string, (row: AlertLog) => string>>> = {
  idling: (row) => `${lowered(row.idle_time)} rölantide çalışmaya başladı ve ${fuelOf(row)} yakıt tüketti`,
  over_speed: (row) => `${lowered(row.over_speed_max)} hızla ${lowered(row.over_speed_duration)} sürat yaptı`,
  stoppage: (row) => `${lowered(row.stoppage_duration)} durduruldu`,
  freerun: ({ freerun_max_speed: speed, freerun_duration: duration, freerun_distance: distance }) =>
    `${lowered(speed)} hızla ${lowered(duration)} serbest koşu yaptı ve ${lowered(distance)} seyahat etti`,
  // The duration goes in whole, seconds included.
  unscheduled_driving: (row) => `${lowered(row.unscheduled_driving_duration)} boyunca programsız sürüş yaptı`,
  engine_over_running: () => 'motor aşırı çalışıyor',
  harsh_acceleration: (row) => `${lowered(row.harsh_acceleration_high_speed)} sert hızlanma yaptı`,
  slow_running: (row) => `${lowered(row.slow_running_duration)} boyunca yavaş koşu yaptı`,
  regen_inhibit_switch: () => 'Regen Inhibit Switch',
  overacc: () => 'Aşırı hızlanma',
  continuous_driving: (row) => `${lowered(row.continuous_driving_duration)} boyunca sürekli sürüş yaptı`,
  hard_brake: () => 'Sert fren yaptı',
  // The ending follows the zone's name directly, so an entry without a zone reads just "'a girdi".
  geofence: (row) =>
    isCrossing(row) ? `${zoneOf(row)}${row.motion === 'entry' ? "'a girdi" : "'den çıkıldı"}` : '',
};

/**
 * Camera alerts have no sentence here and read as `MISSING`, while an empty geofence text stays
 * empty.
 */
export const getTurkishText = (row: AlertLog) => SENTENCES[sentenceTypeOf(row)]?.(row) ?? MISSING;
