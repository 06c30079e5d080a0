import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { endOfDay, startOfDay, subDays } from 'date-fns';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

export interface ReportTypeState {
  time: DateRangeValue;
}

const getLastSevenDays = (): DateRangeValue => ({
  startTime: startOfDay(subDays(new Date(), 7)).getTime(),
  endTime: endOfDay(new Date()).getTime(),
  timeString: 'Last 7 days',
});

const getInitialState = (): ReportTypeState => ({ time: getLastSevenDays() });

const slice = createSlice({
  name: 'reportType',
  initialState: getInitialState,
  reducers: {
    setTime(state, { payload }: PayloadAction<DateRangeValue>) {
      state.time = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, getInitialState),
});

export const reportTypeReducer = slice.reducer;
export const { setTime } = slice.actions;
