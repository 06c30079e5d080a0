import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { endOfDay, startOfDay, subDays } from 'date-fns';

/** A period as the date-range picker gives it: two moments in epoch milliseconds and its label. */
export interface ReportPeriod {
  startTime: number;
  endTime: number;
  timeString: string;
}

export interface ReportTypeState {
  time: ReportPeriod;
}

const getLastSevenDays = (): ReportPeriod => ({
  startTime: startOfDay(subDays(new Date(), 7)).getTime(),
  endTime: endOfDay(new Date()).getTime(),
  timeString: 'Last 7 days',
});

const slice = createSlice({
  name: 'reportType',
  initialState: (): ReportTypeState => ({ time: getLastSevenDays() }),
  reducers: {
    setTime(state, { payload }: PayloadAction<ReportPeriod>) {
      state.time = payload;
    },
  },
});

export const reportTypeReducer = slice.reducer;
export const { setTime } = slice.actions;
