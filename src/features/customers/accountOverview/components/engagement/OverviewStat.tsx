import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

/** One figure of a row of them. */
export function OverviewStat({ label, count }: { label?: string; count?: string | number | null }) {
  return (
    <View style={styles.stat}>
      <Typography testID="overview-stat" size={20}>
        {count || '0'}
      </Typography>
      <Typography size={13} color="muted_text" style={styles.label}>
        {label || '--'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  stat: { alignItems: 'center', paddingVertical: 6 },
  label: { textAlign: 'center' },
});
