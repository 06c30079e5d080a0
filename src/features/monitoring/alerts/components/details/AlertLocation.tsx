/*
 * Shows an alert's place on a map with a marker, zoom buttons, a full screen switch and a layer
 * selector. AlertLocation decides between an empty box and the map, and picks the address for the
 * marker. MapViewComponent holds the map's handle and its state, and tells the marker when the map
 * is ready.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { regionAround } from '@/core/geo/regions';
import type { AlertLog } from '@/core/records/alert';
import { useMapInScreenshot } from '@/features/shared/sharing/hooks/useMapInScreenshot';
import { useTranslation } from '@/i18n';
import { MapView } from '@/platform/map';
import type { Coordinate, MapHandle } from '@/platform/map/types';
import { MapAction } from '@/ui/map/MapAction';
import { MapLayerSelector } from '@/ui/map/MapLayerSelector';
import { useMapLayerSelector } from '@/ui/map/useMapLayerSelector';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AlertMarker } from './AlertMarker';

interface AlertLocationProps {
  location: Coordinate | undefined;
  data: AlertLog;
  endLocAddress: string;
}

/** Degrees: a few streets. */
const SPAN = 0.005;
/** About a metre. An opener's place and the back end's may differ in how they are rounded. */
const SAME_PLACE_DIGITS = 5;

function MapViewComponent({
  coordinates,
  address,
  data,
}: {
  coordinates: Coordinate;
  address: string;
  data: AlertLog;
}) {
  const { t } = useTranslation();
  const map = useRef<MapHandle>(null);
  const layers = useMapLayerSelector();
  // Set by the map's onReady and handed to AlertMarker, which waits for it before it opens a
  // callout.
  const [isReady, setReady] = useState(false);
  const [isFullScreen, setFullScreen] = useState(false);
  useMapInScreenshot(map);

  // Reads the live camera first, so that a step starts from wherever the user has moved the map:
  // at zoom 14, zoomBy(-1) goes to 13 and keeps the rest of the camera. Before the map is mounted
  // there is no camera and nothing happens.
  async function zoomBy(levels: number) {
    const camera = await map.current?.getCamera();
    if (camera) map.current?.animateCamera({ ...camera, zoom: camera.zoom + levels });
  }

  return (
    <View testID="alert-map" style={isFullScreen ? styles.whole : styles.part}>
      <MapView
        ref={map}
        initialRegion={regionAround(coordinates, SPAN)}
        mapType={layers.mapType}
        showsTraffic={layers.trafficEnabled}
        style={StyleSheet.absoluteFill}
        onReady={() => setReady(true)}
      >
        <AlertMarker coordinate={coordinates} data={data} address={address} isMapReady={isReady} />
      </MapView>
      <View style={styles.buttons}>
        <MapAction icon="plus" accessibilityLabel={t('Zoom in')} onPress={() => zoomBy(1)} />
        <MapAction icon="minus" accessibilityLabel={t('Zoom out')} onPress={() => zoomBy(-1)} />
        <MapAction
          icon={isFullScreen ? 'fullscreen-exit' : 'fullscreen'}
          accessibilityLabel={t(isFullScreen ? 'Leave full screen' : 'Full screen')}
          onPress={() => setFullScreen(!isFullScreen)}
        />
      </View>
      <MapLayerSelector {...layers} />
    </View>
  );
}

/** Where the alert happened. Without a place its room stays empty, so that the body doesn't jump when one arrives. */
export function AlertLocation({ location, data, endLocAddress }: AlertLocationProps) {
  const { colors } = useAppTheme();
  if (!location) return <View style={[styles.part, { backgroundColor: colors.lightBackground }]} />;
  // initialRegion counts at mounting only, so the key must change for the map to move to another
  // place. Latitudes 41.000001 and 41.000004 both give "41.00000" and keep the map; 41.00002
  // mounts a new one, which also resets zoom, full screen and readiness. The address isn't in the
  // key, so one that arrives late reaches the marker without a new map.
  return (
    <MapViewComponent
      key={`${location.latitude.toFixed(SAME_PLACE_DIGITS)},${location.longitude.toFixed(SAME_PLACE_DIGITS)}`}
      coordinates={location}
      address={data.address || endLocAddress || data.fence_name || ''}
      data={data}
    />
  );
}

const styles = StyleSheet.create({
  // No lower than its four buttons need, one above the other.
  part: { height: '40%', minHeight: 210 },
  whole: { height: '100%' },
  buttons: { position: 'absolute', right: 7, bottom: 12, zIndex: 2, gap: 8 },
});
