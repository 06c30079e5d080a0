import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BarTitle } from './BarTitle';

interface AppBarProps {
  /** A text is shown as given. */
  title: ReactNode;
  /** Before the title; most often a `BarButton`. */
  start?: ReactNode;
  end?: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** The bar above a screen. */
export function AppBar({ title, start, end, numberOfLines, style }: AppBarProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, !start && styles.withoutStart, style]}>
      {start}
      <View style={styles.title}>
        {typeof title === 'string' ? <BarTitle numberOfLines={numberOfLines}>{title}</BarTitle> : title}
      </View>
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
