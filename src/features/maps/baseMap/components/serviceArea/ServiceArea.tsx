/*
 * Draws a dealer's or account's service area as a dashed circle with a pin in its middle and, on
 * the OTV tab, a badge on its northern edge. The circle comes from `getServiceArea`, and
 * `useTerritory` says whether one may show. A press on the pin sets the shared `floatingMapInfo`
 * after a delay, and `FloatingMapInfoCard` shows itself by that state. The circle and the card
 * thus never call each other.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { FLOATING_MAP_INFO, setLiveInfoWindow, setRegionChanged } from '@/features/data/mapState/state/map';
import { getServiceArea } from '@/features/maps/baseMap/dealers';
import { useFloatingMapInfo } from '@/features/maps/baseMap/hooks/useFloatingMapInfo';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { RUDVALEN_PIN_URL } from '@/features/maps/baseMap/markerPictures';
import { Circle, Marker } from '@/platform/map';
import type { Coordinate, MarkerHandle } from '@/platform/map/types';
import { AppIcon } from '@/ui/icons/AppIcon';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Holds for latitude only, as degrees of longitude shrink away from the equator. With a radius of
 * 50,000 the badge stands about 0.45 degrees north of the middle, so at 18.95 for a middle at
 * 18.5.
 */
const METRES_PER_DEGREE = 111_196.5;
const DASHES = [2, 10];
/** A move of the map closes the card, so it opens only when one that is under way has ended. */
const PRESS_DELAY = 500;

/**
 * The bottom middle of the marker, so that the stem's foot touches the place and the pin stands
 * above it.
 */
const STEM_FOOT = { x: 0.5, y: 1 };

/** On a stem, since a cluster of the dealer's vehicles usually stands on the very same place. */
function CenterPin({ center }: { center: Coordinate }) {
  const dispatch = useDispatch();
  const styles = useStyles();
  const { floatingMapInfo, setFloatingMapInfo } = useFloatingMapInfo();
  const marker = useRef<MarkerHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a press just before the pin goes away would still open the card and change the
  // map's state.
  useEffect(() => () => clearTimeout(timer.current), []);

  const toggleCard = () => {
    // Decided at the press and not when the timer fires. If a moving map closes an open card
    // during the delay, the timer sets null again instead of reopening it.
    const card = floatingMapInfo === FLOATING_MAP_INFO.OTV_CENTER ? null : FLOATING_MAP_INFO.OTV_CENTER;
    // A second press within the delay replaces the first, so at most one change is pending.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setFloatingMapInfo(card);
      dispatch(setRegionChanged(true));
      dispatch(setLiveInfoWindow(false));
    }, PRESS_DELAY);
  };

  return (
    <Marker
      ref={marker}
      coordinate={center}
      anchor={STEM_FOOT}
      zIndex={2}
      accessibilityLabel="Dealer"
      onPress={toggleCard}
    >
      <View style={styles.standing}>
        <Image
          source={RUDVALEN_PIN_URL}
          contentFit="contain"
          style={styles.pin}
          onLoad={() => marker.current?.redraw()}
        />
        <View style={styles.stem} />
      </View>
    </Marker>
  );
}

/** The circle that a dealer or workshop serves, with a pin that opens its card. It stands inside a map. */
export function ServiceArea({ isOTVTab }: { isOTVTab: boolean }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { dealer, hasServiceArea } = useTerritory();
  const area = getServiceArea(dealer, useAccountInConfig());
  // The area is undefined when the account has no usable location, and even a known area stays
  // hidden while the territory has no service area.
  if (!area || !hasServiceArea) return null;

  const { center, radius } = area;
  return (
    <>
      <Circle
        center={center}
        radius={radius}
        strokeWidth={2}
        strokeColor={colors.otvIconBackground}
        fillColor={colors.otvAreaBackground}
        lineDashPattern={DASHES}
      />
      {isOTVTab && (
        <Marker coordinate={{ ...center, latitude: center.latitude + radius / METRES_PER_DEGREE }} zIndex={1}>
          <View style={styles.badge}>
            <AppIcon name="otv_vehicle" size={20} color={colors.white} />
          </View>
        </Marker>
      )}
      <CenterPin center={center} />
    </>
  );
}

/**
 * `standing` has no padding below, since any would lift the stem's foot off the place that
 * `STEM_FOOT` pins down.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  standing: { alignItems: 'center', paddingTop: 8, paddingHorizontal: 8 },
  pin: { width: 20, height: 20 },
  stem: { width: 2, height: 26, backgroundColor: colors.otvIconBackground },
  badge: { padding: 4, borderRadius: 14, backgroundColor: colors.otvIconBackground },
}));
