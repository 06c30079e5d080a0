/*
 * Draws a thin strip for the replay's period with a coloured bar for each stretch that
 * `getIncidentBars` returns. The strip's own background stands for driving, so only stoppages and
 * idling need bars. Below it comes the legend, or the notice if the caller gives one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Rect } from 'react-native-svg';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { getIncidentBars } from '@/features/maps/tripHistory/incidentBars';
import { Typography } from '@/ui/text/Typography';

/**
 * Shared by bars and legend. The keys must match the `kind` of the bars, and they are also the
 * words that the legend translates and shows.
 */
const COLORS = { speed: '#44BBA4', stoppage: '#F27063', idling: '#FFC107' };
/** Colour of the strip before the stoppages have loaded, and if they fail to. */
const UNKNOWN = '#bdbdbd';
const HEIGHT = 10;

interface Props {
  period?: TimeRange;
  /** Takes the legend's place: the lowered sheet has no room for more. */
  notice?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The strip that shows when the vehicle stood or idled, with its legend. */
export function IncidentsOverlay({ period, notice, style }: Props) {
  const { list, loaded } = useStateAtPath('vehicle.incidents') ?? {};
  // Positions are percentages of the strip: `left` 25 and `width` 10 cover it from 25% to 35% on a
  // screen of any width.
  const bars = list && period ? getIncidentBars(list, period) : [];
  return (
    <View style={style}>
      <View testID="incident-strip" style={[styles.strip, !loaded && { backgroundColor: UNKNOWN }]}>
        <Svg width="100%" height={HEIGHT}>
          {bars.map(({ id, kind, left, width }) => (
            <Rect key={id} x={`${left}%`} width={`${width}%`} height={HEIGHT} fill={COLORS[kind]} />
          ))}
        </Svg>
      </View>
      {notice ? <View style={styles.notice}>{notice}</View> : <Legend />}
    </View>
  );
}

const Legend = () => (
  <View style={styles.legend}>
    {Object.entries(COLORS).map(([name, backgroundColor]) => (
      <Typography
        key={name}
        translatable
        startCase
        semiBold
        size={11}
        color="background"
        style={[styles.label, { backgroundColor }]}
      >
        {name}
      </Typography>
    ))}
  </View>
);

/**
 * The hidden overflow cuts the bars off at the strip's rounded lower corners.
 */
const styles = StyleSheet.create({
  strip: {
    overflow: 'hidden',
    borderBottomLeftRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: COLORS.speed,
  },
  notice: { height: 32, justifyContent: 'center' },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: 8 },
  label: { overflow: 'hidden', paddingHorizontal: 8, paddingVertical: 1, borderRadius: 8 },
});
