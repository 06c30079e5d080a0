import { toTitleCase } from '@/core/format/text';
import type { AlertLog } from '@/core/records/alert';
import type { Converter } from '@/core/units/convert';
import { stringFormat } from '@/core/units/displayFormatter';
import { getDuration } from '../durationTexts';

export interface Statistic {
  /** Shown untranslated. */
  name: string;
  value: string;
  unit?: string;
}

export const OBSTRUCTION_TYPE = 'Obstruction Type';

/** The camera alerts that are about what is ahead. */
const COLLISION_TYPES = ['fcw', 'tailgating'];

/** A list row may bring the text already. */
function durationOf({ duration, alert_values }: AlertLog): string {
  return typeof duration === 'string' && Number.isNaN(Number(duration))
    ? duration
    : getDuration(duration || alert_values?.duration);
}

function closenessOf({ alert_values }: AlertLog, Distance: Converter): Statistic[] {
  const { value, distance } = alert_values ?? {};
  if (value) return [{ name: 'Time to Collision', value: getDuration(Number(value).toFixed(2)) }];
  if (!distance) return [];
  // The camera measures in the account's small unit, so there is nothing to convert.
  const unit = Distance.secondaryUnit?.name;
  return [
    { name: 'Distance', value: Distance(distance, { stringFormat, providedIn: unit, requiredIn: unit }) },
  ];
}

/** The figures of a camera alert. */
export function getContextualInfo(alert: AlertLog, Distance: Converter) {
  const { type, alert_type, alert_values, alert_class } = alert;
  const stats: Statistic[] = [{ name: 'Duration', value: durationOf(alert) }];
  if (COLLISION_TYPES.includes((!type || type === 'alert' ? alert_type : type) ?? '')) {
    const obstruction = (alert_values?.alert_class || alert_class || '').split('_').slice(2).join(' ');
    stats.push(...closenessOf(alert, Distance), {
      name: OBSTRUCTION_TYPE,
      value: toTitleCase(obstruction) || '--',
    });
  }
  return { type, stats };
}
