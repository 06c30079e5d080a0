import { StyleSheet, View } from 'react-native';
import { SelectedGeofence } from '@/features/maps/geofences/components/card/SelectedGeofence';
import { useCurrentGeofenceIndex } from '@/features/maps/nearby/hooks/useCurrentGeofenceIndex';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';

/** The picked hub's card over the map. It outlives the sheet. */
export function CurrentNearbyHub() {
  const { selectedHub } = useCurrentGeofenceIndex();
  if (!selectedHub) return null;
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
