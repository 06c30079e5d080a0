import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { getStoreValue } from '@/core/store/accessors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getPositionIndexFromTime } from '@/features/data/positionHistory/positionLookup';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { setCurrentPathIndex, setCurrentTimeValue } from '@/features/maps/tripHistory/state/locationHistory';
import { useTranslation } from '@/i18n';
import { Slider } from '@/ui/controls/Slider';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CHART_HEIGHT } from './SpeedChart';

const MINUTE = 60_000;

function Thumb() {
  const styles = useStyles();
  return (
    <View style={styles.thumb}>
      <View style={styles.grip} />
    </View>
  );
}

/** The slider of the replay's time, in minutes from the start. It also keeps the marker at that time. */
export function RangeSelector({ startTime, endTime, style }: TimeRange & { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const time = useStateAtPath('locationHistory.currentValue') ?? startTime;
  // While a finger holds the thumb, the clock moves neither it nor the marker.
  const [heldAt, setHeldAt] = useState<number>();
  const isHeld = heldAt !== undefined;
  const windows = useStateAtPath('locationHistory.pathChunks');

  // Also after each further window of the track: the slider may stand beyond the part that had loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the track is read in the next frame
  useEffect(() => {
    if (isHeld) return;
    // In the next frame: redrawing slider and map in one makes the replay stutter.
    const frame = requestAnimationFrame(() => {
      const track = getStoreValue(null, 'locationHistory');
      if (track) dispatch(setCurrentPathIndex(getPositionIndexFromTime(track, time)));
    });
    return () => cancelAnimationFrame(frame);
  }, [dispatch, time, isHeld, windows]);

  const release = (minutes: number) => {
    dispatch(setCurrentTimeValue(startTime + Math.round(minutes * MINUTE)));
    setHeldAt(undefined);
  };
  return (
    <Slider
      accessibilityLabel={t('Replay time')}
      value={heldAt ?? (time - startTime) / MINUTE}
      max={(endTime - startTime) / MINUTE}
      step={1}
      color="rgba(33,133,208,0.6)"
      restColor="rgba(0,0,0,0.05)"
      trackBreadth={CHART_HEIGHT}
      thumb={<Thumb />}
      style={style}
      onMove={setHeldAt}
      onRelease={release}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  thumb: {
    width: 12,
    height: CHART_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: '#7f7f7f',
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.3)',
  },
  grip: { width: 3, height: 20, borderRadius: 1.5, backgroundColor: colors.backdrop },
}));
