import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { NearbyVehicleEntry } from '@/features/data/vehicle/types/nearby';

const NONE: NearbyVehicleEntry[] = [];

/** The last search for vehicles around the one in focus. */
export function useNearbyVehicles() {
  const {
    list = NONE,
    loading = false,
    loaded = false,
    error,
  } = useStateAtPath('vehicle.nearbyVehicles') ?? {};
  const nearbyVehiclesVisible = useStateAtPath('vehicle.nearbyVehiclesVisible') ?? false;
  return { nearbyVehicles: list, loading, loaded, error, nearbyVehiclesVisible };
}
