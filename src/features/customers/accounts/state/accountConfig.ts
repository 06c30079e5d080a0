import { createAction } from '@reduxjs/toolkit';
import type { AccountConfig } from '@/core/records/account';

/** No reducer answers these: the account's configuration goes into the configuration record. */
export const fetchAccountConfig = createAction('accountConfig/fetchAccountConfig');
export const fetchAccountConfigSuccess = createAction<AccountConfig>(
  'accountConfig/fetchAccountConfigSuccess',
);
export const fetchAccountConfigFailure = createAction<unknown>('accountConfig/fetchAccountConfigFailure');
