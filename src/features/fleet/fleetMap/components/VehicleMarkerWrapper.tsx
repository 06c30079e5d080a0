/*
 * Draws one vehicle's marker from its record in the store. The selector picks just that record, so
 * a change elsewhere in the store doesn't by itself render the marker again.
 */
import { useSelector } from 'react-redux';
import { isZeltBuild } from '@/core/env/variants';
import { toCoordinate } from '@/core/geo/toCoordinate';
import type { AppState } from '@/core/store/appState';
import { VehicleMarker } from '@/features/maps/baseMap/components/markers/VehicleMarker';
import { useVehicleType } from '@/features/maps/baseMap/hooks/useVehicleType';

/** The marker of one vehicle of the fleet. */
export function VehicleMarkerWrapper({ vehicleId, hideTitle }: { vehicleId: string; hideTitle: boolean }) {
  const record = useSelector(({ vehicle }: AppState) => vehicle?.allVehicles.hashedVehicles[vehicleId]);
  const vehicleType = useVehicleType(vehicleId, isZeltBuild, record?.spec_id);
  // Has to come after both hooks, which must run on each render, with or without a record.
  if (!record) return null;
  return (
    <VehicleMarker
      coordinate={toCoordinate(record.last_state?.loc)}
      rotation={record.last_state?.hd}
      status={record.status}
      title={record.tag}
      vehicleType={vehicleType}
      hideTitle={hideTitle}
    />
  );
}
