import { casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { GroupState, Regions } from '../state/groups';

export const getAllGroupsByAccountId = flatAction(
  'group/GET_ALL_GROUPS_BY_ACCOUNT_ID',
  (accountId: string) => ({ accountId }),
);
export const getAllGroupsByAccountIdSuccess = flatAction(
  'group/GET_ALL_GROUPS_BY_ACCOUNT_ID_SUCCESS',
  ({ states = [], zones = [] }: Partial<Regions> = {}) => ({ data: { states, zones } }),
);
export const getAllGroupsByAccountIdFailure = failureAction('group/GET_ALL_GROUPS_BY_ACCOUNT_ID_FAILURE');

const on = casesOf<GroupState>();

export const allGroupsCases = [
  on(getAllGroupsByAccountId, ({ allGroupsByAccountId: all }) => ({
    allGroupsByAccountId: { ...all, fetching: true, fetched: false },
  })),
  on(getAllGroupsByAccountIdSuccess, ({ allGroupsByAccountId: all }, { data }) => ({
    allGroupsByAccountId: { ...all, fetching: false, fetched: true, data },
  })),
  on(getAllGroupsByAccountIdFailure, ({ allGroupsByAccountId: all }, { error }) => ({
    allGroupsByAccountId: { ...all, fetching: false, fetched: false, error },
  })),
];
