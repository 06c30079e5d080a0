import { asFailure } from '@/core/http/failure';
import type { VehicleListBody, VehiclePage } from '@/features/data/vehicle/types/list';
import type { FleetState, VehicleListState } from '@/features/data/vehicle/types/state';
import * as actions from '../actions/list';
import { EMPTY_PAGING, failedWith, LOADED, LOADING } from '../initialState';
import { on, within } from './on';

const onList = within('vehicleList');
const onFleet = within('allVehicles');

const requested = ({ vehicleList }: FleetState, { body }: { body?: VehicleListBody }) => ({
  vehicleList: body?.append
    ? { ...vehicleList, loading: true }
    : { list: [], hashedVehicles: {}, ...LOADING },
});

export const requestedWhole = ({ vehicleList: { hashedVehicles } }: FleetState) => ({
  vehicleList: { hashedVehicles, list: [], ...LOADING },
});

/** An id keeps the place where it first stood; a record that comes again replaces the held one whole. */
export const grownBy = (page: VehiclePage | undefined, held: VehicleListState) => ({
  list: [...new Set([...held.list, ...(page?.list ?? [])])],
  hashedVehicles: { ...held.hashedVehicles, ...page?.entities?.vehicles },
});

export const listCases = [
  on(actions.getVehicleList, requested),
  on(actions.getDebounceVehicleList, requested),
  on(
    actions.getVehicleListSuccess,
    ({ vehicleList }, { data, viewNearbyVehicles, viewInHubWithNearbyVehicles }) => ({
      vehicleList: { ...vehicleList, ...grownBy(data, vehicleList), paging: data?.paging, ...LOADED },
      viewNearbyVehicles,
      viewInHubWithNearbyVehicles,
    }),
  ),
  onList(actions.getVehicleListFailed, (_, { error }) => {
    const failure = asFailure<{ append: boolean; error: unknown }>(error);
    return failure.append
      ? { paging: {}, ...failedWith(failure.error) }
      : { list: [], hashedVehicles: {}, paging: {}, ...failedWith(error) };
  }),
  on(actions.resetVehicleList, () => ({
    vehicleList: { list: [], hashedVehicles: {}, paging: EMPTY_PAGING, ...LOADING },
  })),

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
