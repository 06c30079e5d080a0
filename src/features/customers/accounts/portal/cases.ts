import { casesOf } from '@/core/store/caseReducer';
import type { AccountState } from '../state/account';
import type { AccountSearchState } from '../state/accountSearch';
import * as actions from './actions';

const onAccount = casesOf<AccountState>();
const onSearch = casesOf<AccountSearchState>();

export const eldCases = [
  onAccount(actions.getEldUrl, ({ eld }) => ({ eld: { ...eld, loading: true } })),
  onAccount(actions.getEldUrlSuccess, ({ eld }, { url }) => ({ eld: { ...eld, loading: false, url } })),
  onAccount(actions.getEldUrlFailed, ({ eld }, { error }) => ({ eld: { ...eld, loading: false, error } })),
];

export const searchCases = [
  onSearch(actions.accountSearch, () => ({ fetching: true, fetched: false, error: null })),
  onSearch(actions.accountSearchSuccess, ({ hashedAccounts }, { accounts: { result, entities } }) => ({
    fetching: false,
    fetched: true,
    error: null,
    list: result.accounts,
    hashedAccounts: { ...hashedAccounts, ...entities.accounts },
  })),
  onSearch(actions.accountSearchFailed, (_state, { error }) => ({
    fetching: false,
    fetched: false,
    error,
    list: [],
  })),
];
