/*
 * Puts an icon, labelled for screen readers in the user's language, on the card of a disabled
 * vehicle.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { SubscriptionItem } from '../types';

/** In the corner of a subscription's card whose vehicle has been disabled. */
export function DisabledMark({ item }: { item: SubscriptionItem }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // Only an explicit false counts: an item without a vehicle, or whose vehicle doesn't tell, gets
  // no mark.
  if (item.vehicle?.is_enabled !== false) return null;
  return (
    <View accessible role="img" aria-label={t('Disabled')} style={styles.corner}>
      <MaterialCommunityIcons name="cancel" size={20} color={colors.critical} />
    </View>
  );
}

/**
 * Positioned absolutely, so the mark takes no room from the card's content.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', right: 6, bottom: 6 } });
