/*
 * Turns the modes into a donut chart with one slice for each colour role. Shares, colours and
 * labels are matched by position alone, so all three must keep one order.
 */
import { StyleSheet, View } from 'react-native';
import { getModeShares, MODE_COLOR_ROLES, type ModeList } from '@/features/maps/tripHistory/modeBreakdown';
import { DonutChart } from '@/ui/charts/DonutChart';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function PieChartComponent({ modes, labels }: { modes: ModeList; labels: readonly string[] }) {
  const { colors } = useAppTheme();
  const shares = getModeShares(modes);
  const slices = MODE_COLOR_ROLES.map((role, position) => {
    // A missing share becomes 0, which keeps later slices in place. 0.256 reads "26 %".
    const value = shares[position] ?? 0;
    const label = `${Math.round(value * 100)} %`;
    return { value, label, color: colors[role], marker: `${labels[position]}: ${label}` };
  });
  return (
    <View testID="multimodes-pie-chart" style={styles.chart}>
      <DonutChart slices={slices} height={200} />
    </View>
  );
}

const styles = StyleSheet.create({ chart: { marginVertical: 20 } });
