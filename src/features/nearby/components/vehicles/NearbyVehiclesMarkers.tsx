/*
 * Draws a map marker for each nearby vehicle, titled with its plate, unless the nearby vehicles
 * are switched off or the map history is showing.
 */
import { isZeltBuild } from '@/core/env/variants';
import { VehicleMarker } from '@/features/map/components/markers/VehicleMarker';
import { useMapHistoryState } from '@/features/map/hooks/useMapHistoryState';
import { useVehicleType } from '@/features/map/hooks/useVehicleType';
import { useNearbyVehicles } from '@/features/nearby/hooks/useNearbyVehicles';
import type { NearbyVehicleEntry } from '@/features/vehicle/types/nearby';

/**
 * A component of its own because useVehicleType is a hook: called straight from the map callback
 * below, the number of hook calls would change with the length of the list, which React forbids.
 */
function VehicleMarkerItem({ vehicle }: { vehicle: NearbyVehicleEntry }) {
  const { id, specId, plate, location, status, rotation } = vehicle;
  const vehicleType = useVehicleType(id, isZeltBuild, specId);
  return (
    <VehicleMarker
      title={plate}
      coordinate={location}
      status={status}
      rotation={rotation}
      vehicleType={vehicleType}
    />
  );
}

export function NearbyVehiclesMarkers() {
  const { nearbyVehicles, nearbyVehiclesVisible } = useNearbyVehicles();
  const { mapHistoryVisible } = useMapHistoryState();
  if (!nearbyVehiclesVisible || mapHistoryVisible) return null;
  return nearbyVehicles.map((vehicle) => <VehicleMarkerItem key={vehicle.id} vehicle={vehicle} />);
}
