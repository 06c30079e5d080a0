import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The look of a bar of tabs under a header. Each tab is made when it is first opened. */
export function useTopTabOptions(): MaterialTopTabNavigationOptions {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return {
    lazy: true,
    tabBarScrollEnabled: true,
    tabBarActiveTintColor: colors.primary,
    tabBarInactiveTintColor: colors.text_muted,
    tabBarStyle: styles.bar,
    tabBarItemStyle: styles.item,
    tabBarLabelStyle: styles.label,
    tabBarIndicatorStyle: styles.indicator,
  };
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  bar: { backgroundColor: colors.background, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)' },
  item: { width: 'auto', minHeight: 44, paddingHorizontal: 14 },
  label: { fontFamily: fonts.medium.fontFamily, fontSize: 14, letterSpacing: 1, textTransform: 'uppercase' },
  indicator: { height: 3, backgroundColor: colors.primary },
}));
