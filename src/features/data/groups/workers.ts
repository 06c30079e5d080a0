import { getOTV } from '@/core/access/territory';
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { normalizeGroups } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { type GroupRecord, getGroupListAPI } from './api/getGroupList';
import {
  type GroupOption,
  getAllGroupsByAccountId,
  getAllGroupsByAccountIdFailure,
  getAllGroupsByAccountIdSuccess,
  getGroupList,
  getGroupListFailed,
  getGroupListSuccess,
} from './state/groups';

const toOption = ({ id, name = '', tags }: GroupRecord): GroupOption => ({ label: name, value: id, tags });
const isState = ({ tags }: GroupRecord) => tags?.includes('VIZ_STATE');
const isZone = (group: GroupRecord) => !isState(group) && group.tags?.includes('VIZ_ZONE');

export const groupWorkers = [
  latest(getGroupList, async ({ options }, { dispatch, signal }) => {
    // Each of the two territory tabs has groups of its own.
    const { isOTVAvailable } = getOTV();
    try {
      const { groups } = await getGroupListAPI({ ...options, signal });
      dispatch(getGroupListSuccess(normalizeGroups({ groups }), isOTVAvailable));
    } catch (failure) {
      dispatch(getGroupListFailed(failure));
    }
  }),

  latest(getAllGroupsByAccountId, async ({ accountId }, { dispatch, signal, isOver }) => {
    try {
      const { items } = await fetchAllPages({
        fetchPage: (pnum) => getGroupListAPI({ pnum, psize: 30, account_id: accountId, signal }),
        itemsOf: ({ groups }) => groups,
        isOver,
      });
      dispatch(
        getAllGroupsByAccountIdSuccess({
          states: items.filter(isState).map(toOption),
          zones: items.filter(isZone).map(toOption),
        }),
      );
    } catch (failure) {
      dispatch(getAllGroupsByAccountIdFailure(failure));
    }
  }),
];
