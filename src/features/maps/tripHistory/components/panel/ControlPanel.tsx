/*
 * Requests a vehicle's track and incidents and lays out the chart, incident strip, time slider and
 * playback buttons that work on them. The requested period is written to the store, and the parts
 * read it back from there rather than from the props. A failed request shows a retry line, whose
 * place depends on whether part of the track has arrived.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { TimeRange } from '@/features/data/positionHistory/types';
import { getAllIncidents } from '@/features/data/vehicle/state/actions/history';
import { useHistoryInterval } from '@/features/maps/tripHistory/hooks/useHistoryInterval';
import {
  getVehicleLocationHistory,
  setHistoryBreakFlag,
  setLocationHistoryTime,
} from '@/features/maps/tripHistory/state/locationHistory';
import { SLIDER_INSET } from '@/ui/controls/Slider';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { IncidentsOverlay } from './IncidentsOverlay';
import { PlaybackControls } from './PlaybackControls';
import { RangeSelector } from './RangeSelector';
import { CHART_HEIGHT, SpeedChart } from './SpeedChart';

/** The period whose track the store holds; nothing before the first. */
function useReplayPeriod(): TimeRange | undefined {
  // Both ends must be set; half a period counts as none.
  const startTime = useStateAtPath('locationHistory.startTime');
  const endTime = useStateAtPath('locationHistory.endTime');
  return startTime && endTime ? { startTime, endTime } : undefined;
}

/**
 * A component of its own, so that a render caused by the hook doesn't redraw the whole panel.
 */
function HistoryInterval() {
  useHistoryInterval();
  return null;
}

/** Invisible: tells those who drive the app from outside that all of the track has arrived. */
function FetchCompletedView() {
  const styles = useStyles();
  return (
    useStateAtPath('locationHistory.buffering') === false && (
      <View testID="fetchCompletedView" style={styles.mark} />
    )
  );
}

/** Fetches a vehicle's period, also each time that it mounts, and plays it. */
export function ControlPanel({ vehicleId, startTime, endTime }: TimeRange & { vehicleId: string }) {
  const styles = useStyles();
  const dispatch = useDispatch();
  const period = useReplayPeriod();
  // A ref, since changing it needs no render. It starts at false with each mount, so the first
  // fetch of a mount never raises the break flag.
  const hasFetched = useRef(false);
  const hasFailed = Boolean(useStateAtPath('locationHistory.error'));
  // With part of a track the replay stays usable, so the failure takes the legend's place; with
  // none it replaces the playback buttons.
  const hasTrack = Boolean(useStateAtPath('locationHistory.path.length'));
  const rest = useStateAtPath('locationHistory.rest');
  const request = { startTime, endTime, vehicleId, storeAs: 'xy-object' } as const;

  // As an effect event it sees the latest props without being a dependency, so only a new vehicle,
  // start or end fetches again.
  const fetchPeriod = useEffectEvent(() => {
    if (hasFetched.current) dispatch(setHistoryBreakFlag(true));
    hasFetched.current = true;
    dispatch(setLocationHistoryTime({ startTime, endTime }));
    dispatch(getVehicleLocationHistory(request));
    dispatch(getAllIncidents({ vid: vehicleId, start: startTime, end: endTime }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are all that the requests are made of
  useEffect(() => fetchPeriod(), [vehicleId, startTime, endTime]);

  // Asks only for what `rest` describes: the period isn't set anew and the incidents aren't
  // requested again.
  const fetchRest = () => dispatch(getVehicleLocationHistory({ ...request, rest }));
  const failure = <FailureLine onTryAgain={fetchRest} style={!hasTrack && styles.failure} />;
  return (
    <View style={styles.panel}>
      <FetchCompletedView />
      <HistoryInterval />
      <View style={styles.chart}>{period && <SpeedChart {...period} />}</View>
      <IncidentsOverlay period={period} notice={hasFailed && hasTrack && failure} style={styles.inset} />
      {period && <RangeSelector {...period} style={styles.slider} />}
      {hasFailed && !hasTrack ? failure : <PlaybackControls />}
    </View>
  );
}

/**
 * Slider and chart share the panel's top and `CHART_HEIGHT`, so the thumb runs over the curve. The
 * 64 of `failure` equals the height of the playback buttons that it replaces.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  panel: { paddingBottom: 8, backgroundColor: colors.white },
  mark: { position: 'absolute', width: 1, height: 1 },
  chart: { height: CHART_HEIGHT, marginHorizontal: SLIDER_INSET },
  failure: { height: 64 },
  inset: { marginHorizontal: SLIDER_INSET },
  slider: { position: 'absolute', top: 0, left: 0, right: 0, height: CHART_HEIGHT },
}));
