/*
 * Holds the period that a report covers, starting with the last seven days. A period that someone
 * sets is marked as picked and withstands the daily update, while an unpicked one is rebuilt from
 * the time that the update brings. The end of a session restores the default without the mark,
 * reading the clock anew.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { endOfDay, startOfDay, subDays } from 'date-fns';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

export interface ReportTypeState {
  time: DateRangeValue;
  /** Chosen by the person. The period of a report that nobody has chosen moves on with the days. */
  isPicked?: boolean;
}

/**
 * On the 10th this runs from the start of the 3rd to the last millisecond of the 10th, in local
 * time.
 */
const getLastSevenDays = (now: number): DateRangeValue => ({
  startTime: startOfDay(subDays(now, 7)).getTime(),
  endTime: endOfDay(now).getTime(),
  timeString: 'Last 7 days',
});

const getInitialState = (): ReportTypeState => ({ time: getLastSevenDays(Date.now()) });

const slice = createSlice({
  name: 'reportType',
  initialState: getInitialState,
  reducers: {
    setTime: (_, { payload: time }: PayloadAction<DateRangeValue>) => ({ time, isPicked: true }),
    setToday(state, { payload: today }: PayloadAction<number>) {
      const time = getLastSevenDays(today);
      // All moments of one day give the same `endTime`, so repeated updates within a day leave the
      // state's reference alone and cause no rerender.
      if (!state.isPicked && state.time.endTime !== time.endTime) state.time = time;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, getInitialState),
});

export const reportTypeReducer = slice.reducer;
export const { setTime, setToday } = slice.actions;
