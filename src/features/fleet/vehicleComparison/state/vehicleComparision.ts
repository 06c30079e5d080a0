import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { endOfDay, startOfDay, subDays } from 'date-fns';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { ByVehicle, ParsedRecord, ResultName } from '../types';

export const VEHICLES_FOR_COMPARISION_COUNT = 4;

export interface Timings {
  startTime: number;
  endTime: number;
  /** The picker's name for the period; the initial one has none. */
  timeString?: string;
}

interface ResultSection {
  data: ByVehicle<ParsedRecord>;
  loading: boolean;
  error: unknown;
}

export interface SearchResult {
  entities: { vehicles?: ByVehicle<ReceivedVehicle> };
  result: { list: string[] };
}

export interface VehicleComparisionState extends Record<ResultName, ResultSection> {
  /** In the order of the columns. */
  selectedVehicles: string[];
  /** As they were when picked: they come from the maker's whole fleet, and need not be in the fleet store. */
  hashedSelectedVehicles: ByVehicle<ReceivedVehicle | undefined>;
  timings: Timings;
  /** The picker is closed, open to add a vehicle, or open to replace the vehicle of this id. */
  showVehicleList: boolean | string;
  showBackWarning: boolean;
  isVehiclePlateVisible: boolean;
  showMenuModel: boolean;
  vehicleList: {
    vehicles: string[];
    hashedVehicles: ByVehicle<ReceivedVehicle>;
    loading: boolean;
    error: unknown;
  };
  /** Holds the session token: never to be shown or logged. */
  exportUrl: string;
}

type State = VehicleComparisionState;

const NO_RESULTS: ResultSection = { data: {}, loading: false, error: '' };
const NO_VEHICLES: State['vehicleList'] = { vehicles: [], hashedVehicles: {}, loading: false, error: '' };

const NO_RESULTS_OF_PERIOD = {
  summary: NO_RESULTS,
  vehicleUsage: NO_RESULTS,
  gearUtilization: NO_RESULTS,
  drivingBehavior: NO_RESULTS,
  vehicleHealth: NO_RESULTS,
  route: NO_RESULTS,
};

export const getLastSevenDays = (now: number): Timings => ({
  startTime: startOfDay(subDays(now, 7)).getTime(),
  endTime: endOfDay(now).getTime(),
});

/** A function, so that each visit's week ends with the day of that visit. */
function initialState(): State {
  return {
    ...NO_RESULTS_OF_PERIOD,
    currentStatus: NO_RESULTS,
    selectedVehicles: [],
    hashedSelectedVehicles: {},
    timings: getLastSevenDays(Date.now()),
    showVehicleList: false,
    showBackWarning: false,
    isVehiclePlateVisible: true,
    showMenuModel: false,
    vehicleList: NO_VEHICLES,
    exportUrl: '',
  };
}

export const isSamePeriod = (one: Timings, other: Timings) =>
  one.startTime === other.startTime && one.endTime === other.endTime;

const started =
  (...names: ResultName[]) =>
  (state: State) => {
    for (const name of names) {
      state[name].loading = true;
      state[name].error = '';
    }
  };

const succeeded =
  (name: ResultName) =>
  (state: State, { payload }: PayloadAction<ByVehicle<ParsedRecord>>) => {
    state[name] = { data: { ...state[name].data, ...payload }, loading: false, error: '' };
  };

const failed =
  (name: ResultName) =>
  (state: State, { payload }: PayloadAction<unknown>) => {
    state[name].loading = false;
    state[name].error = payload;
  };

function putInColumn(state: State, column: number, vehicleId: string) {
  state.selectedVehicles[column] = vehicleId;
  state.hashedSelectedVehicles[vehicleId] = state.vehicleList.hashedVehicles[vehicleId];
}

export const vehicleComparisionSlice = createSlice({
  name: MODULE_IDS.VEHICLE_COMPARISION,
  initialState,
  reducers: {
    /** The old period's figures go with it: after a failed request they would stand under the new one's name. */
    setTimings: (state, { payload: timings }: PayloadAction<Timings>) => ({
      ...state,
      ...(!isSamePeriod(state.timings, timings) && NO_RESULTS_OF_PERIOD),
      timings,
    }),

    /** Adds a vehicle; null empties the choice. */
    setSelectedVehicles(state, { payload }: PayloadAction<string | null>) {
      const count = state.selectedVehicles.length;
      if (payload === null) state.selectedVehicles = [];
      else if (count < VEHICLES_FOR_COMPARISION_COUNT) putInColumn(state, count, payload);
      else return;
      state.showVehicleList = false;
    },
    replaceSelectedVehicles(state, { payload }: PayloadAction<string>) {
      const { showVehicleList: replaced, selectedVehicles } = state;
      const column = typeof replaced === 'string' ? selectedVehicles.indexOf(replaced) : -1;
      if (column >= 0) putInColumn(state, column, payload);
      state.showVehicleList = false;
    },
    removeSelectedVehicle(state, { payload }: PayloadAction<string>) {
      const column = state.selectedVehicles.indexOf(payload);
      if (column < 0) return;
      state.selectedVehicles.splice(column, 1);
      delete state.hashedSelectedVehicles[payload];
    },

    setShowVehicleList(state, { payload }: PayloadAction<boolean | string | undefined>) {
      state.showVehicleList = payload || false;
    },
    vcSearchVehicle(state: State, _: PayloadAction<{ query: string } | null>) {
      state.vehicleList = { ...NO_VEHICLES, loading: true };
    },
    vcVehicleListSuccess(state: State, { payload: { entities, result } }: PayloadAction<SearchResult>) {
      state.vehicleList = {
        ...NO_VEHICLES,
        vehicles: result.list.filter((id) => !state.selectedVehicles.includes(id)),
        hashedVehicles: entities.vehicles ?? {},
      };
    },
    vcVehicleListFailed(state: State, { payload }: PayloadAction<unknown>) {
      state.vehicleList = { ...NO_VEHICLES, error: payload };
    },

    // The same answer fills the other two, which have no start of their own.
    fetchVCSummary: started('summary', 'gearUtilization', 'currentStatus'),
    fetchVCSummarySuccess: succeeded('summary'),
    fetchVCSummaryFailed: failed('summary'),
    fetchVCVehicleUsage: started('vehicleUsage'),
    fetchVCVehicleUsageSuccess: succeeded('vehicleUsage'),
    fetchVCVehicleUsageFailed: failed('vehicleUsage'),
    fetchVCGearUtilizationSuccess: succeeded('gearUtilization'),
    fetchVCGearUtilizationFailed: failed('gearUtilization'),
    fetchVCCurrentStatusSuccess: succeeded('currentStatus'),
    fetchVCCurrentStatusFailed: failed('currentStatus'),
    fetchVCDrivingBehavior: started('drivingBehavior'),
    fetchVCDrivingBehaviorSuccess: succeeded('drivingBehavior'),
    fetchVCDrivingBehaviorFailed: failed('drivingBehavior'),
    fetchVCVehicleHealth: started('vehicleHealth'),
    fetchVCVehicleHealthSuccess: succeeded('vehicleHealth'),
    fetchVCVehicleHealthFailed: failed('vehicleHealth'),
    fetchVCRoute: started('route'),
    fetchVCRouteSuccess: succeeded('route'),
    fetchVCRouteFailed: failed('route'),

    changeVehiclePlateVisibility(state, { payload }: PayloadAction<boolean>) {
      state.isVehiclePlateVisible = payload;
    },
    setShowMenuModel(state, { payload }: PayloadAction<boolean>) {
      state.showMenuModel = payload;
    },
    setShowBackWarning(state, { payload }: PayloadAction<boolean>) {
      state.showBackWarning = payload;
    },
    setVCExportUrl(state, { payload }: PayloadAction<string>) {
      state.exportUrl = payload;
    },
  },
});

export const {
  setTimings,
  setSelectedVehicles,
  replaceSelectedVehicles,
  removeSelectedVehicle,
  setShowVehicleList,
  vcSearchVehicle,
  vcVehicleListSuccess,
  vcVehicleListFailed,
  fetchVCSummary,
  fetchVCSummarySuccess,
  fetchVCSummaryFailed,
  fetchVCVehicleUsage,
  fetchVCVehicleUsageSuccess,
  fetchVCVehicleUsageFailed,
  fetchVCGearUtilizationSuccess,
  fetchVCGearUtilizationFailed,
  fetchVCCurrentStatusSuccess,
  fetchVCCurrentStatusFailed,
  fetchVCDrivingBehavior,
  fetchVCDrivingBehaviorSuccess,
  fetchVCDrivingBehaviorFailed,
  fetchVCVehicleHealth,
  fetchVCVehicleHealthSuccess,
  fetchVCVehicleHealthFailed,
  fetchVCRoute,
  fetchVCRouteSuccess,
  fetchVCRouteFailed,
  changeVehiclePlateVisibility,
  setShowMenuModel,
  setShowBackWarning,
  setVCExportUrl,
} = vehicleComparisionSlice.actions;
