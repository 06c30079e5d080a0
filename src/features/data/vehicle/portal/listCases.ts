/*
 * Turns the list actions into changes of the fleet state, with each case returning just the parts
 * it sets. Requests put the list into its loading state. Incoming pages go through `grownBy`,
 * which gets the held list when a page adds to it and an empty one when a page replaces it.
 */
import { grownBy, requested } from '../state/cases/list';
import { on, within } from '../state/cases/on';
import { LOADING } from '../state/initialState';
import type { FleetState } from '../types/state';
import {
  getAllVehicles,
  getBufferedVehicleList,
  getVehicleList,
  getVehiclListPaginationSuccess,
  setBuffering,
  setHashedVehicls,
} from './listActions';

/**
 * Keeps the vehicles by id, so records already fetched stay available while the ids load again.
 */
const requestedWhole = ({ vehicleList: { hashedVehicles } }: FleetState) => ({
  vehicleList: { hashedVehicles, list: [], ...LOADING },
});

const onList = within('vehicleList');

export const listCases = [
  on(getVehicleList, requested),
  on(getAllVehicles, requestedWhole),
  on(getBufferedVehicleList, (state) => ({ ...requestedWhole(state), vehicles_buffering: true })),
  on(setBuffering, (_, { value }) => ({ vehicles_buffering: value })),
  on(setHashedVehicls, ({ vehicleList }, { data, viewNearbyVehicles }) => ({
    vehicleList: { ...vehicleList, ...grownBy(data, vehicleList) },
    viewNearbyVehicles,
  })),
  onList(getVehiclListPaginationSuccess, (held, { data }) => ({
    ...grownBy(data, { ...held, list: [] }),
    paging: data?.paging ?? {},
    loading: false,
    loaded: true,
  })),
];
