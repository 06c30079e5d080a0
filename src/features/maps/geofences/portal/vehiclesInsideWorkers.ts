import { every } from '@/core/store/workers';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { getVehicleOptionsBasedOnConfig } from '@/features/data/vehicle/portal/getVehicleOptionsBasedOnConfig';
import { vehicleListHandler } from '@/features/data/vehicle/portal/listWorkers';
import {
  getCountOfVehiclesInsideHub,
  getCountOfVehiclesInsideHubFailed,
  getCountOfVehiclesInsideHubSuccess,
  getVehiclesInsideHub,
  getVehiclesInsideHubFailed,
  getVehiclesInsideHubSuccess,
} from './hubs';

const COUNT_KEEPS = 300_000;
const FIRST_PAGE = { psize: 25, pnum: 1, getAccountNames: true, lastLoc: true, inside_hub: true };

export const vehiclesInsideWorkers = [
  every(getCountOfVehiclesInsideHub, async ({ payload: hubId }, { dispatch, getState }) => {
    const { count, lastCheckedTime } = getState().hubs?.vehiclesInside[hubId] ?? {};
    if (count && lastCheckedTime && Date.now() - lastCheckedTime < COUNT_KEEPS) {
      dispatch(getCountOfVehiclesInsideHubSuccess({ hubId, count, lastCheckedTime }));
      return;
    }
    try {
      const { paging } = await getVehicleListAPI({
        ...FIRST_PAGE,
        ...getVehicleOptionsBasedOnConfig(),
        insideGeofenceId: hubId,
        psize: 1,
      });
      dispatch(
        getCountOfVehiclesInsideHubSuccess({ hubId, count: paging?.total, lastCheckedTime: Date.now() }),
      );
    } catch (error) {
      dispatch(
        getCountOfVehiclesInsideHubFailed({ hubId, lastCheckedTime: lastCheckedTime ?? Date.now(), error }),
      );
    }
  }),

  every(getVehiclesInsideHub, async ({ payload }, run) => {
    const { insideGeofenceId: hubId, append } = payload;
    if (!hubId) return;
    const page = await vehicleListHandler({ body: { ...FIRST_PAGE, ...payload } }, run);
    if (!page) {
      run.dispatch(getVehiclesInsideHubFailed({ hubId }));
      return;
    }
    const { pnum = 0, psize = 0, total = 0 } = page.paging;
    const paging = { ...page.paging, isLastPage: pnum * psize >= total };
    run.dispatch(
      getVehiclesInsideHubSuccess({ hubId, vehicles: page.list, append, paging, totalCount: total }),
    );
  }),
];
