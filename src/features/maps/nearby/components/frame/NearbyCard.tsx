import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { regionAround } from '@/core/geo/regions';
import { isPlace } from '@/core/geo/toCoordinate';
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import type { Coordinate } from '@/platform/map/types';
import { DirectionsButton } from '@/ui/map/DirectionsButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { NearbyDistanceText } from './NearbyDistanceText';
import { useNearbySheetContext } from './NearbySheetProvider';

interface Props {
  place?: Coordinate;
  /** What the phone's maps call it. */
  label?: string;
  /** Kilometres. */
  distance?: number;
  testID: string;
  /** The map is about to go there. */
  onShow?: () => void;
  children: ReactNode;
}

/** Something near the vehicle. A press shows it on the map, if it has a position. */
export function NearbyCard({ place, label, distance, testID, onShow, children }: Props) {
  const styles = useStyles();
  const { mapRef } = useMapLayout();
  const { nearbySheetRef } = useNearbySheetContext();
  const show = () => {
    if (!isPlace(place)) return;
    onShow?.();
    mapRef.current?.animateToRegion(regionAround(place));
    nearbySheetRef.current?.snapToIndex(0);
  };
  return (
    <TouchableOpacity accessible={false} testID={testID} style={styles.card} onPress={show}>
      <View style={styles.facts}>{children}</View>
      <View style={styles.way}>
        <NearbyDistanceText distance={distance} />
        <DirectionsButton place={place} label={label} />
      </View>
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 10, backgroundColor: colors.background },
  facts: { flex: 1, justifyContent: 'center', gap: 4 },
  way: { alignItems: 'flex-end', justifyContent: 'center', gap: 5 },
}));
