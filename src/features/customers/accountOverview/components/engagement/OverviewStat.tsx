/*
 * Draws a figure over its label, with a placeholder in the figure's place while it is awaited.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { FigurePlaceholder } from '../FigurePlaceholder';

interface Props {
  label?: string;
  /**
   * Null, undefined, 0 and an empty string all print as "0"; a caller that wants "--" passes it,
   * as FleetSizeCard does.
   */
  count?: string | number | null;
  /**
   * Takes precedence over count.
   */
  isAwaited?: boolean;
}

/** One figure of a row of them. */
export function OverviewStat({ label, count, isAwaited }: Props) {
  return (
    <View style={styles.stat}>
      <View style={styles.figure}>
        {isAwaited ? (
          <FigurePlaceholder />
        ) : (
          <Typography testID="overview-stat" size={20}>
            {count || '0'}
          </Typography>
        )}
      </View>
      <Typography size={13} color="muted_text" style={styles.label}>
        {label || '--'}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  stat: { alignItems: 'center', paddingVertical: 6 },
  figure: { minHeight: 28, justifyContent: 'center' },
  label: { textAlign: 'center' },
});
