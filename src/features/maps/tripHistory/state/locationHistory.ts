import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { ProcessedWindow, SpeedForm, TimeRange, Track } from '@/features/data/positionHistory/types';

type MoreControl = 'skipStoppages' | 'skipIdlings' | 'showArrows';

export interface LocationHistoryState extends Track, ProcessedWindow, Partial<TimeRange> {
  /** 1 to 10. */
  playbackSpeed: number;
  /** The time that the replay has reached. */
  currentValue?: number;
  /** Of `currentPosition` in the track. */
  currentIndex?: number;
  animationEnabled?: boolean;
  /** The part of the period that playback runs through, as times and as indexes of the track. */
  brushValues: number[];
  brushIndexes: number[];
  /** Absent before the first fetch, false once all windows have arrived; a failure leaves it true. */
  buffering?: boolean;
  firstChunkReceived?: boolean;
  error?: unknown;
  status?: unknown;
  infoWindowOpen: boolean;
  shouldBreak: boolean;
  modes: unknown[];
  moreControls: Record<MoreControl, boolean>;
  currentPoint?: unknown;
  currentIncident?: unknown;
}

interface HistoryRequest extends TimeRange {
  vehicleId: string;
  storeAs?: SpeedForm;
}

const initialState: LocationHistoryState = {
  playbackSpeed: 10,
  path: [],
  speeds: [],
  pathChunks: [],
  brushValues: [],
  brushIndexes: [],
  infoWindowOpen: true,
  shouldBreak: false,
  modes: [],
  moreControls: { skipStoppages: true, skipIdlings: true, showArrows: true },
};

/** The case that puts its payload into one field. */
const setterOf =
  <Field extends keyof LocationHistoryState>(field: Field) =>
  (state: LocationHistoryState, { payload }: PayloadAction<LocationHistoryState[Field]>) => {
    state[field] = payload;
  };

function awaitTrack(state: LocationHistoryState) {
  state.buffering = true;
  state.path = [];
  state.speeds = [];
  state.pathChunks = [];
  state.currentPosition = undefined;
}

function resetBrush(state: LocationHistoryState) {
  const { startTime, endTime } = state;
  state.brushValues = startTime === undefined || endTime === undefined ? [] : [startTime, endTime];
  state.brushIndexes = [0, Number.POSITIVE_INFINITY];
  state.currentValue = startTime;
}

export const locationHistorySlice = createSlice({
  name: MODULE_IDS.LOCATION_HISTORY_MODULE,
  initialState,
  reducers: {
    setLocationHistoryTime(state, { payload }: PayloadAction<TimeRange>) {
      state.startTime = payload.startTime;
      state.endTime = payload.endTime;
      resetBrush(state);
    },

    initializeVehicleLocationHistory: awaitTrack,
    getVehicleLocationHistory(state, _: PayloadAction<HistoryRequest>) {
      awaitTrack(state);
      state.firstChunkReceived = false;
      state.animationEnabled = false;
      state.error = undefined;
    },
    getVehicleLocationHistoryConcat(state, { payload }: PayloadAction<ProcessedWindow>) {
      const known = state.path.length;
      if (payload.path.length > 0) state.pathChunks.push([known, known + payload.path.length - 1]);
      // Pushed one by one: reading the lists would wrap each of their thousands of items.
      for (const point of payload.path) state.path.push(point);
      for (const sample of payload.speeds) state.speeds.push(sample);
      if (!state.currentPosition) {
        state.currentPosition = payload.currentPosition;
        state.currentIndex = 0;
      }
      state.firstChunkReceived = true;
    },
    getVehicleLocationHistorySuccess(state) {
      state.buffering = false;
    },
    getVehicleHistoryFailed(state, { payload }: PayloadAction<{ error: unknown }>) {
      state.error = payload.error;
    },

    toggleAnimation(state, { payload }: PayloadAction<boolean | undefined>) {
      state.animationEnabled = payload ?? !state.animationEnabled;
    },
    setCurrentSpeed: setterOf('playbackSpeed'),
    setCurrentTimeValue: setterOf('currentValue'),
    resetCurrentTimeValue(state) {
      state.currentValue = state.startTime;
    },
    incrementCurrentTimeValue(state, { payload }: PayloadAction<number>) {
      if (state.currentValue) state.currentValue += payload;
    },
    setCurrentPathIndex(state, { payload: index }: PayloadAction<number>) {
      state.currentIndex = index;
      if (index >= 0) state.currentPosition = state.path[index] ?? state.path.at(-1);
    },

    setHistoryBrushRange(state, { payload }: PayloadAction<{ values: number[]; indexes: number[] }>) {
      state.brushValues = payload.values;
      state.brushIndexes = payload.indexes;
      const [start, end] = payload.values;
      const { currentValue = Number.NaN } = state;
      if (start === undefined || end === undefined) return;
      if (!(start <= currentValue && currentValue <= end)) state.currentValue = start;
    },
    resetHistoryBrushRange: resetBrush,
    setMoreControls(state, { payload }: PayloadAction<{ key: MoreControl; value: boolean }>) {
      state.moreControls[payload.key] = payload.value;
    },
    setHistoryBreakFlag: setterOf('shouldBreak'),
    setMovementStatus: setterOf('status'),
    setHistoryModes: setterOf('modes'),
    toggleInfoWindow: setterOf('infoWindowOpen'),
    setCurrentPoint: setterOf('currentPoint'),
    setCurrentIncident: setterOf('currentIncident'),
  },
});

export const {
  setLocationHistoryTime,
  getVehicleLocationHistory,
  getVehicleLocationHistoryConcat,
  getVehicleLocationHistorySuccess,
  getVehicleHistoryFailed,
  toggleAnimation,
  setCurrentSpeed,
  setCurrentTimeValue,
  resetCurrentTimeValue,
  setCurrentPathIndex,
  setHistoryBreakFlag,
} = locationHistorySlice.actions;
