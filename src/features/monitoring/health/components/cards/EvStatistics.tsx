/*
 * Stacks a title, a translated subtitle and a value with its health icon in one block. The blocks
 * share a row equally through flex 1. Health colours the value and picks the icon.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { getHealthColor } from '@/ui/theme/healthColor';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { HealthIcon } from '../HealthIcon';

interface EvStatisticsProps {
  title?: string;
  /** A translation key. */
  sectitle: string;
  value: string;
  health?: number;
}

/**
 * Without a health the value still shows, in the colour getHealthColor picks for undefined, while
 * HealthIcon draws nothing.
 */
export function EvStatistics({ title, sectitle, value, health }: EvStatisticsProps) {
  const theme = useAppTheme();
  return (
    <View style={styles.block}>
      <Typography startCase color="colorBlack" style={styles.title}>
        {title}
      </Typography>
      <Typography translate size={12} color="darkGrey">
        {sectitle}
      </Typography>
      <View style={styles.reading}>
        <Typography semiBold size={18} style={{ color: getHealthColor(theme, health) }}>
          {value}
        </Typography>
        <HealthIcon health_status={health} size={18} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1 },
  // Keeps the ranges of two blocks level when one title takes more lines.
  title: { flexGrow: 1, marginBottom: 4 },
  reading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
