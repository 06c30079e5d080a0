/*
 * Offers subscriptions to the listed user types unless the API is American; without a configured
 * user the type is '', which isn't listed.
 */
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useIsAmericanApi } from '@/core/store/selectors';

const TYPES_WITH_SUBSCRIPTIONS = ['marsolv', 'customer', 'customer_parent'];

export function useSubscriptionsAvailable() {
  const type = useUserInConfig()?.type ?? '';
  const isAmerican = useIsAmericanApi();
  return { isSubscriptionsAvailable: TYPES_WITH_SUBSCRIPTIONS.includes(type) && !isAmerican };
}
