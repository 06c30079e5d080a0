import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface AppBarProps {
  /** Shown as given. */
  title: string;
  /** Before the title; most often a `BarButton`. */
  start?: ReactNode;
  end?: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** The bar above a screen. */
export function AppBar({ title, start, end, numberOfLines = 1, style }: AppBarProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, !start && styles.withoutStart, style]}>
      {start}
      <Typography
        semiBold
        size={18}
        numberOfLines={numberOfLines}
        accessibilityRole="header"
        style={styles.title}
      >
        {title}
      </Typography>
      {end}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
    backgroundColor: colors.background,
  },
  withoutStart: { paddingLeft: 16 },
  title: { flex: 1 },
}));
