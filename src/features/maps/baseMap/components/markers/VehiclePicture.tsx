import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { useIsCeAccount } from '@/core/store/selectors';
import { getVehicleMarkerImageUrl, isSVGUrl } from '@/features/maps/baseMap/markerPictures';

interface Props {
  vehicleType: unknown;
  state?: string;
  /** A marker on a phone must then be told to redraw. */
  onLoad?: () => void;
}

/** A vehicle from above, heading north, in the colour of its state. */
export function VehiclePicture({ vehicleType, state, onLoad }: Props) {
  const url = getVehicleMarkerImageUrl(vehicleType, state, useIsCeAccount());
  return (
    <Image
      source={url}
      contentFit="contain"
      style={isSVGUrl(url) ? styles.drawing : styles.raster}
      onLoad={onLoad}
    />
  );
}

const styles = StyleSheet.create({
  drawing: { width: 30, height: 50 },
  raster: { width: 20, height: 40 },
});
