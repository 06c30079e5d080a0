import { useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import { readSpecFacts } from '../totals';

/** The specification's id comes first: a report names vehicles that the fleet's list has not loaded yet. */
export function useSpecFacts(vehicleId: string | undefined, specId: string | undefined) {
  const accountType = useOwnAccountValue('config.ui.account_type') || undefined;
  return readSpecFacts(useSpecValue({ vehicleId, specId }), accountType);
}
