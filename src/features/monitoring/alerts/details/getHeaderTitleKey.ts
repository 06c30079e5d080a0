/*
 * Composes the lower-case translation key of the details' header from an alert's type and, for
 * geofences, its motion.
 */
import { AlertInfo } from '@/core/constants/alerts';
import { isOrtexBuild } from '@/core/env/variants';
import { getShowableString } from '@/core/format/text';

const MOTIONS = new Map([
  ['entry', 'Geofence Entry'],
  ['exit', 'Geofence Exit'],
]);

/** Some senders write a type in words. */
export const toTypeKey = (type: string) => type.toLowerCase().replaceAll(' ', '_');

function getLabel(type: string) {
  if (type === 'unscheduled_driving' && isOrtexBuild) return 'night driving';
  // The alerts log spells this type without its underscore.
  return AlertInfo[type === 'overacc' ? 'over_acc' : type]?.label;
}

export function getHeaderTitleKey(alertType: string, geofenceMotion?: string | null): string {
  const type = toTypeKey(alertType);
  // A known motion wins over the type's label, and a type without a label is made showable; ''
  // becomes 'alert details'.
  const word = MOTIONS.get(geofenceMotion ?? '') ?? getLabel(type) ?? getShowableString(type || 'alert');
  return `${word} details`.toLowerCase();
}
