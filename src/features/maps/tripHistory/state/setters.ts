/*
 * Building blocks shared by the slice and the portal's reducers; they change the Immer draft in
 * place.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { LocationHistoryState } from './locationHistory';

/** The case that puts its payload into one field. */
export const setterOf =
  <Field extends keyof LocationHistoryState>(field: Field) =>
  (state: LocationHistoryState, { payload }: PayloadAction<LocationHistoryState[Field]>) => {
    state[field] = payload;
  };

export function awaitTrack(state: LocationHistoryState) {
  state.buffering = true;
  state.path = [];
  state.speeds = [];
  state.pathChunks = [];
  state.currentPosition = undefined;
}

/**
 * Reads the period from the state, so new times must be set first.
 */
export function resetBrush(state: LocationHistoryState) {
  const { startTime, endTime } = state;
  state.brushValues = startTime === undefined || endTime === undefined ? [] : [startTime, endTime];
  // An endless last index covers a track of any length, even one still loading.
  state.brushIndexes = [0, Number.POSITIVE_INFINITY];
  state.currentValue = startTime;
}
