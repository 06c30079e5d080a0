import { asFailure } from '@/core/http/failure';
import { accountChanged } from '@/core/store/accountChanged';
import type { VehicleListBody, VehiclePage } from '@/features/data/vehicle/types/list';
import type { FleetState, VehicleListState } from '@/features/data/vehicle/types/state';
import * as actions from '../actions/list';
import { AWAITED_PAGING, EMPTY_PAGING, failedWith, LOADED, LOADING } from '../initialState';
import { on, within } from './on';

const onFleet = within('allVehicles');

/** The vehicle in focus stays, since its tabs may be open or lie just behind the list. */
function emptied({ currentVehicle: id = '', vehicleList: { hashedVehicles, hashedAddresses } }: FleetState) {
  const record = hashedVehicles[id];
  const address = hashedAddresses?.[id];
  return {
    list: [],
    hashedVehicles: record ? { [id]: record } : {},
    ...(address !== undefined && { hashedAddresses: { [id]: address } }),
  };
}

export const requested = (state: FleetState, { body }: { body?: VehicleListBody }) => ({
  vehicleList: body?.append ? { ...state.vehicleList, loading: true } : { ...emptied(state), ...LOADING },
});

const isFirstPageOut = ({ loading, paging }: VehicleListState) =>
  loading && (paging === undefined || paging === AWAITED_PAGING);

/** An id keeps the place where it first stood; a record that comes again replaces the held one whole. */
export const grownBy = (page: VehiclePage | undefined, held: VehicleListState) => ({
  list: [...new Set([...held.list, ...(page?.list ?? [])])],
  hashedVehicles: { ...held.hashedVehicles, ...page?.entities?.vehicles },
});

export const listCases = [
  on(actions.getDebounceVehicleList, requested),
  on(
    actions.getVehicleListSuccess,
    ({ vehicleList }, { data, viewNearbyVehicles, viewInHubWithNearbyVehicles }) => ({
      vehicleList: { ...vehicleList, ...grownBy(data, vehicleList), paging: data?.paging, ...LOADED },
      viewNearbyVehicles,
      viewInHubWithNearbyVehicles,
    }),
  ),
  on(actions.getVehicleListFailed, (state, { error }) => {
    const failure = asFailure<{ append: boolean; error: unknown }>(error);
    return {
      vehicleList: failure.append
        ? { ...state.vehicleList, paging: {}, ...failedWith(failure.error) }
        : { ...emptied(state), paging: {}, ...failedWith(error) },
    };
  }),
  on(actions.resetVehicleList, (state) => ({
    vehicleList: {
      ...emptied(state),
      paging: isFirstPageOut(state.vehicleList) ? AWAITED_PAGING : EMPTY_PAGING,
      ...LOADING,
    },
  })),
  on(accountChanged, () => ({ currentVehicle: undefined })),

  on(actions.getVehicleStateCount, (_, { body: query }) => ({
    statesCounts: { query, counts: {}, error: null, loading: true },
  })),
  on(actions.getVehicleStateCountSuccess, ({ statesCounts }, { data }) => ({
    statesCounts: { ...statesCounts, counts: data?.states ?? {}, error: null, loading: false },
  })),
  on(actions.getVehicleStateCountFailed, ({ statesCounts }, { error }) => ({
    statesCounts: { ...statesCounts, counts: {}, error, loading: false },
  })),

  onFleet(actions.getAllVehiclesForClustering, (_, { options }) =>
    options?.reset ? { allVehicles: [], hashedVehicles: {}, ...LOADING } : LOADING,
  ),
  onFleet(actions.getAllVehiclesForClusteringSuccess, (_, { data }) => ({
    allVehicles: data?.list ?? [],
    hashedVehicles: data?.entities?.vehicles ?? {},
    ...LOADED,
  })),
  // A refresh that fails leaves the fleet on the map.
  onFleet(actions.getAllVehiclesForClusteringFailed, (_, { error }) => failedWith(error)),
];
