import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { Period } from '../periods';

/** What a widget of the overview follows. The applied filters won't do: they are still those of the account before. */
export function useOverviewFilters(time: Period | undefined) {
  return {
    currentAccountId: useCurrentAccountIdInConfig(),
    startTime: time?.startTime,
    endTime: time?.endTime,
  };
}
