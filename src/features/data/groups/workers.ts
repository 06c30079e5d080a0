import { getOTV } from '@/core/access/territory';
import { normalizeGroups } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getGroupListAPI } from './api/getGroupList';
import { getGroupList, getGroupListFailed, getGroupListSuccess } from './state/groups';

export const groupListWorker = latest(getGroupList, async ({ options }, { dispatch, signal }) => {
  // Each of the two territory tabs has groups of its own.
  const { isOTVAvailable } = getOTV();
  try {
    const { groups } = await getGroupListAPI({ ...options, signal });
    dispatch(getGroupListSuccess(normalizeGroups({ groups }), isOTVAvailable));
  } catch (failure) {
    dispatch(getGroupListFailed(failure));
  }
});
