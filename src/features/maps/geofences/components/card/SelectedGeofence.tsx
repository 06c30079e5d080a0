import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { CARD_OVER_MAP } from '@/features/maps/geofences/cardOverMap';
import { useTranslation } from '@/i18n';
import { DirectionsButton } from '@/ui/map/DirectionsButton';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { TagTypeChip } from '../TagTypeChip';
import { VehiclesInside } from './VehiclesInside';

interface Props {
  selectedGeofence: GeofenceRecord & { distanceFromVehicle?: number };
  /** "absolute" lies over the bottom of a map and counts the vehicles inside; "relative" stands in a list. */
  position?: 'absolute' | 'relative';
  isCurrent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function SelectedGeofence({
  selectedGeofence,
  position = 'absolute',
  isCurrent,
  containerStyle,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { getDistance } = useUnitsWithDecimals();
  const { id, tag, fence_center, fence_tag_type, distanceFromVehicle } = selectedGeofence;
  const isOverMap = position === 'absolute';

  return (
    <Pressable
      accessible={false}
      testID="geofence-card"
      style={({ pressed }) => [
        styles.card,
        isOverMap && styles.overMap,
        isCurrent && styles.current,
        pressed && onPress && styles.pressed,
        containerStyle,
      ]}
      onPress={onPress}
    >
      <View style={styles.facts}>
        <Typography
          translatable
          toUpper
          semiBold
          size={18}
          numberOfLines={2}
          // Screen readers find no button in the card itself, beside which they would lose the others in it.
          accessibilityRole={onPress && 'button'}
          onPress={onPress}
          style={styles.name}
        >
          {tag || '--'}
        </Typography>
        {distanceFromVehicle ? (
          <Typography color="muted_text">
            {t('nearby_hubs.about_distance', { distance: getDistance(distanceFromVehicle / 1000) })}
          </Typography>
        ) : null}
        {isOverMap && <VehiclesInside geofenceId={id} />}
        <TagTypeChip type={fence_tag_type} />
      </View>
      <DirectionsButton place={fence_center} label={tag} />
    </Pressable>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'transparent',
    backgroundColor: colors.background,
  },
  overMap: { position: 'absolute', left: 7, right: 7, ...CARD_OVER_MAP, boxShadow: OVER_MAP_SHADOW },
  current: { borderColor: colors.primary },
  pressed: { opacity: 0.2 },
  facts: { flex: 1, gap: 2 },
  name: { letterSpacing: 0.5 },
}));
