/*
 * Reducers that the location history slice spreads into its own, for loading, replay time, brush
 * and display switches. They assign to the state directly, which works because `createSlice`
 * passes an Immer draft.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { LocationHistoryState, MoreControl } from '../state/locationHistory';
import { awaitTrack, resetBrush, setterOf } from '../state/setters';

/** Joined in the slice of `locationHistory.ts`. */
export const portalReducers = {
  initializeVehicleLocationHistory: awaitTrack,
  incrementCurrentTimeValue(state: LocationHistoryState, { payload }: PayloadAction<number>) {
    // Without a time yet, adding would give NaN.
    if (state.currentValue) state.currentValue += payload;
  },
  setHistoryBrushRange(
    state: LocationHistoryState,
    { payload }: PayloadAction<{ values: number[]; indexes: number[] }>,
  ) {
    state.brushValues = payload.values;
    state.brushIndexes = payload.indexes;
    const [start, end] = payload.values;
    // NaN fails both comparisons below, so a replay without a time also jumps to the start.
    const { currentValue = Number.NaN } = state;
    if (start === undefined || end === undefined) return;
    // With a brush from 100 to 200, a time of 150 stays and 250 goes back to 100.
    if (!(start <= currentValue && currentValue <= end)) state.currentValue = start;
  },
  resetHistoryBrushRange: resetBrush,
  setMoreControls(
    state: LocationHistoryState,
    { payload }: PayloadAction<{ key: MoreControl; value: boolean }>,
  ) {
    state.moreControls[payload.key] = payload.value;
  },
  setMovementStatus: setterOf('status'),
  setHistoryModes: setterOf('modes'),
  toggleInfoWindow: setterOf('infoWindowOpen'),
  setCurrentPoint: setterOf('currentPoint'),
  setCurrentIncident: setterOf('currentIncident'),
};
