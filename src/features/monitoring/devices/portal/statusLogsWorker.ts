import { latest } from '@/core/store/workers';
import { getIdeviceRawLogsAPI } from '../api/logs';
import { ideviceActions as actions } from '../state/ideviceSlice';

export const getDevieStatusRawLogs = latest(
  actions.getDeviceStatusLogs,
  async ({ payload }, { dispatch, signal }) => {
    try {
      const { logs } = await getIdeviceRawLogsAPI({ ...payload, signal });
      dispatch(actions.getDeviceStatusLogsSuccess(logs ?? []));
    } catch {
      dispatch(actions.getDeviceStatusLogsFailed());
    }
  },
);
