import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { DEFAULT_PERIOD } from '@/features/monitoring/fuel/tankPeriod';
import { fetchAdBlueInfo } from './api/fetchAdBlueInfo';
import { getAdBlueInfo, setAdBlueInfo, setError } from './state/adblue';

export const loadAdBlueInfoWorker = latest(
  getAdBlueInfo,
  async ({ payload: { vehicleId, isIgnored, accountId } }, { dispatch, getState, signal }) => {
    const { startTime: start, endTime: end } = getState().adblue?.timing ?? DEFAULT_PERIOD;
    try {
      const vid = getDemoAwareVehicleId(vehicleId, 'def');
      dispatch(
        setAdBlueInfo(await fetchAdBlueInfo({ vid, start, end, ignore: isIgnored, accountId, signal })),
      );
    } catch (error) {
      dispatch(setError(error));
    }
  },
);
