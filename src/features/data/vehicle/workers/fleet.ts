/*
 * Loads the whole fleet for the cluster map page by page and stores it normalised, or stores the
 * failure.
 */
import { latest } from '@/core/store/workers';
import { fetchAllVehiclePages } from '../api/fetchAllVehiclePages';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import {
  getAllVehiclesForClustering,
  getAllVehiclesForClusteringFailed,
  getAllVehiclesForClusteringSuccess,
} from '../state/actions/list';
export const clusterMapWorker = latest(
  getAllVehiclesForClustering,
  async ({ body }, { dispatch, signal, isOver }) => {
    try {
      const answer = await fetchAllVehiclePages({ ...body, signal: body?.signal ?? signal }, isOver);
      // The page fetch is also told when the run is over, so without this check a partial fleet
      // could replace the full one.
      if (!isOver()) dispatch(getAllVehiclesForClusteringSuccess(normalizeVehicleListResponse(answer)));
    } catch (failure) {
      dispatch(getAllVehiclesForClusteringFailed(failure));
    }
  },
);
