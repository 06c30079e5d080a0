import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useLookUp } from '@/core/shared/useLookUp';
import { getVehicleCount } from '../api/getVehicleCount';

/** The size of the current account's fleet; 0 until it is known. */
export function useVehicleCount(): number {
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const { value } = useLookUp<number>(accountId || undefined, (show, signal) =>
    getVehicleCount(accountId, signal).then(show),
  );
  return value ?? 0;
}
