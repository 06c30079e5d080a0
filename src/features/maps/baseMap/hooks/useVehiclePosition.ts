import { toCoordinate } from '@/core/geo/toCoordinate';
import { useVehicleValue } from '@/core/store/selectors';

/** Stays the same record while the vehicle stays where it is. */
export function useVehiclePosition(vehicleId: string | undefined) {
  const lat = useVehicleValue('last_state.loc.lat', vehicleId);
  const lng = useVehicleValue('last_state.loc.lng', vehicleId);
  return toCoordinate({ lat, lng });
}
