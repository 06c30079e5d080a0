import type { AccountRecord } from '@/core/records/account';
import { flatAction } from '@/core/store/flatAction';
import type { AccountListQuery } from '../types';

export const dealersList = flatAction('account/GET_DEALERS_LIST', (body?: AccountListQuery) => ({ body }));

export const setServiceAccountType = flatAction('account/SET_SERVICE_ACCOUNT_TYPE', (body: string) => ({
  body,
}));

export const setMapServiceAccount = flatAction(
  'account/SET_MAP_SERVICE_ACCOUNT',
  (body: readonly AccountRecord[]) => ({ body }),
);

export const setCurrentServiceAccount = flatAction(
  'account/SET_CURRENT_SERVICE_ACCOUNT',
  (body: string | null) => ({ body }),
);
