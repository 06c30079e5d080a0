import { normalizeIdevice } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { ideviceActions as actions } from '../state/ideviceSlice';
import { selectIdeviceFilters } from './deviceReducers';
import { getFilteredIdeviceListAPI, getIdeviceAvailabilityCountAPI } from './stockRequests';

const NO_PAGING = { psize: 25, pnum: 1, total: 0, isLastPage: true };

export const getFilteredIdeviceListSaga = latest(
  actions.getIdeviceList,
  async ({ payload }, { dispatch, getState, signal }) => {
    const filters = selectIdeviceFilters(getState());
    const query = payload?.query || filters?.query;
    try {
      const answer = await getFilteredIdeviceListAPI({
        ...payload,
        ...filters,
        showall: filters?.showAll,
        query,
        signal,
      });
      if (!answer.result) throw answer;
      const data = answer.result.idevices ?? [];
      const { total, isLastPage, pnum, psize } = answer.result.paging ?? NO_PAGING;
      const hashedData = normalizeIdevice({ idevices: data }).entities.idevices ?? {};
      dispatch(actions.getIdeviceListSuccess({ hashedData, data, total, isLastPage, pnum, psize }));
    } catch (error) {
      dispatch(actions.setIdeviceListFailed({ error }));
    }
  },
);

export const getIdeviceAvailabilityCountSaga = latest(
  actions.getIdeviceAvailabilityCount,
  async ({ payload }, { dispatch, signal }) => {
    try {
      dispatch(
        actions.setIdeviceAvailabilityCount(await getIdeviceAvailabilityCountAPI({ ...payload, signal })),
      );
    } catch (error) {
      dispatch(actions.setIdeviceAvailabilityCountError({ error }));
    }
  },
);
