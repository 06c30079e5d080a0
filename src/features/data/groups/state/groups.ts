import { accountChanged } from '@/core/store/accountChanged';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { GroupListQuery, GroupRecord } from '../api/getGroupList';
import { allGroupsCases } from '../portal/allGroups';

export interface GroupOption {
  label: string;
  value: string;
  tags?: string[];
}

export interface Regions {
  states: GroupOption[];
  zones: GroupOption[];
}

interface NormalisedGroups {
  result: { groups: string[] };
  entities: { groups?: Record<string, GroupRecord> };
}

export interface GroupState {
  hashedGroups: Record<string, GroupRecord>;
  list: string[];
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  /** What was asked for last. */
  query?: GroupListQuery;
  allGroupsByAccountId: { fetching: boolean; fetched: boolean; error: unknown; data: Regions };
}

export const getGroupList = flatAction('group/GET_GROUP_LIST', (options?: GroupListQuery) => ({ options }));
/** With `isReset` these groups take the place of the held ones; otherwise they join them. */
export const getGroupListSuccess = flatAction(
  'group/GET_GROUP_LIST_SUCCESS',
  (groups: NormalisedGroups, isReset: boolean = false) => ({ groups, isReset }),
);
export const getGroupListFailed = failureAction('group/GET_GROUP_LIST_FAILED');

const initialState: GroupState = {
  hashedGroups: {},
  list: [],
  allGroupsByAccountId: { fetching: false, fetched: false, error: null, data: { states: [], zones: [] } },
};

const on = casesOf<GroupState>();

export const groupReducer = caseReducer(initialState, [
  on(accountChanged, () => ({ hashedGroups: {}, list: [] })),
  on(getGroupList, (state, { options: query }) => ({
    // One territory's groups must not pass for the other's, should these fail to come.
    ...(query?.tags !== state.query?.tags && { hashedGroups: {}, list: [] }),
    query,
    loading: true,
    loaded: false,
    error: null,
  })),
  on(getGroupListSuccess, (state, { groups, isReset }) => {
    const held = isReset ? initialState : state;
    return {
      hashedGroups: { ...held.hashedGroups, ...groups.entities.groups },
      list: [...new Set([...held.list, ...groups.result.groups])],
      loading: false,
      loaded: true,
      error: null,
    };
  }),
  on(getGroupListFailed, (_, { error }) => ({ loading: false, loaded: false, error })),
  ...allGroupsCases,
]);
