import { fetchAllPages } from '@/core/http/fetchAllPages';
import { latest } from '@/core/store/workers';
import { type GroupRecord, getGroupListAPI } from '../api/getGroupList';
import type { GroupOption } from '../state/groups';
import {
  getAllGroupsByAccountId,
  getAllGroupsByAccountIdFailure,
  getAllGroupsByAccountIdSuccess,
} from './allGroups';

const toOption = ({ id, name = '', tags }: GroupRecord): GroupOption => ({ label: name, value: id, tags });
const isState = ({ tags }: GroupRecord) => tags?.includes('VIZ_STATE');
const isZone = (group: GroupRecord) => !isState(group) && group.tags?.includes('VIZ_ZONE');

export const allGroupsWorker = latest(
  getAllGroupsByAccountId,
  async ({ accountId }, { dispatch, signal, isOver }) => {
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
  },
);
