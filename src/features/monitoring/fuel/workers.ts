/*
 * Fetches the fuel answer on each `getFuelInfo` and stores either the answer or the error. When
 * requests overlap, the newest one wins.
 */
import { requireSuccess } from '@/core/http/envelope';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { getFuelInfoAPI } from './api/getFuelInfo';
import { getFuelInfo, setError, setFuelInfo } from './state/fuel';
import { getCurrentPeriod } from './tankPeriod';

export const loadFuelInfoWorker = latest(getFuelInfo, async ({ payload }, { dispatch, getState, signal }) => {
  // Read when the request starts, so a new period must be stored before `getFuelInfo` is
  // dispatched.
  const { startTime, endTime } = getCurrentPeriod(getState().fuel?.timing, Date.now());
  try {
    const answer = await getFuelInfoAPI({
      vid: getDemoAwareVehicleId(payload.vehicleId, 'fuel'),
      start: startTime,
      end: endTime,
      ignore: payload.isIgnored,
      verified: payload.isVerified,
      testIndex: true,
      accountId: payload.accountId,
      signal,
    });
    // `requireSuccess` throws within the try, so a refusal takes the same way as a failed request.
    dispatch(setFuelInfo(requireSuccess(answer)));
  } catch (error) {
    dispatch(setError({ error }));
  }
});
