import { useUserInConfig } from '@/core/config/ConfigProvider';
import { isZeltBuild } from '@/core/env/variants';

/** The second partner words findings and advice in its own way for its customers. */
export function useIsZeltCustomer(): boolean {
  const user = useUserInConfig();
  return isZeltBuild && user?.type === 'customer';
}
