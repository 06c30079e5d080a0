/*
 * Draws a resting vehicle as one marker: a column with an optional title bubble above a fixed
 * square, in which the picture is turned to its heading. The anchor changes with the bubble, so
 * that the square's middle stays on the coordinate. The picture loads after the marker is first
 * drawn, so its `onLoad` asks the marker to redraw through the shared ref.
 */
import { memo, useRef } from 'react';
import { View } from 'react-native';
import { Marker } from '@/platform/map';
import type { Coordinate, MarkerHandle } from '@/platform/map/types';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { VehiclePicture } from './VehiclePicture';

/** The picture has room to turn in this square. */
const SQUARE = 52;
/**
 * Serves both as the bubble's height and in the anchor below: (20 + 26) / (20 + 52) puts it about
 * 0.64 of the way down.
 */
const BUBBLE = 20;
/** The picture's middle stands on the place, with or without a bubble above it. */
const UNDER_BUBBLE = { x: 0.5, y: (BUBBLE + SQUARE / 2) / (BUBBLE + SQUARE) };

interface Props {
  coordinate?: Coordinate;
  rotation?: number;
  status?: string;
  title?: string;
  vehicleType: unknown;
  hideTitle?: boolean;
}

/** A vehicle that stands still on the map, under its plate. Only the picture turns, so the plate stays readable. */
export const VehicleMarker = memo(function VehicleMarker({
  coordinate,
  rotation = 0,
  status,
  title,
  vehicleType,
  hideTitle = false,
}: Props) {
  const styles = useStyles();
  const marker = useRef<MarkerHandle>(null);
  // A latitude or longitude of 0 counts as no position, just like a missing one. The hooks stand
  // above this return because they must run on every render.
  if (!coordinate?.latitude || !coordinate.longitude) return null;

  // An empty title makes no bubble, and the anchor is then left to the marker's default.
  const hasBubble = Boolean(title) && !hideTitle;
  return (
    <Marker
      ref={marker}
      coordinate={coordinate}
      anchor={hasBubble ? UNDER_BUBBLE : undefined}
      accessibilityLabel={title}
      testID="vehicle-marker"
    >
      <View style={styles.column}>
        {hasBubble && (
          <Typography semiBold size={12} numberOfLines={1} style={styles.bubble}>
            {title}
          </Typography>
        )}
        <View style={styles.square}>
          <View style={{ transform: [{ rotate: `${rotation || 0}deg` }] }}>
            <VehiclePicture
              vehicleType={vehicleType}
              state={status}
              onLoad={() => marker.current?.redraw()}
            />
          </View>
        </View>
      </View>
    </Marker>
  );
}, hasSameContent);

const useStyles = makeThemedStyles(({ colors }) => ({
  column: { alignItems: 'center' },
  bubble: {
    height: BUBBLE,
    lineHeight: BUBBLE - 2,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderColor,
    backgroundColor: colors.background,
  },
  square: { width: SQUARE, height: SQUARE, alignItems: 'center', justifyContent: 'center' },
}));
