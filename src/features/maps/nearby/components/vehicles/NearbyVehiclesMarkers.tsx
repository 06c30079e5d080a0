/*
 * Draws the vehicles of the last search as markers on the map, while their sheet is open and no
 * history is shown.
 */
import { isZeltBuild } from '@/core/env/variants';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import type { NearbyVehicleEntry } from '@/features/data/vehicle/types/nearby';
import { VehicleMarker } from '@/features/maps/baseMap/components/markers/VehicleMarker';
import { useVehicleType } from '@/features/maps/baseMap/hooks/useVehicleType';
import { useNearbyVehicles } from '@/features/maps/nearby/hooks/useNearbyVehicles';

/**
 * A component for each vehicle, because useVehicleType is a hook: called inside the map below, the
 * number of hook calls would change with the length of the list, which React forbids.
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
  // History hides the markers without touching the flag, so they return when it closes if the
  // sheet's flag is still set.
  if (!nearbyVehiclesVisible || mapHistoryVisible) return null;
  return nearbyVehicles.map((vehicle) => <VehicleMarkerItem key={vehicle.id} vehicle={vehicle} />);
}
