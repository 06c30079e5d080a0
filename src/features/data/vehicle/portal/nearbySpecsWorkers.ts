/*
 * Fills the nearby vehicles in two steps that meet in the slice. The first worker stores the
 * vehicles it found and then requests their specifications; the second reads the stored vehicles
 * back, adds the specifications and stores them again. The vehicles must be stored before the
 * second request, or it would have nothing to add to.
 */
import { latest } from '@/core/store/workers';
import { getVehicleListAPI } from '../api/getVehicleList';
import { failed } from '../failureText';
import { SETTLED } from '../state/initialSliceState';
import {
  getNearByVehicleListSpecs,
  getNearbyVIdsForNearbyVehicleListSpecs,
  updateNearByVehicleList,
} from '../state/vehicleSlice';
import { getSpecsByVids } from './insightRequests';

const FAILED = 'Error occured while getting vehicle data.';

/** First the vehicles near one vehicle, then their specifications. */
export const nearbySpecsWorkers = [
  latest(getNearbyVIdsForNearbyVehicleListSpecs, async ({ payload }, { dispatch, signal }) => {
    try {
      const { v = [] } = await getVehicleListAPI({ signal, ...payload });
      // The answer may hold the vehicle searched around, which isn't its own neighbour.
      const others = v.filter(({ v_id }) => v_id !== payload.vid);
      dispatch(updateNearByVehicleList({ ...SETTLED, data: others }));
      dispatch(getNearByVehicleListSpecs({ vids: others.map(({ v_id }) => v_id).join(',') }));
    } catch (failure) {
      dispatch(updateNearByVehicleList({ ...failed(failure, FAILED), data: [] }));
    }
  }),

  latest(getNearByVehicleListSpecs, async ({ payload }, { dispatch, getState, signal }) => {
    try {
      const { specs } = await getSpecsByVids(payload, signal);
      const { list = [], hashedVehicles } = getState().vehicleSlice?.nearByVehicles ?? {};
      // An id without a stored vehicle is dropped; a vehicle without specifications stays, with
      // `specs` undefined.
      const data = list.flatMap((id) => {
        const vehicle = hashedVehicles?.[id];
        return vehicle ? { ...vehicle, specs: specs?.[id] } : [];
      });
      dispatch(updateNearByVehicleList({ ...SETTLED, data }));
    } catch (failure) {
      dispatch(updateNearByVehicleList({ ...failed(failure, FAILED), data: null }));
    }
  }),
];
