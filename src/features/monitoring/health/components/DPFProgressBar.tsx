/*
 * Draws a coloured bar with its end labels under it and a round marker laid over it. The status
 * picks the colour, while the value and the regeneration mark are both divided by max to find
 * their place along the width.
 */
import { View } from 'react-native';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Typography } from '@/ui/text/Typography';
import type { AppTheme } from '@/ui/theme/appTheme';
import { getHealthLevel } from '@/ui/theme/healthScore';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const BAR_HEIGHT = 20;
const MARKER = 15;

interface DPFProgressBarProps {
  status: number;
  /** Percent of soot, like the marks of the scale. */
  value: number;
  sliderData: { active_regen_start: number; max: number; min: number };
}

/**
 * A status for which getHealthLevel gives null or undefined takes the primary colour.
 */
const getProgressColor = (status: number, colors: AppTheme['colors']) =>
  colors[getHealthLevel(status) ?? 'primary'];

/** The soot load on its scale, with a dot where the filter starts to burn it off. */
export function DPFProgressBar({
  status,
  value,
  sliderData: { active_regen_start, max, min },
}: DPFProgressBarProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // With the marks 100 and 250 this is 0.4, so the dot sits at 40%. The || 0 catches the NaN of 0
  // / 0, and the cap of 1 keeps a threshold above max at the right end.
  const markerPlace = Math.min(active_regen_start / max || 0, 1);
  return (
    <View style={styles.gauge}>
      <ProgressBar progress={value / max} color={getProgressColor(status, colors)} style={styles.bar} />
      <View style={styles.scale}>
        <View>
          <View style={styles.tick} />
          <Typography>{min}</Typography>
        </View>
        <View style={styles.end}>
          <View style={styles.tick} />
          <Typography>{max}</Typography>
        </View>
      </View>
      <View style={[styles.marker, { left: `${markerPlace * 100}%` }]} />
    </View>
  );
}

/**
 * The dot's top is (20 - 15) / 2 = 2.5, which centres it in the bar's height; the left margin of
 * -7.5 puts its middle, not its edge, on the percentage.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  gauge: { marginTop: 10, marginBottom: 10 },
  bar: { width: '100%', height: BAR_HEIGHT, borderRadius: 5 },
  scale: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { alignItems: 'flex-end' },
  tick: { width: 1, height: 8, backgroundColor: colors.text },
  marker: {
    position: 'absolute',
    top: (BAR_HEIGHT - MARKER) / 2,
    width: MARKER,
    height: MARKER,
    marginLeft: -MARKER / 2,
    borderRadius: MARKER / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.inkBlue,
  },
}));
