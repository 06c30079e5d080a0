import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /** Translation key. */
  title: string;
  start?: ReactNode;
  end?: ReactNode;
}

/** The bar above the profile's screens. */
export function ProfileBar({ title, start, end }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.bar, !start && styles.withoutStart]}>
      {start}
      <Typography translate semiBold size={18} numberOfLines={2} role="heading" style={styles.title}>
        {title}
      </Typography>
      {end}
    </View>
  );
}

interface BarButtonProps {
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  label: string;
  onPress: () => void;
}

export function BarButton({ icon, label, onPress }: BarButtonProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <MaterialCommunityIcons name={icon} size={26} color={colors.text} />
    </Pressable>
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
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
}));
