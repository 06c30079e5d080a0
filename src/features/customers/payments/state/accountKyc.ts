/*
 * Tracks the sending of an account's KYC details and, apart from that, whether the billing
 * customer exists. A request starts with publishKyc and ends in success or failure, while
 * kycCompleted is set by an action of its own. Reset and the end of the session both return to the
 * initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AccountRecord } from '@/core/records/account';
import { failed, IDLE, type RequestState, STARTED, succeeded } from '@/core/store/requestState';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { KycRequest } from '../types';

interface AccountKycState extends RequestState<AccountRecord> {
  /** The account is known to have its billing customer. */
  kycCompleted: boolean;
}

declare module '@/core/store/appState' {
  interface AppState {
    accountKyc?: AccountKycState;
  }
}

const initialState: AccountKycState = { ...IDLE, kycCompleted: false };

const slice = createSlice({
  name: 'accountKyc',
  initialState,
  reducers: {
    publishKyc: (_state, _action: PayloadAction<KycRequest>) => ({ ...STARTED, kycCompleted: false }),
    // Spreading the old state first keeps kycCompleted as it was: a saved account does not yet
    // mean that its customer is there.
    publishKycSuccess: (state, { payload }: PayloadAction<AccountRecord>) => ({
      ...state,
      ...succeeded(payload),
    }),
    publishKycFailed: (state, { payload }: PayloadAction<unknown>) => ({ ...state, ...failed(payload) }),
    setKycCompletedStatus(state, { payload }: PayloadAction<boolean>) {
      state.kycCompleted = payload;
    },
    resetKyc: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const accountKycReducer = slice.reducer;
export const { publishKyc, publishKycSuccess, publishKycFailed, setKycCompletedStatus, resetKyc } =
  slice.actions;
