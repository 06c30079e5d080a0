import type { LocalFilter } from '@/features/shared/widgets/types';

export type AccountId = string | null | undefined;

export const ACCOUNT_AND_PERIOD = ['currentAccountId', 'startTime', 'endTime'] as const;

/** Defaults that the widget's record takes when it is first shown, and keeps for the app's run. */
export const toLocalFilters = (values: Record<string, unknown>): LocalFilter[] =>
  Object.entries(values).map(([filterKey, defaultValue]) => ({ filterKey, defaultValue, style: 'none' }));
