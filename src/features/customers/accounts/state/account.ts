import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { eldCases } from '../portal/cases';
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

const on = casesOf<AccountState>();

export const accountReducer = caseReducer<AccountState>({ hashedAccounts: {} }, [
  on(setCurrentAccount, (_state, { account }) => ({ currentAccount: account })),
  on(fetchAccountConfig, () => ({ hasConfigFailed: false })),
  on(fetchAccountConfigFailure, () => ({ hasConfigFailed: true })),
  ...eldCases,
]);
