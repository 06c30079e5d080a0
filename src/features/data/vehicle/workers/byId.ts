import { latestPer } from '@/core/store/workers';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { getVehicleListAPI } from '../api/getVehicleList';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import {
  getVehicleById,
  getVehicleByIdFailed,
  getVehicleByIdSuccess,
  toVehicleIds,
} from '../state/actions/records';
import { applyZeroSpeedRule } from '../zeroSpeed';

/**
 * One vehicle's fetch doesn't cut off another's, unless both ask for a specification: only one of those is fetched at
 * a time, and a late answer about the vehicle before would end the request for the present one's.
 */
const runKeyOf = ({ vehicleIds, options }: ReturnType<typeof getVehicleById>) =>
  options?.getSpecs ? 'with specification' : `ids ${vehicleIds}`;

export const byIdWorker = latestPer(
  runKeyOf,
  getVehicleById,
  async ({ vehicleIds, options }, { dispatch, signal }) => {
    const vids = toVehicleIds(vehicleIds);
    if (vids.length === 0) return;
    try {
      const { v } = await getVehicleListAPI({
        vids,
        lastLoc: true,
        algos_only: true,
        getAccountNames: true,
        signal,
        ...options,
      });
      if (options?.getSpecs && v?.[0]) dispatch(getSpecsList({ specId: v[0].spec_id }));
      const { entities } = normalizeVehicleListResponse({ v: applyZeroSpeedRule(v) });
      dispatch(getVehicleByIdSuccess(entities.vehicles, vids));
    } catch (failure) {
      dispatch(getVehicleByIdFailed(failure, vids));
    }
  },
);
