import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { endOfDay, startOfDay, subDays } from 'date-fns';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

export interface ReportTypeState {
  time: DateRangeValue;
}

const getLastSevenDays = (): DateRangeValue => ({
  startTime: startOfDay(subDays(new Date(), 7)).getTime(),
  endTime: endOfDay(new Date()).getTime(),
  timeString: 'Last 7 days',
});

const slice = createSlice({
  name: 'reportType',
  initialState: (): ReportTypeState => ({ time: getLastSevenDays() }),
  reducers: {
    setTime(state, { payload }: PayloadAction<DateRangeValue>) {
      state.time = payload;
    },
  },
});

export const reportTypeReducer = slice.reducer;
export const { setTime } = slice.actions;
