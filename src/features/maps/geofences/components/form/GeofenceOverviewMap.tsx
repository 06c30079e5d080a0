/*
 * Shows the current drawing on a small map in the form and opens the drawing screen at a tap. The
 * drawing is read through useDrawingValues, and its polygon, its circle and the searched place are
 * drawn as children of the map. Once the shape is complete, the camera is fitted to it. A missing
 * shape is reported below the map only after checkValidity has been set.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { defaultRegionIndia, initialAmericanRegion, isValidRegion } from '@/core/geo/regions';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { useEditorValue } from '@/features/maps/geofences/hooks/useEditorValue';
import { useFormParams } from '@/features/maps/geofences/hooks/useFormParams';
import { getDrawingBounds, isShapeComplete, LEAST_CORNERS } from '@/features/maps/geofences/shapes';
import { useTranslation } from '@/i18n';
import { MapView } from '@/platform/map';
import type { MapHandle } from '@/platform/map/types';
import { AppIcon } from '@/ui/icons/AppIcon';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { GeofencePolygon } from './GeofencePolygon';
import { OverviewCircle } from './OverviewCircle';
import { SearchedPlaceMarker } from './SearchedPlaceMarker';

/** Clear of the chip below, and with room for the rings on the corners. */
const FIT = { insets: { top: 12, right: 12, bottom: 40, left: 12 }, animated: false };

/** A picture of the shape, and the way to draw it. */
export function GeofenceOverviewMap() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const mapRef = useRef<MapHandle>(null);
  const { initialLocation, vehicleLocation } = useFormParams();
  // The hook stands in the condition, so it runs at each render whichever region is chosen.
  const country = useIsAmericanApi() ? initialAmericanRegion : defaultRegionIndia;
  const checkValidity = useEditorValue('checkValidity');
  const drawing = useDrawingValues();
  // Gates both the fitting of the camera and the error text under the map.
  const isComplete = isShapeComplete(drawing);
  // The country's region is the fallback when the form was opened without a usable location.
  const initialRegion = isValidRegion(initialLocation) ? initialLocation : country;
  const title = startCase(t('Mark Geofence'));

  // Focus is among the dependencies so that a shape changed on another screen is framed on return.
  // The drawing is compared by identity: a new object from useDrawingValues fits the map again
  // even if its points are equal.
  useEffect(() => {
    // An incomplete drawing leaves the camera where it is, and without a map handle the fit is
    // skipped.
    if (isFocused && isComplete) mapRef.current?.fitToCoordinates(getDrawingBounds(drawing), FIT);
  }, [isFocused, isComplete, drawing]);

  // The keyboard may still be open from a text field of the form, so it is put away before the
  // screen changes. The region handed on is the one this map started with, not the one it was
  // fitted to.
  const draw = () => {
    Keyboard.dismiss();
    navigation.navigate('DrawGeofenceScreen', { initialRegion, vehicleLocation });
  };

  return (
    <View style={styles.section}>
      <Typography semiBold size={16}>
        {title}
      </Typography>
      <View style={styles.frame}>
        <MapView
          ref={mapRef}
          isStill
          testID="overview-map"
          initialRegion={initialRegion}
          style={StyleSheet.absoluteFill}
        >
          {drawing.polygonPoints.length >= LEAST_CORNERS && (
            <GeofencePolygon polyline={drawing.polygonPoints} />
          )}
          <SearchedPlaceMarker vehicleLocation={vehicleLocation} />
          <OverviewCircle />
        </MapView>
        <Pressable accessibilityRole="button" accessibilityLabel={title} style={styles.cover} onPress={draw}>
          <View style={styles.chip}>
            <AppIcon name="geofence-plus" size={18} style={styles.icon} />
            <Typography semiBold color="primary">
              {title}
            </Typography>
          </View>
        </Pressable>
      </View>
      {checkValidity && !isComplete && (
        <Typography translate color="danger" accessibilityRole="alert">
          Mark Geofence on Map
        </Typography>
      )}
    </View>
  );
}

/**
 * The cover comes after the map and fills the frame, so a tap anywhere on the picture starts
 * drawing. The chip is 30 high and sits 6 above the edge, so it ends at 36, within the 40 that FIT
 * keeps clear at the bottom.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  section: { gap: 8 },
  frame: { height: 200, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.lightBackground },
  cover: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: colors.background,
    boxShadow: OVER_MAP_SHADOW,
  },
  icon: { color: colors.primary },
}));
