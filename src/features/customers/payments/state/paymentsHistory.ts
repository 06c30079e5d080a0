/*
 * Keeps one customer's payments together with the state of their request. A new request replaces
 * everything, and its answer is added to what the request left.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { failed, IDLE, type RequestState, STARTED, succeeded } from '@/core/store/requestState';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { PaymentRow } from '../types';

interface PaymentsHistoryState extends RequestState<PaymentRow[]> {
  /** Whose payments these are. */
  zohoCustomerId?: string;
}

declare module '@/core/store/appState' {
  interface AppState {
    paymentsHistory?: PaymentsHistoryState;
  }
}

const slice = createSlice({
  name: 'paymentHistory',
  initialState: (): PaymentsHistoryState => IDLE,
  reducers: {
    // The old state is not spread here, so one customer's rows cannot remain under another's id.
    getPaymentHistory: (_state, { payload }: PayloadAction<{ zohoCustomerId: string }>) => ({
      ...STARTED,
      ...payload,
    }),
    // Spreads the state first, so that zohoCustomerId still tells whose rows have arrived.
    getPaymentHistorySuccess: (state, { payload }: PayloadAction<PaymentRow[]>) => ({
      ...state,
      ...succeeded(payload),
    }),
    getPaymentHistoryFailed: (state, { payload }: PayloadAction<unknown>) => ({
      ...state,
      ...failed(payload),
    }),
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => IDLE),
});

export const paymentsHistoryReducer = slice.reducer;
export const { getPaymentHistory, getPaymentHistorySuccess, getPaymentHistoryFailed } = slice.actions;
