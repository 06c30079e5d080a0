/*
 * Offers one action, opening the filters screen, in two looks. Both share the same label and press
 * handler, so they differ only in icon and style.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconButton } from 'react-native-paper';
import { navigate } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { FloatingButton } from '@/ui/controls/FloatingButton';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { FilterName } from '../types';

const USUAL_FILTERS: readonly FilterName[] = ['accounts', 'vehicles', 'alertTypes'];

interface FilterFABProps {
  filters?: readonly FilterName[];
  /**
   * The icon of 'button' has a fixed style, so fabStyle affects only the floating look.
   */
  buttonType?: 'fab' | 'button';
  fabStyle?: StyleProp<ViewStyle>;
}

/** Opens the filters screen with these kinds of filter: a floating button, or an icon for a row of tools. */
export function FilterFAB({ filters, buttonType = 'fab', fabStyle }: FilterFABProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const button = {
    accessibilityLabel: t('filters'),
    // An empty list falls back as an absent one does: [] has length 0, so the screen gets
    // accounts, vehicles and alertTypes, never an empty set of kinds.
    onPress: () => navigate('FiltersScreen', { filters: filters?.length ? filters : USUAL_FILTERS }),
  };
  return buttonType === 'button' ? (
    <IconButton {...button} icon="filter-outline" iconColor={colors.primary} style={styles.icon} />
  ) : (
    <FloatingButton {...button} icon="filter" style={fabStyle} />
  );
}

const styles = StyleSheet.create({ icon: { width: 44, height: 44, margin: 0, borderRadius: 22 } });
