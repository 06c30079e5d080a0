import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { NearbyVehicleEntry } from '@/features/data/vehicle/types/nearby';

const NONE: NearbyVehicleEntry[] = [];

/** The last search for vehicles around the one in focus; one around another vehicle reads as none. */
export function useNearbyVehicles() {
  const vehicleId = useCurrentVehicleId();
  const search = useStateAtPath('vehicle.nearbyVehicles');
  const {
    list = NONE,
    loading = false,
    loaded = false,
    error,
  } = search?.vehicleId === vehicleId ? (search ?? {}) : {};
  const nearbyVehiclesVisible = useStateAtPath('vehicle.nearbyVehiclesVisible') ?? false;
  return { nearbyVehicles: list, loading, loaded, error, nearbyVehiclesVisible };
}
