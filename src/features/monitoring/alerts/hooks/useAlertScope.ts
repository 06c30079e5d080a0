import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';

/** Whose alerts are counted, listed and exported, and of which period. */
export function useAlertScope() {
  const account = useAccountInConfig();
  const user = useUserInConfig();
  const { vehicleIds } = useFilterValues(['vehicleIds']);
  const { startTime, endTime } = useStateAtPath('alert.alertsTime') ?? {};
  return {
    currentAccountId: account?.accountId || account?.id || user?.accountId || undefined,
    vehicleIds,
    startTime,
    endTime,
  };
}
