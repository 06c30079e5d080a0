import type { StyleProp, ViewStyle } from 'react-native';
import { FAB, IconButton } from 'react-native-paper';
import { navigate } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { FilterName } from '../types';

const USUAL_FILTERS: readonly FilterName[] = ['accounts', 'vehicles', 'alertTypes'];

interface FilterFABProps {
  filters?: readonly FilterName[];
  buttonType?: 'fab' | 'button';
  fabStyle?: StyleProp<ViewStyle>;
}

/** Opens the filters screen with these kinds of filter: a floating button, or an icon for a row of tools. */
export function FilterFAB({ filters, buttonType = 'fab', fabStyle }: FilterFABProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const button = {
    accessibilityLabel: t('filters'),
    onPress: () => navigate('FiltersScreen', { filters: filters?.length ? filters : USUAL_FILTERS }),
  };
  return buttonType === 'button' ? (
    <IconButton {...button} icon="filter-outline" iconColor={colors.primary} style={styles.icon} />
  ) : (
    <FAB {...button} icon="filter" color={colors.white} style={[styles.fab, fabStyle]} />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  icon: { width: 44, height: 44, margin: 0, borderRadius: 22 },
  fab: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    margin: 10,
    backgroundColor: colors.primary,
    elevation: 3,
  },
}));
