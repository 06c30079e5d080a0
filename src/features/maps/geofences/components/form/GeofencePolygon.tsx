/*
 * Draws a polygon and a ringed marker on each of its corners, as children of a map. Outline and
 * markers come from the same list of distinct points, and a list without points draws nothing.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { getShapeLook } from '@/features/maps/geofences/getShapeLook';
import { getDistinctPoints } from '@/features/maps/geofences/shapes';
import { Marker, Polygon } from '@/platform/map';
import type { Coordinate } from '@/platform/map/types';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The editor's polygon, with a ring on each corner. */
export const GeofencePolygon = memo(function GeofencePolygon({
  polyline,
}: {
  polyline: readonly Coordinate[];
}) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // The markers below are keyed by their coordinates. A point that came twice, such as a first
  // corner repeated to close the outline, would give two of them the same key.
  const corners = getDistinctPoints(polyline);
  if (corners.length === 0) return null;
  return (
    <>
      <Polygon coordinates={corners} zIndex={1} {...getShapeLook(colors.danger)} />
      {corners.map((corner) => (
        <Marker key={`${corner.latitude}-${corner.longitude}`} coordinate={corner} testID="corner">
          <View style={styles.ring} />
        </Marker>
      ))}
    </>
  );
}, hasSameContent);

/**
 * A radius of 7 on a box of 14 makes the ring a full circle.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  ring: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: colors.danger,
    backgroundColor: colors.background,
  },
}));
