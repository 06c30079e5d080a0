/*
 * Shows a fixed, translated message centred in an area 200 units high, for visuals that have
 * nothing to plot.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

/** Stands where a chart would. */
export function NoData() {
  return (
    <View style={styles.area}>
      <Typography translatable capitalize color="muted_text">
        no data available
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({ area: { height: 200, alignItems: 'center', justifyContent: 'center' } });
