import { endOfToday, startOfYesterday } from 'date-fns';
import type { LocalFilter } from '@/features/shared/widgets/types';

/** The local filters that counts and log have in common. */
export const getSharedFilters = (accountId: string | undefined): LocalFilter[] => [
  { filterKey: 'startTime', defaultValue: startOfYesterday().getTime() },
  { filterKey: 'endTime', defaultValue: endOfToday().getTime() },
  { filterKey: 'currentAccountId', defaultValue: accountId },
  // No default: a widget goes back to its first default whenever a filter is cleared.
  { filterKey: 'vehicleIds' },
];
