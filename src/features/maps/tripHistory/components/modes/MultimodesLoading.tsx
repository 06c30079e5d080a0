import { differenceInDays } from 'date-fns';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { Typography } from '@/ui/text/Typography';

/** A longer period would keep the map dark for too long. */
const MOST_DAYS = 3;

/** Darkens the map while the modes' track can't be drawn yet. It lies over the ways out too, so it takes no touch. */
export function MultimodesLoading({ time }: { time: TimeRange }) {
  const { mapHistoryVisible, multimodesVisible } = useMapHistoryState();
  const isBuffering = useStateAtPath('locationHistory.buffering');
  const error = useStateAtPath('locationHistory.error');
  const isAwaited = mapHistoryVisible && multimodesVisible && isBuffering && !error;
  if (!isAwaited || differenceInDays(time.endTime, time.startTime) > MOST_DAYS) return null;

  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <ActivityIndicator size="large" color="white" />
      <Typography size={18} color="white">
        Loading drevant modes...
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    zIndex: 50,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    pointerEvents: 'none',
  },
});
