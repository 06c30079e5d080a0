import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { isZeltBuild } from '@/core/env/variants';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useVehicleType } from '@/features/maps/baseMap/hooks/useVehicleType';
import { Marker } from '@/platform/map';
import type { MarkerHandle } from '@/platform/map/types';
import { VehiclePicture } from './VehiclePicture';
import { VehiclePolyline } from './VehiclePolyline';

const GLIDE_MILLISECONDS = 500;
/** Where a vehicle that had no position glides in from. */
const FALLBACK = { latitude: 22.4524, longitude: 73.12592833333333 };

/** The vehicle in focus: it glides to each live position, turns with its heading and draws its trail. */
export function MarkerWithLabel({ showCallout }: { showCallout: () => void }) {
  const vehicleId = useCurrentVehicleId();
  const latitude = Number(useVehicleValue('last_state.loc.lat', vehicleId));
  const longitude = Number(useVehicleValue('last_state.loc.lng', vehicleId));
  const heading = Number(useVehicleValue('last_state.hd', vehicleId)) || 0;
  const state = useVehicleValue('status_object.state', vehicleId);
  const plate = useVehicleValue('tag', vehicleId);
  const vehicleType = useVehicleType(vehicleId, isZeltBuild);
  const isFocused = useIsFocused();
  const marker = useRef<MarkerHandle>(null);

  // A step behind the store, so that a new marker is first drawn where the last one stood.
  const [target, setTarget] = useState({
    latitude: latitude || FALLBACK.latitude,
    longitude: longitude || FALLBACK.longitude,
  });
  useEffect(() => {
    if (isFocused && latitude && longitude) setTarget({ latitude, longitude });
  }, [isFocused, latitude, longitude]);

  if (!latitude || !longitude) return null;
  return (
    <>
      <VehiclePolyline vehicleId={vehicleId} />
      <Marker
        ref={marker}
        coordinate={target}
        rotation={heading}
        glideMilliseconds={GLIDE_MILLISECONDS}
        zIndex={100}
        accessibilityLabel={plate}
        testID="live-marker"
        onPress={showCallout}
      >
        <VehiclePicture vehicleType={vehicleType} state={state} onLoad={() => marker.current?.redraw()} />
      </Marker>
    </>
  );
}
