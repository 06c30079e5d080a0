/*
 * Follows one invoice request through the store, from its start to a result or an error. Each case
 * builds a new state from `initialState`, so `loading`, `loaded` and `error` can't linger from an
 * earlier request.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { RaiseInvoicePayload, RenewalEstimate } from '../types';

interface RaiseInvoiceState {
  /** Outlives `resetRaiseInvoice`: the screens that confirm and acknowledge the payment read it. */
  result: RenewalEstimate | null;
  loaded: boolean;
  loading: boolean;
  error: unknown;
}

declare module '@/core/store/appState' {
  interface AppState {
    raiseInvoice?: RaiseInvoiceState;
  }
}

const initialState: RaiseInvoiceState = { result: null, loaded: false, loading: false, error: null };

const slice = createSlice({
  name: 'raiseInvoice',
  initialState,
  reducers: {
    // The payload isn't stored; the action just marks the start. An earlier result is dropped at
    // once, so it can't pass for the new one.
    raiseInvoice: (_state, _action: PayloadAction<RaiseInvoicePayload>) => ({
      ...initialState,
      loading: true,
    }),
    raiseInvoiceSuccess: (_state, { payload }: PayloadAction<RenewalEstimate>) => ({
      ...initialState,
      loaded: true,
      result: payload,
    }),
    raiseInvoiceFailed: (_state, { payload }: PayloadAction<unknown>) => ({
      ...initialState,
      error: payload,
    }),
    resetRaiseInvoice: ({ result }) => ({ ...initialState, result }),
  },
  // Unlike `resetRaiseInvoice`, the end of a session clears the result as well.
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const raiseInvoiceReducer = slice.reducer;
export const { raiseInvoice, raiseInvoiceSuccess, raiseInvoiceFailed, resetRaiseInvoice } = slice.actions;
