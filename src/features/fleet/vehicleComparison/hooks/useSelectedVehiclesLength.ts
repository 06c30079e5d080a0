import { useStateAtPath } from '@/core/store/useStateAtPath';

const NONE: readonly string[] = [];

export const useSelectedVehicles = () => useStateAtPath('vehicleComparision.selectedVehicles') ?? NONE;

/** How many vehicles are chosen, and how that stands to the bounds that are given. */
export function useSelectedVehiclesLength({ moreThan, lessThan }: { moreThan?: number; lessThan?: number }) {
  const { length } = useSelectedVehicles();
  return {
    length,
    isMoreThanCount: moreThan !== undefined && length > moreThan,
    isLessThanCount: lessThan !== undefined && length < lessThan,
  };
}
