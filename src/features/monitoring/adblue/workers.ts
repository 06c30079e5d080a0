/*
 * Answers getAdBlueInfo by fetching a vehicle's AdBlue data for the current period and storing
 * either the answer or the error.
 */
import { requireSuccess } from '@/core/http/envelope';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { getCurrentPeriod } from '@/features/monitoring/fuel/tankPeriod';
import { fetchAdBlueInfo } from './api/fetchAdBlueInfo';
import { getAdBlueInfo, setAdBlueInfo, setError } from './state/adblue';

export const loadAdBlueInfoWorker = latest(
  getAdBlueInfo,
  async ({ payload: { vehicleId, isIgnored, accountId } }, { dispatch, getState, signal }) => {
    // Without timing in the state, the period is worked out from undefined and the present time.
    const { startTime: start, endTime: end } = getCurrentPeriod(getState().adblue?.timing, Date.now());
    try {
      const vid = getDemoAwareVehicleId(vehicleId, 'def');
      const answer = await fetchAdBlueInfo({ vid, start, end, ignore: isIgnored, accountId, signal });
      // Unwrapped inside the try, so a refusal thrown by requireSuccess reaches setError just as a
      // failed request does.
      dispatch(setAdBlueInfo(requireSuccess(answer)));
    } catch (error) {
      dispatch(setError(error));
    }
  },
);
