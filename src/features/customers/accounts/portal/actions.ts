import type { AccountRecord } from '@/core/records/account';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { AccountListQuery } from '@/features/data/accountList/types';

interface FoundAccounts {
  result: { accounts: string[] };
  entities: { accounts?: Record<string, AccountRecord> };
}

export const accountSearch = flatAction('account/ACCOUNT_SEARCH', (body?: AccountListQuery) => ({ body }));
export const accountSearchSuccess = flatAction(
  'account/ACCOUNT_SEARCH_SUCCESS',
  (accounts: FoundAccounts) => ({ accounts }),
);
export const accountSearchFailed = flatAction('account/ACCOUNT_SEARCH_FAILED', (error: unknown) => ({
  error,
}));

export const getEldUrl = flatAction('user/GET_ELD_URL');
export const getEldUrlSuccess = flatAction('user/GET_ELD_URL_SUCCESS', (url?: string) => ({ url }));
export const getEldUrlFailed = failureAction('user/GET_ELD_URL_FAILED');
