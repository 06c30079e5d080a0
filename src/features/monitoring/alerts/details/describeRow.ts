/*
 * Builds the title and the labelled figures for a row of the alerts list. The type is normalised
 * first; a geofence is then titled by its motion and shows its zone, and other types read the
 * fields named in their layout. The values arrive as written texts, so no units are converted:
 * they are at most lower-cased and, for durations, translated.
 */
import { AlertInfo } from '@/core/constants/alerts';
import { isOrtexBuild } from '@/core/env/variants';
import { translateDuration } from '@/core/format/duration';
import type { AlertLog } from '@/core/records/alert';
import type { DateWords } from '@/i18n/types';
import { withOneCapital } from '@/ui/text/textCase';
import { zoneOf } from '../list/rowWords';
import { typeOf } from './alertRecord';
import { toTypeKey } from './getHeaderTitleKey';
import type { TitledFacts } from './types';

/**
 * The same constant is a layout's key and the mark by which describeRow recognises fuel; the label
 * shown may become 'Energy Consumed'.
 */
const FUEL_CONSUMED = 'fuel consumed';
export const getFuelLabel = (isElectric: boolean) => (isElectric ? 'Energy Consumed' : FUEL_CONSUMED);

/** The title, and the row's fields by their labels. */
type Layout = [title: string, fields?: Record<string, string>];

/**
 * For 'hard_brake' this names hard_brake_start_speed, hard_brake_end_speed and
 * hard_brake_duration.
 */
const sudden = (type: string) => ({
  'Start Speed': `${type}_start_speed`,
  'End Speed': `${type}_end_speed`,
  Duration: `${type}_duration`,
});

const LAYOUTS: Readonly<Partial<Record<string, Layout>>> = {
  idling: ['Idling', { Duration: 'idle_time', [FUEL_CONSUMED]: 'idling_fuel_consumed' }],
  hard_brake: ['Hard braking', sudden('hard_brake')],
  harsh_acceleration: ['Harsh acceleration', sudden('harsh_acceleration')],
  stoppage: ['Stoppage', { Duration: 'stoppage_duration' }],
  freerun: [
    'Free running',
    { Duration: 'freerun_duration', Speed: 'freerun_max_speed', Distance: 'freerun_distance' },
  ],
  unscheduled_driving: [
    isOrtexBuild ? 'Night Driving' : 'unscheduled driving',
    { Duration: 'unscheduled_driving_duration' },
  ],
  slow_running: ['Slow running', { Duration: 'slow_running_duration' }],
  continuous_driving: ['Continuous Driving', { Duration: 'continuous_driving_duration' }],
  over_speed: ['Over-speeding', { Duration: 'over_speed_duration', Speed: 'over_speed_max' }],
  engine_over_running: ['Engine over running'],
  regen_inhibit_switch: ['Regen Inhibit Switch'],
  over_acc: ['Over acceleration'],
  overacc: ['Over acceleration'],
};

/** The title and the figures of a row of the alerts list, which brings them as texts. */
export function describeRow(row: AlertLog, isElectric: boolean, dateWords?: DateWords): TitledFacts {
  const type = toTypeKey(typeOf(row));
  if (type === 'geofence') {
    const fence = zoneOf(row);
    return {
      title: `Geofence ${withOneCapital(row.motion ?? '')}`.trim(),
      facts: fence ? [{ label: 'Geofence', value: fence }] : [],
    };
  }
  // A type without a layout has no fields: its title is the label in AlertInfo, or '--' where that
  // has none either.
  const [title, fields = {}] = LAYOUTS[type] ?? [AlertInfo[type]?.label ?? '--'];
  const facts = Object.entries(fields).map(([label, field]) => {
    // Only a non-empty text is shown; a number, null or '' becomes '--', and the label stays.
    const text = (typeof row[field] === 'string' && row[field]) || '--';
    // The unit of fuel keeps its capitals: "L", "kWh".
    if (label === FUEL_CONSUMED) return { label: getFuelLabel(isElectric), value: text };
    // '5 Mins 0 Sec' becomes '5 mins 0 sec' before translateDuration gets it.
    const value = text.toLowerCase();
    return { label, value: label === 'Duration' ? translateDuration(value, dateWords) : value };
  });
  return { title, facts };
}
