/*
 * Reads the trip's id and status from the vehicle record and its summary from the store, and lets
 * getTripValues turn them into display values. The effect merely asks for the summary; the answer
 * arrives through the selector. A trip that is not running is shown from what the store already
 * holds.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getTripSummary } from '@/features/data/tripSummary/state/tripSummary';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { getTripValues, ON_GOING } from '../tripValues';

/** The trip of the vehicle in focus. A running one is fetched at every return to the vehicle's tabs. */
export function useTripValues() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const tripId = useCurrentVehicleField('manual_trip_status.id');
  // An empty or missing status becomes null, which getTripValues takes for no status.
  const tripStatus = useCurrentVehicleField('manual_trip_status.status') || null;
  const summary = useSelector(({ tripSummary }: AppState) =>
    tripId ? tripSummary?.hashedTripSummary?.[tripId] : undefined,
  );
  useEffect(() => {
    if (tripId && tripStatus === ON_GOING && isFocused) dispatch(getTripSummary({ tripId }));
  }, [dispatch, tripId, tripStatus, isFocused]);
  return getTripValues(tripStatus, summary);
}
