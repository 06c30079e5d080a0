import { max } from 'd3-array';
import Svg, { Path } from 'react-native-svg';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { SpeedSample, TimeRange } from '@/features/data/positionHistory/types';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const CHART_HEIGHT = 50;
/** Of the drawing, which is stretched to the panel's width. */
const COLUMNS = 400;
const HEADROOM = 4;

/** The line and the area under it. A month has many samples in each column, of which only the extremes can be seen. */
function toOutlines(samples: readonly SpeedSample[], { startTime, endTime }: TimeRange) {
  const scale = (CHART_HEIGHT - HEADROOM) / (max(samples, ({ y }) => y) || 1);
  const columns = new Map<number, [enters: number, least: number, most: number, leaves: number]>();
  for (const { x, y } of samples) {
    const column = Math.round((COLUMNS * (x - startTime)) / (endTime - startTime || 1));
    const height = Math.round(CHART_HEIGHT - y * scale);
    const [enters = height, least = height, most = height] = columns.get(column) ?? [];
    columns.set(column, [enters, Math.min(least, height), Math.max(most, height), height]);
  }
  if (columns.size === 0) return undefined;
  const corners = Array.from(columns, ([column, heights]) => `${column} ${heights.join('V')}`).join('L');
  const [first] = columns.keys();
  return { line: `M${corners}`, area: `M${corners}V${CHART_HEIGHT}H${first}Z` };
}

/** The speed over the period, without axes: the ground that the time slider runs on. */
export function SpeedChart({ startTime, endTime }: TimeRange) {
  const { colors } = useAppTheme();
  const samples = useStateAtPath('locationHistory.speeds')?.filter((sample) => typeof sample === 'object');
  const outlines = toOutlines(samples ?? [], { startTime, endTime });
  return (
    <Svg
      testID="speedChart"
      width="100%"
      height={CHART_HEIGHT}
      viewBox={`0 0 ${COLUMNS} ${CHART_HEIGHT}`}
      preserveAspectRatio="none"
    >
      {outlines && <Path d={outlines.area} fill={hexToRgbA(colors.good, 0.2)} />}
      {outlines && <Path d={outlines.line} fill="none" stroke={colors.good} strokeWidth={1} />}
    </Svg>
  );
}
