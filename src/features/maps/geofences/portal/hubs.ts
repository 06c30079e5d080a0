import { createAction } from '@reduxjs/toolkit';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import type { ListPaging } from '@/core/store/listPaging';
import type { VehicleListBody } from '@/features/data/vehicle/types/list';

/** How many vehicles are in a hub, and which. Count and pages are fetched apart. */
interface VehiclesInside {
  count?: number;
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  /** When the count was fetched. */
  lastCheckedTime?: number;
  list?: string[];
  paging?: ListPaging;
  loadingVehicles?: boolean;
  vehiclesLoaded?: boolean;
  vehiclesFailed?: boolean;
}

export interface HubsState {
  vehiclesInside: Record<string, VehiclesInside>;
}

interface Counted {
  hubId: string;
  lastCheckedTime: number;
}

interface Page {
  hubId: string;
  vehicles: string[];
  append?: boolean;
  paging: ListPaging;
  totalCount?: number;
}

export const getCountOfVehiclesInsideHub = createAction<string>('hubs/getCountOfVehiclesInsideHub');
export const getCountOfVehiclesInsideHubSuccess = createAction<Counted & { count?: number }>(
  'hubs/getCountOfVehiclesInsideHubSuccess',
);
export const getCountOfVehiclesInsideHubFailed = createAction<Counted & { error: unknown }>(
  'hubs/getCountOfVehiclesInsideHubFailed',
);
export const getVehiclesInsideHub = createAction<VehicleListBody>('hubs/getVehiclesInsideHub');
export const getVehiclesInsideHubSuccess = createAction<Page>('hubs/getVehiclesInsideHubSuccess');
export const getVehiclesInsideHubFailed = createAction<{ hubId: string }>('hubs/getVehiclesInsideHubFailed');

const withHub = ({ vehiclesInside }: HubsState, hubId: string, fields: VehiclesInside) => ({
  vehiclesInside: { ...vehiclesInside, [hubId]: { ...vehiclesInside[hubId], ...fields } },
});

const keptList = ({ vehiclesInside }: HubsState, hubId: string, append?: boolean) =>
  (append && vehiclesInside[hubId]?.list) || [];

const initialSliceState: HubsState = { vehiclesInside: {} };
const on = casesOf<HubsState>();

export const hubsReducer = caseReducer(initialSliceState, [
  on(getCountOfVehiclesInsideHub, (state, { payload: hubId }) =>
    withHub(state, hubId, { loading: true, loaded: false, error: null }),
  ),
  on(getCountOfVehiclesInsideHubSuccess, (state, { payload: { hubId, ...counted } }) =>
    withHub(state, hubId, { ...counted, loading: false, loaded: true, error: null }),
  ),
  on(getCountOfVehiclesInsideHubFailed, (state, { payload: { hubId, ...failure } }) =>
    withHub(state, hubId, { ...failure, loading: false, loaded: false }),
  ),
  on(getVehiclesInsideHub, (state, { payload: { insideGeofenceId: hubId, append } }) =>
    hubId ? withHub(state, hubId, { loadingVehicles: true, list: keptList(state, hubId, append) }) : state,
  ),
  on(getVehiclesInsideHubSuccess, (state, { payload: { hubId, vehicles, append, paging, totalCount } }) =>
    withHub(state, hubId, {
      loadingVehicles: false,
      vehiclesLoaded: true,
      vehiclesFailed: false,
      list: [...keptList(state, hubId, append), ...vehicles],
      paging,
      count: totalCount,
    }),
  ),
  on(getVehiclesInsideHubFailed, (state, { payload: { hubId } }) =>
    withHub(state, hubId, { loadingVehicles: false, vehiclesLoaded: false, vehiclesFailed: true }),
  ),
]);
