import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity } from 'react-native';
import { openLocationInMaps } from '@/core/geo/openLocationInMaps';
import { useTranslation } from '@/i18n';
import type { Coordinate } from '@/platform/map/types';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** On a card: has the phone's maps lead to its place, if it has one. */
export function DirectionsButton({ place, label }: { place?: Coordinate; label?: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('Directions')}
      hitSlop={6}
      style={styles.button}
      onPress={() => openLocationInMaps(place, label)}
    >
      <MaterialCommunityIcons name="directions" size={25} style={styles.icon} />
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: {
    width: 39,
    height: 39,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.primaryShade,
  },
  icon: { color: colors.primary },
}));
