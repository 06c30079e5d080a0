import { useSpecValue } from '@/core/store/selectors';

/** By its specification's fuel, not by the flag of its record. */
export const useIsElectricVehicle = (vehicleId: string | undefined) => ({
  isElectricVehicle: useSpecValue({ vehicleId, key: 'fuel' })?.type?.toLowerCase() === 'ev',
});
