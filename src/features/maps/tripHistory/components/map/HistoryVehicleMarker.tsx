import { useRef } from 'react';
import { isZeltBuild } from '@/core/env/variants';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { VehiclePicture } from '@/features/maps/baseMap/components/markers/VehiclePicture';
import { useVehicleType } from '@/features/maps/baseMap/hooks/useVehicleType';
import { Marker } from '@/platform/map';
import type { MarkerHandle } from '@/platform/map/types';

/** Longer than a step of the clock, so the marker never halts: each glide goes on from where the last one stands. */
const GLIDE_MILLISECONDS = 500;

interface Props {
  /** The vehicle in focus unless given. */
  vehicleId?: string;
  recenterToHistoryVehicle?: () => void;
}

/** The vehicle where the replay has it, in the colour of its present state. */
export function HistoryVehicleMarker({ vehicleId, recenterToHistoryVehicle }: Props) {
  const inFocus = useCurrentVehicleId();
  const vehicleType = useVehicleType(vehicleId ?? inFocus, isZeltBuild);
  const status = useVehicleValue('status', vehicleId ?? inFocus);
  const position = useStateAtPath('locationHistory.currentPosition');
  const marker = useRef<MarkerHandle>(null);
  if (!position) return null;

  return (
    <Marker
      ref={marker}
      coordinate={{ latitude: position.latitude, longitude: position.longitude }}
      rotation={position.hd ?? 0}
      glideMilliseconds={GLIDE_MILLISECONDS}
      zIndex={100}
      testID="map-history-vehicle-marker"
      onPress={recenterToHistoryVehicle}
    >
      <VehiclePicture vehicleType={vehicleType} state={status} onLoad={() => marker.current?.redraw()} />
    </Marker>
  );
}
