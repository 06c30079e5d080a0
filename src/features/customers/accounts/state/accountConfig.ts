import { createAction } from '@reduxjs/toolkit';
import type { AccountConfig } from '@/core/records/account';

/** The account's configuration goes into the configuration record; the store knows only whether that has failed. */
export const fetchAccountConfig = createAction('accountConfig/fetchAccountConfig');
export const fetchAccountConfigSuccess = createAction<AccountConfig>(
  'accountConfig/fetchAccountConfigSuccess',
);
export const fetchAccountConfigFailure = createAction<unknown>('accountConfig/fetchAccountConfigFailure');
