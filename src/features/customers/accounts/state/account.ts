import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { fetchAccountConfig, fetchAccountConfigFailure } from './accountConfig';

export interface AccountState {
  /** The last request for the account's configuration, which lies in the configuration record, has failed. */
  hasConfigFailed?: boolean;
  /** The configured account's id as the module was loaded, or the record that the device had stored. */
  currentAccount?: AccountRecord | string | null;
  hashedAccounts: Record<string, AccountRecord>;
  /** The link that signs the user in to the account's electronic logging devices. */
  eld?: { loading: boolean; url?: string; error?: unknown };
}

export const setCurrentAccount = flatAction(
  'account/SET_CURRENT_ACCOUNT',
  (account: AccountState['currentAccount']) => ({ account }),
);
export const getCurrentFromLocalStorage = flatAction('account/GET_ACCOUNT_FROM_LOCALSTORAGE');
export const getEldUrl = flatAction('user/GET_ELD_URL');
export const getEldUrlSuccess = flatAction('user/GET_ELD_URL_SUCCESS', (url?: string) => ({ url }));
export const getEldUrlFailed = failureAction('user/GET_ELD_URL_FAILED');

const on = casesOf<AccountState>();

export const accountReducer = caseReducer<AccountState>({ hashedAccounts: {} }, [
  on(setCurrentAccount, (_state, { account }) => ({ currentAccount: account })),
  on(fetchAccountConfig, () => ({ hasConfigFailed: false })),
  on(fetchAccountConfigFailure, () => ({ hasConfigFailed: true })),
  on(getEldUrl, ({ eld }) => ({ eld: { ...eld, loading: true } })),
  on(getEldUrlSuccess, ({ eld }, { url }) => ({ eld: { ...eld, loading: false, url } })),
  on(getEldUrlFailed, ({ eld }, { error }) => ({ eld: { ...eld, loading: false, error } })),
]);
