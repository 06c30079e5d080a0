import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import { getShowableString } from '@/core/format/text';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import { showDuration } from '@/features/fleet/reports/totals';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ReportCard } from '../ReportCard';

const HEIGHT = 90;

function SvgStartEndDots() {
  const { colors } = useAppTheme();
  return (
    <Svg width={28} height={HEIGHT}>
      <Line
        x1="50%"
        x2="50%"
        y1={26}
        y2="90%"
        stroke={colors.disabled}
        strokeWidth={6}
        strokeDasharray="5 3"
      />
      <Circle cx="50%" cy={15} r={12} fill={colors.primary} />
      <Circle cx="50%" cy="85%" r={12} fill={colors.error} />
    </Svg>
  );
}

const HubLine = ({ name, time }: { name?: string; time?: number }) => (
  <View style={styles.hub}>
    <Typography semiBold size={16} numberOfLines={2} style={styles.name}>
      {getShowableString(name)}
    </Typography>
    {time ? (
      <ConfigText.Date size={13} color="muted_text">
        {time}
      </ConfigText.Date>
    ) : null}
  </View>
);

/** Where and when a trip began and ended, and how long it took. */
export const StartEndHubs = ({ data }: { data: HubReportRow }) => (
  <ReportCard>
    <View style={styles.columns}>
      <SvgStartEndDots />
      <View style={styles.lines}>
        <HubLine name={data.start_hub} time={data.start_time} />
        <Typography color="muted_text">{showDuration(data.total_time)}</Typography>
        <HubLine name={data.end_hub} time={data.end_time} />
      </View>
    </View>
  </ReportCard>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, minHeight: HEIGHT, justifyContent: 'space-between' },
  hub: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  name: { flex: 1 },
});
