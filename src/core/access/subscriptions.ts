import { useBaseUrlInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { isAmericanUrl } from '@/core/env/regions';

const TYPES_WITH_SUBSCRIPTIONS = ['marsolv', 'customer', 'customer_parent'];

export function useSubscriptionsAvailable() {
  const type = useUserInConfig()?.type ?? '';
  const baseUrl = useBaseUrlInConfig();
  return { isSubscriptionsAvailable: TYPES_WITH_SUBSCRIPTIONS.includes(type) && !isAmericanUrl(baseUrl) };
}
