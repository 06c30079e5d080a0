import { AlertInfo } from '@/core/constants/alerts';
import { isOrtexBuild } from '@/core/env/variants';
import { getShowableString } from '@/core/format/text';

const MOTIONS = new Map([
  ['entry', 'Geofence Entry'],
  ['exit', 'Geofence Exit'],
]);

/** Some senders write a type in words. */
export const toTypeKey = (type: string) => type.toLowerCase().replaceAll(' ', '_');

export function getHeaderTitleKey(alertType: string, geofenceMotion?: string | null): string {
  const type = toTypeKey(alertType);
  const label = type === 'unscheduled_driving' && isOrtexBuild ? 'night driving' : AlertInfo[type]?.label;
  const word = MOTIONS.get(geofenceMotion ?? '') ?? label ?? getShowableString(type || 'alert');
  return `${word} details`.toLowerCase();
}
