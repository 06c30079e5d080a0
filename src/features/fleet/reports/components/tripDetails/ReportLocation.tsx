import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getShowableString } from '@/core/format/text';
import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { regionAround } from '@/core/geo/regions';
import type { TripRoute } from '@/features/fleet/reports/tripRoute';
import { MapView, Marker, Polyline } from '@/platform/map';
import type { Coordinate, MapHandle } from '@/platform/map/types';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The sheet lies over the map's lower edge. */
const MARGINS = { top: 50, right: 50, bottom: 100, left: 50 };
const PIN_TIP = { x: 0.5, y: 0.92 };

function HubPin({ name, place, color }: { name?: string; place: Coordinate; color: string }) {
  const title = getShowableString(name);
  return (
    <Marker coordinate={place} anchor={PIN_TIP} title={title} accessibilityLabel={title}>
      <MaterialCommunityIcons name="map-marker" size={38} color={color} />
    </Marker>
  );
}

/** A trip's way from its first hub to its last. */
export function ReportLocation({
  start_hub,
  end_hub,
  startLoc,
  endLoc,
  polylineCoordinates,
}: TripRoute & { start_hub?: string; end_hub?: string }) {
  const { colors } = useAppTheme();
  const map = useRef<MapHandle>(null);
  return (
    <MapView
      ref={map}
      testID="trip-map"
      initialRegion={getRegionForCoordinates(polylineCoordinates) ?? regionAround(startLoc)}
      onReady={() => map.current?.fitToCoordinates(polylineCoordinates, { insets: MARGINS, animated: false })}
      style={styles.map}
    >
      <Polyline coordinates={polylineCoordinates} strokeColor="red" strokeWidth={2} />
      <HubPin name={start_hub} place={startLoc} color={colors.primary} />
      <HubPin name={end_hub} place={endLoc} color={colors.error} />
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { height: '60%' } });
