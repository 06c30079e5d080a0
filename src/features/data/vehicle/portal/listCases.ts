import { grownBy, requestedWhole } from '../state/cases/list';
import { on, within } from '../state/cases/on';
import {
  getAllVehicles,
  getBufferedVehicleList,
  getVehiclListPaginationSuccess,
  setBuffering,
  setHashedVehicls,
} from './listActions';

const onList = within('vehicleList');

export const listCases = [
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
