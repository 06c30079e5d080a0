import { StyleSheet, View } from 'react-native';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { SelectedGeofence } from '@/features/maps/geofences/components/card/SelectedGeofence';
import { useCurrentGeofenceIndex } from '@/features/maps/nearby/hooks/useCurrentGeofenceIndex';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';

/** The picked hub's card over the map. It outlives the sheet, and gives way to the window of the vehicle or the replay. */
export function CurrentNearbyHub() {
  const { selectedHub } = useCurrentGeofenceIndex();
  const { isHistory, hasOverlay } = useMapOverlays();
  const { isRegionChanged } = useChangeRegion();
  const isVehicleFollowed = !hasOverlay && !isRegionChanged;
  if (!selectedHub || isHistory || isVehicleFollowed) return null;
  return (
    <View style={styles.floating} testID="current-nearby-hub">
      <SelectedGeofence selectedGeofence={selectedHub} position="relative" containerStyle={styles.card} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Clear of the buttons along the map's right edge.
  floating: { position: 'absolute', zIndex: 1, bottom: '70%', left: 54, right: 54 },
  card: { boxShadow: OVER_MAP_SHADOW },
});
