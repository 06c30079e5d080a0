import type { Paging } from '@/core/http/fetchAllPages';
import type { AccountRecord } from '@/core/records/account';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { portalCases } from '../portal/accountListCases';
import type { AccountListQuery } from '../types';
import type { NormalisedAccounts } from './normalizeAccountList';

export interface AccountListState {
  fetching: boolean;
  fetched: boolean;
  error: unknown;
  list: string[];
  /** Only grows: an account that was once fetched stays readable. */
  hashedAccounts: Record<string, AccountRecord>;
  paging?: Paging;
  /** Which service accounts a map is to show. No screen reads these three yet. */
  type: string;
  mapAccounts: readonly AccountRecord[];
  currentService: string | null;
}

interface ListBody extends AccountListQuery {
  /** Only the list is wanted: the account that the user works in stays as it is. */
  refreshAccountState?: boolean;
  /** Asks for a maker's dealerships instead. */
  callDealersList?: boolean;
}

export const accountList = flatAction('account/GET_ACCOUNT_LIST', (body?: ListBody) => ({ body }));
/** Starts the list again, at once in spite of its name. */
export const debouncedAccountList = flatAction('account/DEBOUNCED_GET_ACCOUNT_LIST', (body?: ListBody) => ({
  body,
}));

/** What was asked for by id is no page of the list, which stands where it stood. */
interface Asked {
  byId?: boolean;
}

export const accountsListSuccess = flatAction(
  'account/GET_ACCOUNT_LIST_SUCCESS',
  (
    accounts: NormalisedAccounts,
    { paging, concat, byId }: Asked & { paging?: Paging; concat?: boolean } = {},
  ) => ({ accounts, paging, concat, byId }),
);
export const accountsListFailed = flatAction(
  'account/GET_ACCOUNT_LIST_FAILED',
  (error: unknown, { byId }: Asked = {}) => ({ error, byId }),
);

/** Without a user, nobody is checked in there any more. */
export const setCheckedInUser = flatAction(
  'account/SET_CHECKED_IN_USER',
  (accountId: string, userId?: string) => ({ accountId, userId }),
);
export const initialListState: AccountListState = {
  fetching: false,
  fetched: false,
  error: null,
  list: [],
  hashedAccounts: {},
  type: 'hub',
  mapAccounts: [],
  currentService: null,
};

const on = casesOf<AccountListState>();

export const accountListReducer = caseReducer(initialListState, [
  on(accountList, (_state, { body }) => ({
    fetching: true,
    ...(!body?.accountId && { fetched: false, error: null }),
  })),
  on(debouncedAccountList, () => ({ fetching: true, fetched: false, error: null, list: [] })),
  on(accountsListSuccess, ({ list, hashedAccounts }, { accounts: { result, entities }, paging, byId }) => ({
    fetching: false,
    list: [...new Set([...list, ...result.accounts])],
    hashedAccounts: { ...hashedAccounts, ...entities.accounts },
    ...(!byId && { fetched: true, error: null, paging }),
  })),
  // The pages before it stay. A search begins the list anew, and has emptied it by then.
  on(accountsListFailed, (_state, { error, byId }) => ({
    fetching: false,
    ...(!byId && { fetched: false, error }),
  })),
  on(setCheckedInUser, ({ hashedAccounts }, { accountId, userId }) => {
    const account = hashedAccounts[accountId];
    return (
      account && {
        hashedAccounts: { ...hashedAccounts, [accountId]: { ...account, user_checked_in: userId } },
      }
    );
  }),
  ...portalCases,
]);
