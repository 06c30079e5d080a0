/*
 * Shows the selected vehicles in columns and keeps their five results up to date. The vehicles,
 * the period and the gear counts come from the store, and a change in any of them dispatches all
 * the fetches again. The gear counts are joined into one string because the selector's result is
 * compared by identity, and a new array would differ on every store change. Only the open sections
 * are local state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useOrientationLock } from '@/core/navigation/useOrientationLock';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setMapHistoryVisible } from '@/features/data/mapState/state/map';
import { setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';
import { useToday } from '@/ui/dates/useToday';
import { BackWarningModel } from '../components/comparison/BackWarningModel';
import { ScrollViewOrView } from '../components/comparison/ScrollViewOrView';
import { VCVehicleCard } from '../components/comparison/VCVehicleCard';
import { DateFilterBar } from '../components/DateFilterBar';
import { SectionListView } from '../components/sections/SectionListView';
import { COLUMN_GAP } from '../components/sections/SectionView';
import { getGearCount } from '../getGearCount';
import { useSelectedVehicles } from '../hooks/useSelectedVehiclesLength';
import {
  fetchVCDrivingBehavior,
  fetchVCRoute,
  fetchVCSummary,
  fetchVCVehicleHealth,
  fetchVCVehicleUsage,
  getLastSevenDays,
  setTimings,
} from '../state/vehicleComparision';

/**
 * None of these takes an argument, so `refresh` can dispatch them in a plain loop.
 */
const REFRESH = [
  fetchVCSummary,
  fetchVCVehicleUsage,
  fetchVCDrivingBehavior,
  fetchVCVehicleHealth,
  fetchVCRoute,
];

/** So many columns fit an upright phone. */
const UPRIGHT_COLUMNS = 2;

/** The chosen vehicles side by side. */
export function VCComparisionScreen() {
  const dispatch = useDispatch();
  const mixpanel = useMixpanel();
  const vehicles = useSelectedVehicles();
  const startTime = useStateAtPath('vehicleComparision.timings.startTime');
  const endTime = useStateAtPath('vehicleComparision.timings.endTime');
  // An empty or absent `timeString` counts as no choice of period.
  const isPicked = Boolean(useStateAtPath('vehicleComparision.timings.timeString'));
  const today = useToday();
  // The summary's gears are told by them, and the specifications may come after it.
  const gearCounts = useSelector((state: AppState) => vehicles.map((id) => getGearCount(state, id)).join());
  const { width, height } = useWindowDimensions();
  const isOnItsSide = width > height;
  // Kept here, since turning the phone mounts the sections anew.
  const [expanded, setExpanded] = useState(['Summary']);
  // Works from the latest state and builds a new array, so quick taps in a row don't overwrite one
  // another.
  const toggle = (title: string) =>
    setExpanded((open) =>
      open.includes(title) ? open.filter((other) => other !== title) : [...open, title],
    );

  // Three vehicles or more turn the phone on its side; with two or fewer no orientation is asked
  // for.
  useOrientationLock(vehicles.length > UPRIGHT_COLUMNS ? 'landscape' : undefined);

  // A layout effect runs before the ordinary effects of the same commit, so the default week is
  // dispatched ahead of the first `refresh`. A period that was picked is left alone.
  useLayoutEffect(() => {
    if (!isPicked) dispatch(setTimings(getLastSevenDays(today)));
  }, [dispatch, isPicked, today]);

  // Serves both the effect below and the sections' retry. It returns nothing, as an effect would
  // take a returned value for its cleanup.
  const refresh = useCallback(() => {
    for (const fetchSection of REFRESH) dispatch(fetchSection());
  }, [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the workers read the vehicles and the period from the store
  useEffect(refresh, [refresh, vehicles, startTime, endTime, gearCounts]);

  // The client may be absent at first; the effect runs again once it is there.
  useEffect(() => {
    mixpanel?.track('AppV2: Vehicle Comparison');
  }, [mixpanel]);

  // Runs on each focus and not only on mounting, so coming back resets the map state again. The
  // callback has to be memoised, or the effect would run after every render.
  useFocusEffect(
    useCallback(() => {
      dispatch(setMapHistoryVisible(false));
      dispatch(setCurrentVehicle());
    }, [dispatch]),
  );

  // Exactly one of the two nested containers scrolls at a time, chosen by the phone's orientation.
  return (
    <>
      {/* On its side a phone has no height to spare for cards that stay in place. */}
      <ScrollViewOrView scrollEnabled={isOnItsSide} style={styles.fill}>
        <DateFilterBar />
        <View style={styles.cards}>
          {vehicles.map((id) => (
            <VCVehicleCard key={id} item={id} />
          ))}
        </View>
        <ScrollViewOrView scrollEnabled={!isOnItsSide} contentContainerStyle={styles.roomBelow}>
          <SectionListView expanded={expanded} onToggle={toggle} onTryAgain={refresh} />
        </ScrollViewOrView>
      </ScrollViewOrView>
      <BackWarningModel />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { flexDirection: 'row', gap: COLUMN_GAP, paddingVertical: 6 },
  roomBelow: { paddingBottom: 200 },
});
