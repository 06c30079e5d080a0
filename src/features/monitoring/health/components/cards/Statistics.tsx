import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { getHealthColor } from '@/ui/theme/healthColor';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { HealthIcon } from '../HealthIcon';

interface StatisticsProps {
  /** The finding's sentence, which is also its translation key. */
  title?: string | null;
  value?: string;
  health?: number | null;
  /** Shows only under a value. */
  trendString?: string;
  loading?: boolean;
}

export function Statistics({ title, value, health, trendString, loading = false }: StatisticsProps) {
  const theme = useAppTheme();
  if (loading) return <ActivityIndicator size={25} color={theme.colors.primary} style={styles.waiting} />;
  return (
    <View>
      <Typography translate size={15}>
        {title}
      </Typography>
      <View style={styles.reading}>
        {value ? (
          <Typography semiBold size={25} style={{ color: getHealthColor(theme, health) }}>
            {value}
          </Typography>
        ) : null}
        <HealthIcon health_status={health} size={25} />
      </View>
      {value && trendString ? <Typography color="text_muted">{trendString}</Typography> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the lines that it stands for, so that the cards below stay where they are.
  waiting: { height: 72 },
  reading: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 35 },
});
