import { isOrtexBuild } from '@/core/env/variants';
import type { AlertState } from './state/alert';

const SERVER_TYPES = new Map([
  ['fault_codes', 'dtc'],
  ['predictive_alerts', 'algo_output'],
  ...(isOrtexBuild ? [['night_driving', 'unscheduled_driving'] as const] : []),
]);

/** The back end's name for a label or type. */
const getAlertType = (word: string) =>
  SERVER_TYPES.get(word) ?? word.replace('filled', 'bhara').replace('theft', 'chori');

/** The types that the chosen label stands for. */
export function getLoggedTypes({
  selectedlable,
  alertTypes,
}: Pick<AlertState, 'selectedlable' | 'alertTypes'>): string[] {
  const label = selectedlable || 'All';
  const words = typeof label === 'string' ? alertTypes?.[label] : label.map(({ value }) => value);
  if (!words) throw new Error(`No alert types are known for "${label}"`);
  return words.map(getAlertType);
}
