import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';

/** Whatever is not known to be manual counts as automatic. */
export function useIsAutomaticTransmissionVehicle(vehicleId?: string) {
  const inFocus = useCurrentVehicleId();
  const transmission = useSpecValue({ vehicleId: vehicleId ?? inFocus, key: 'transmission' });
  return { isAutomaticTransmissionVehicle: String(transmission).toLowerCase() !== 'manual' };
}
