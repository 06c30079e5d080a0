import { useSpecValue, useVehicleValue } from '@/core/store/selectors';

/** The word by which a vehicle's marker picture is chosen. A vehicle outside the list needs its `specId`. */
export function useVehicleType(vehicleId: string | undefined, byPlatform = false, specId?: string): unknown {
  const ownType = useVehicleValue('vehicle_type', vehicleId);
  const { platform, vehicle_type } = useSpecValue({ vehicleId, specId }) ?? {};
  return byPlatform ? platform || 'van' : ownType || vehicle_type;
}
