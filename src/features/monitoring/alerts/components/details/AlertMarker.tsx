/*
 * Marks an alert's place on the map in one of two forms. showsIcon chooses between them: a round
 * bubble with the alert's icon, or a plain pin with a callout. The effect opens that callout once
 * the map is ready and an address is there.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlertLog } from '@/core/records/alert';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { returnIsVTAlert } from '@/features/monitoring/alerts/returnIsVTAlert';
import { Marker } from '@/platform/map';
import type { Coordinate, MarkerHandle } from '@/platform/map/types';
import { AppIcon } from '@/ui/icons/AppIcon';
import { getIconColor, getIconName, getIconSize } from '@/ui/icons/alertIconRules';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface AlertMarkerProps {
  coordinate: Coordinate;
  data: AlertLog;
  address: string;
  /** A callout can't open before that. */
  isMapReady: boolean;
}

/** A camera alert's icon in a bubble; for any other a pin that tells its address by itself. */
export function AlertMarker({ coordinate, data, address, isMapReady }: AlertMarkerProps) {
  const theme = useAppTheme();
  const marker = useRef<MarkerHandle>(null);
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  // Both conditions must hold: with video telematics disabled, a camera alert gets the pin as
  // well.
  const showsIcon = isVideoTelematicsEnabled && returnIsVTAlert(data.alert_type);

  // Runs again when the address arrives after the map is ready, or the other way round. The bubble
  // has no ref, so there is no callout to open for it.
  useEffect(() => {
    if (isMapReady && address && !showsIcon) marker.current?.showCallout();
  }, [isMapReady, address, showsIcon]);

  if (!showsIcon)
    return <Marker ref={marker} testID="alert-marker" coordinate={coordinate} title={address || '--'} />;
  const color = getIconColor(data, theme);
  return (
    <Marker testID="alert-marker" coordinate={coordinate} accessibilityLabel={address}>
      <View
        collapsable={false}
        style={[styles.bubble, { borderColor: color, backgroundColor: theme.colors.white }]}
      >
        <AppIcon name={getIconName(data)} size={getIconSize(data, 'small')} color={color} />
      </View>
    </Marker>
  );
}

/**
 * The radius is half of the 48 point side, which makes the bubble a circle.
 */
const styles = StyleSheet.create({
  bubble: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 24,
  },
});
