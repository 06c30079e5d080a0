import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface ProgressBarProps {
  /** From 0 to 1; what is no number shows as empty. */
  progress: number;
  color: string;
  /** Fills from the bottom up, like a tank. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress, color, vertical = false, style }: ProgressBarProps) {
  const styles = useStyles();
  const percent = Number.isFinite(progress) ? Math.round(Math.min(Math.max(progress, 0), 1) * 100) : 0;
  const filled = `${percent}%` as const;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.track, vertical ? styles.upright : styles.level, style]}
    >
      <View style={[{ backgroundColor: color }, vertical ? { height: filled } : { width: filled }]} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  track: { overflow: 'hidden', borderRadius: 3, backgroundColor: colors.border_color },
  level: { flexDirection: 'row', width: 100, height: 20 },
  upright: { justifyContent: 'flex-end', width: 25, height: 60 },
}));
