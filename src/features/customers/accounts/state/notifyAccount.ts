import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AccountRecord } from '@/core/records/account';

/** The account whose notification preferences are being edited, which need not be the one that the app works in. */
export interface NotifyAccountState {
  currentAccount: AccountRecord | null;
  /** Empty while none is chosen. */
  currentAccountId: string;
}

const initialState: NotifyAccountState = { currentAccount: null, currentAccountId: '' };

export const notifyAccount = createSlice({
  name: 'notifyAccount',
  initialState,
  reducers: {
    setCurrentAccount: (state, { payload }: PayloadAction<AccountRecord | null>) => ({
      ...state,
      currentAccount: payload,
    }),
    setCurrentAccountId: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      currentAccountId: payload,
    }),
  },
});
