import { withinLimit } from '@/core/http/withinLimit';
import { latest } from '@/core/store/workers';
import { getVehicleListAPI } from '../api/getVehicleList';
import { toNearbyEntries } from '../nearbyEntries';
import {
  getNearbyVehicles,
  getNearbyVehiclesFailed,
  getNearbyVehiclesSuccess,
} from '../state/actions/nearby';

/**
 * Only the newest search counts: the one before may have been made around another vehicle. The dialog that starts it
 * can't be closed until it has ended, and the vehicle list would try again for minutes.
 */
export const nearbyVehiclesWorker = latest(getNearbyVehicles, async ({ payload }, { dispatch, signal }) => {
  const { near, maxDist, unitInM, vehicleId, only_owner, pnum, psize } = payload;
  try {
    const answer = await withinLimit(
      getVehicleListAPI({
        max_dist: unitInM ? maxDist : maxDist * 1000,
        near: [near.latitude, near.longitude],
        lastLoc: true,
        algos_only: true,
        only_owner,
        obd_odo: true,
        pnum,
        psize,
        signal,
      }),
    );
    if (!Array.isArray(answer.v)) throw answer;
    dispatch(
      getNearbyVehiclesSuccess(
        toNearbyEntries(
          answer.v.filter(({ id }) => id !== vehicleId),
          near,
        ),
      ),
    );
  } catch (failure) {
    dispatch(getNearbyVehiclesFailed(failure));
  }
});
