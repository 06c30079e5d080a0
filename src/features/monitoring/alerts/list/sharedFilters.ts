import type { LocalFilter } from '@/features/shared/widgets/types';

/** What counts and log take from `useAlertScope`. No defaults: a widget goes back to its first one when a filter is cleared. */
export const SHARED_FILTERS: readonly LocalFilter[] = [
  'startTime',
  'endTime',
  'currentAccountId',
  'vehicleIds',
].map((filterKey) => ({ filterKey }));
