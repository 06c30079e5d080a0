/*
 * Keeps the billing customers fetched last, along with the state of their request. Each action
 * replaces the whole state, so nothing from an earlier query is left.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { failed, IDLE, type RequestState, STARTED, succeeded } from '@/core/store/requestState';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { CustomerQuery, ZohoCustomer } from '../types';

type CustomersById = Record<string, ZohoCustomer>;

declare module '@/core/store/appState' {
  interface AppState {
    zohoCustomers?: RequestState<CustomersById>;
  }
}

const slice = createSlice({
  name: 'zohoCustomers',
  // A function with a declared return type gives the slice the full state type, not just that of
  // IDLE.
  initialState: (): RequestState<CustomersById> => IDLE,
  reducers: {
    getAccountZohoDetails: (_state, _action: PayloadAction<CustomerQuery>) => STARTED,
    // Customers are not merged with those of an earlier answer.
    getAccountZohoDetailsSuccess: (_state, { payload }: PayloadAction<CustomersById>) => succeeded(payload),
    getAccountZohoDetailsFailed: (_state, { payload }: PayloadAction<unknown>) => failed(payload),
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => IDLE),
});

export const zohoCustomersReducer = slice.reducer;
export const { getAccountZohoDetails, getAccountZohoDetailsSuccess, getAccountZohoDetailsFailed } =
  slice.actions;
