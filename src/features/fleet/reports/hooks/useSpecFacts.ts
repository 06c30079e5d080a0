import { useSpecValue } from '@/core/store/selectors';
import { readSpecFacts } from '../totals';

/** The specification's id comes first: a report names vehicles that the fleet's list has not loaded yet. */
export const useSpecFacts = (vehicleId: string | undefined, specId: string | undefined) =>
  readSpecFacts(useSpecValue({ vehicleId, specId }));
