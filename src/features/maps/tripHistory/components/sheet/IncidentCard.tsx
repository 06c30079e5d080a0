/*
 * Draws one incident as a row with an icon, title, time, description and address, and takes the
 * map to it on a tap. Texts and icon come from shared helpers, which get the incident's type and
 * the fuel of its vehicle. The tap works through two contexts, one for the history sheet and one
 * for the map, and then tells the store that the region has changed.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { regionAround } from '@/core/geo/regions';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { setRegionChanged } from '@/features/data/mapState/state/map';
import type { Incident } from '@/features/data/positionHistory/types';
import { useMapLayoutContext } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { getText } from '@/features/maps/tripHistory/incidentTexts';
import {
  getIncidentIcon,
  getIncidentPlace,
  hasWideGlyph,
  isFuelFilling,
} from '@/features/maps/tripHistory/incidentTypes';
import { useTranslation } from '@/i18n';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ConfigText } from '@/ui/text/ConfigText';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';
import { UnitsText } from '@/ui/text/UnitsText';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useLowerHistorySheet } from './HistorySheetHelper';
import { CARD_MARGIN, CARD_RADIUS } from './SheetCard';

/** Degrees that the map spans around a tapped incident. */
const CLOSE_UP = 0.009;

/**
 * The wide glyphs are checked first, so they get 25 whatever their type.
 */
function glyphSizeOf(type: Incident['type']): number {
  if (hasWideGlyph(type)) return 25;
  return type === 'hard_brake' ? 34 : 30;
}

/** Clears the view of the map and takes it to the incident. */
function useShowOnMap(incident: Incident) {
  const dispatch = useDispatch();
  const lowerSheet = useLowerHistorySheet();
  // Outside a map layout there may be no ref; a tap then only lowers the sheet.
  const mapRef = useMapLayoutContext()?.mapRef;
  return () => {
    lowerSheet();
    // `typeof null` is also 'object', hence the `?.` on the latitude. A location given as text, or
    // one without a latitude, makes `place` falsy.
    const { location } = incident;
    // Only a place that is written out in full moves the map.
    const place = typeof location === 'object' && location?.latitude && getIncidentPlace(incident);
    // The sheet is down by now, even if the map stays where it is. The store hears of a changed
    // region only when the map really moves.
    if (!place || !mapRef?.current) return;
    mapRef.current.animateToRegion(regionAround(place, CLOSE_UP));
    dispatch(setRegionChanged(true));
  };
}

/**
 * `hasSameContent` replaces memo's own shallow comparison, so it decides whether new props redraw
 * the row. Changes from the hooks inside redraw it regardless.
 */
export const IncidentCard = memo(function IncidentCard({
  incident,
  isLast,
}: {
  incident: Incident;
  isLast?: boolean;
}) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { type, timestamp, address, vehicle_id } = incident;
  // Looked up by the incident's own vehicle rather than the one currently selected.
  const fuel = useVehicleFuel({ vehicleId: vehicle_id });
  const { title, description } = getText(incident, useUnitsWithDecimals(), fuel, t);
  const glyph = getIncidentIcon(type, fuel.energy);
  // Filling up gets the primary colour and all other types the error colour. It tints icon, title
  // and description, and at a tenth of its strength the circle.
  const color = isFuelFilling(type) ? colors.primary : colors.error;
  const showOnMap = useShowOnMap(incident);

  // The ternaries give null for a missing time or address: with `&&` a timestamp of 0 would end up
  // as bare text in a View, which React Native doesn't allow.
  return (
    <Pressable
      role="button"
      testID="incident-card"
      style={[styles.card, isLast && styles.last]}
      onPress={showOnMap}
    >
      <View style={[styles.circle, { backgroundColor: hexToRgbA(color, 0.1) }]}>
        <AppIcon name={glyph} size={glyphSizeOf(type)} color={color} />
      </View>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Typography
            translatable
            lowerBeforeTranslate
            toUpper
            semiBold
            size={14}
            style={[styles.title, { color }]}
          >
            {title}
          </Typography>
          {timestamp ? (
            <ConfigText.Date size={12} style={styles.time}>
              {timestamp}
            </ConfigText.Date>
          ) : null}
        </View>
        <UnitsText text={description} color={color} />
        {address ? (
          <Typography size={12} color="backdrop" numberOfLines={1}>
            {address}
          </Typography>
        ) : null}
      </View>
    </Pressable>
  );
}, hasSameContent);

/**
 * `last` must follow `card` in the style array to remove its dividing line; it also rounds the
 * lower corners to finish the list. The flexible title pushes the time to the right edge.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: CARD_MARGIN,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.border_color,
    backgroundColor: colors.white,
  },
  last: { borderBottomWidth: 0, borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS },
  circle: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  title: { flex: 1 },
  time: { color: '#333' },
}));
