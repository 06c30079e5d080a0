import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';

/** In km per litre; a mileage outside them is a fault of measurement. */
export interface BoundaryMileages {
  cityMileage: number;
  highwayMileage: number;
}

export const selectActualMileageValue = (value: number, low: number, high: number) =>
  Math.min(Math.max(value, low), high);

export function useBoundaryMileagesFromSpec() {
  const vehicleId = useCurrentVehicleId();
  const highway = useSpecValue({ vehicleId, key: 'mileage' })?.highway;
  return {
    cityMileage: 0.5,
    highwayMileage: highway === undefined ? 30 : Number(highway),
    EMISSION_STANDARD: useSpecValue({ vehicleId, key: 'emmission_standard' }),
  };
}
