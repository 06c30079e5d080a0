import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';

/** Whose alerts are counted, listed and exported. */
export function useAlertScope() {
  const account = useAccountInConfig();
  const user = useUserInConfig();
  const { vehicleIds } = useFilterValues(['vehicleIds']);
  return { currentAccountId: account?.accountId || account?.id || user?.accountId || undefined, vehicleIds };
}
