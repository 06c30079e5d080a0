import { StyleSheet, View } from 'react-native';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { Typography } from './Typography';

interface StatusTextProps {
  /** A translation key in any case. */
  text?: string;
  color?: string;
}

/** A status on a pill that is tinted in its colour. */
export function StatusText({ text, color }: StatusTextProps) {
  const { colors } = useAppTheme();
  const tint = color ?? colors.primary;
  return (
    <View style={styles.pill}>
      <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: tint }]} />
      <Typography
        translatable
        lowerBeforeTranslate
        toUpper
        semiBold
        size={13}
        numberOfLines={1}
        style={[styles.text, { color: tint }]}
      >
        {text || '--'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { overflow: 'hidden', borderRadius: 15, paddingVertical: 3, paddingHorizontal: 10 },
  tint: { opacity: 0.15 },
  text: { textAlign: 'center', letterSpacing: 0.5 },
});
