import { every } from '@/core/store/workers';
import { getVehicleListAPI } from '../api/getVehicleList';
import { toNearbyEntries } from '../nearbyEntries';
import {
  getNearbyVehicles,
  getNearbyVehiclesFailed,
  getNearbyVehiclesSuccess,
} from '../state/actions/nearby';

export const nearbyVehiclesWorker = every(getNearbyVehicles, async ({ payload }, { dispatch }) => {
  const { near, maxDist, unitInM, vehicleId, only_owner, pnum, psize } = payload;
  try {
    const answer = await getVehicleListAPI({
      max_dist: unitInM ? maxDist : maxDist * 1000,
      near: [near.latitude, near.longitude],
      lastLoc: true,
      algos_only: true,
      only_owner,
      obd_odo: true,
      pnum,
      psize,
    });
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
