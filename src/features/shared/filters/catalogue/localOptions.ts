/*
 * Holds the options that need no request, namely alert types, health levels and DPF levels,
 * together with the matching that searches option labels. The matching ignores case and finds the
 * text anywhere in a label, so an empty text matches every option.
 */
import { AlertInfo, NotificationTypesVideoTelematics, VideoTelematicsAlerts } from '@/core/constants/alerts';
import type { FilterOption } from '../types';

export const contains = (label: string, text: string) => label.toLowerCase().includes(text.toLowerCase());

export const matchingLabels = <Option extends FilterOption>(options: readonly Option[], text: string) =>
  options.filter(({ label }) => contains(label, text));

/** Of the camera's alerts, only those that people can be notified of. */
export const ALERT_TYPE_OPTIONS: readonly FilterOption<string>[] = Object.entries(AlertInfo)
  .filter(
    ([type]) => !VideoTelematicsAlerts.includes(type) || NotificationTypesVideoTelematics.includes(type),
  )
  .map(([value, { label, group }]) => ({ value, label, group }));

/**
 * `value` is what the filters store and what a search for levels compares; `id` identifies the
 * option only.
 */
export const HEALTH_OPTIONS: readonly FilterOption<string>[] = [
  { label: 'CRITICAL', value: 'critical', id: 'filters-health-status-critical' },
  { label: 'MAJOR', value: 'major', id: 'filters-health-status-major' },
  { label: 'MINOR', value: 'minor', id: 'filters-health-status-minor' },
  { label: 'GOOD', value: 'good', id: 'filters-health-status-good' },
];

/**
 * An id can't be derived from its value here: `high` goes with an id that ends in `major`,
 * `optimal` with one that ends in `good`.
 */
export const DPF_OPTIONS: readonly FilterOption<string>[] = [
  { label: 'CRITICAL', value: 'critical', id: 'filters-dfp-health-status-critical' },
  { label: 'High', value: 'high', id: 'filters-dfp-health-status-major' },
  { label: 'Moderate', value: 'moderate', id: 'filters-dfp-health-status-minor' },
  { label: 'Optimal', value: 'optimal', id: 'filters-dfp-health-status-good' },
];
