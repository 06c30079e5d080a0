import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { ProcessedWindow, SpeedForm, TimeRange, Track } from '@/features/data/positionHistory/types';
import { portalReducers } from '../portal/historyReducers';
import { awaitTrack, resetBrush, setterOf } from './setters';

export type MoreControl = 'skipStoppages' | 'skipIdlings' | 'showArrows';

/** The part of a period that a failed fetch still owes. */
interface MissingRest {
  /** Of the first window that hasn't come. */
  start: number;
  /** The time of the last record before it. */
  reached: number;
}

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
  rest?: MissingRest;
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
  /** Asks only for what is missing, and keeps the track that has come. */
  rest?: MissingRest;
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

export const locationHistorySlice = createSlice({
  name: MODULE_IDS.LOCATION_HISTORY_MODULE,
  initialState,
  reducers: {
    ...portalReducers,
    setLocationHistoryTime(state, { payload }: PayloadAction<TimeRange>) {
      state.startTime = payload.startTime;
      state.endTime = payload.endTime;
      resetBrush(state);
    },
    getVehicleLocationHistory(state, { payload: { rest } }: PayloadAction<HistoryRequest>) {
      state.error = undefined;
      if (rest) return;
      awaitTrack(state);
      state.firstChunkReceived = false;
      state.animationEnabled = false;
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
    getVehicleHistoryFailed(state, { payload }: PayloadAction<{ error: unknown; rest?: MissingRest }>) {
      state.error = payload.error;
      state.rest = payload.rest;
    },

    toggleAnimation(state, { payload }: PayloadAction<boolean | undefined>) {
      state.animationEnabled = payload ?? !state.animationEnabled;
    },
    setCurrentSpeed: setterOf('playbackSpeed'),
    setCurrentTimeValue: setterOf('currentValue'),
    resetCurrentTimeValue(state) {
      state.currentValue = state.startTime;
    },
    setCurrentPathIndex(state, { payload: index }: PayloadAction<number>) {
      state.currentIndex = index;
      if (index >= 0) state.currentPosition = state.path[index] ?? state.path.at(-1);
    },
    setHistoryBreakFlag: setterOf('shouldBreak'),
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
