/*
 * Turns the battery readings into a line chart with a shaded forecast band. useBatteryTemperature
 * supplies the data, getBctGraphData shapes it into lines, axes and band, and this component adds
 * colours, legend and axis titles.
 */
import { StyleSheet } from 'react-native';
import { getBctGraphData } from '@/features/monitoring/health/batteryTemperature/getBctGraphData';
import { useBatteryTemperature } from '@/features/monitoring/health/hooks/useBatteryTemperature';
import { useTranslation } from '@/i18n';
import { Chart } from '@/ui/charts/Chart';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const MARKER = { markerColor: '#242B2E', textColor: '#fff', textSize: 10 };

export function BctGraph() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const battery = useBatteryTemperature();
  const { lineConfig, xAxisValues, yAxisValue, band } = getBctGraphData(battery, t);
  // Labels and colours pair up by position, so a change to one list needs the same change in the
  // other.
  const legend = {
    labels: ['Ideal', 'Low', 'High', 'Forecast'].map((label) => t(label)),
    colors: [colors.moving, colors.link, colors.ortexRed, colors.forcastRange],
  };
  // Without a band neither the dashed line, which marks the band's start, nor the shading is
  // passed.
  return (
    <Chart
      lineData={lineConfig}
      marker={MARKER}
      legend={{ custom: legend, textSize: 14, isCentred: true }}
      xAxis={xAxisValues}
      xAxisText="time"
      yAxis={{ left: { ticks: yAxisValue } }}
      yAxisText={t('BCT.temparature') + (battery.unit && ` (${battery.unit.toUpperCase()})`)}
      limits={band && [{ x: band[0], color: colors.forcastLine, dashes: [10, 10] }]}
      bands={band && [{ x: band, color: hexToRgbA(colors.forcastRange, 0.3) }]}
      extraStyles={styles.chart}
    />
  );
}

const styles = StyleSheet.create({ chart: { paddingHorizontal: 0 } });
