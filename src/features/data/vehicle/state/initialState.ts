import { startOfSecond, subDays } from 'date-fns';
import { NoAnswerError } from '@/core/http/envelope';
import type { ListPaging } from '@/core/store/listPaging';
import type { VehicleStoreState } from '../types/state';

const DAY = 86_400_000;

/** Default periods end when the app started, however much later the module is added. */
const startedAt = Date.now();
const lastSevenDays = {
  startTime: subDays(startedAt, 7).getTime(),
  endTime: startedAt,
  timeString: 'Last 7 days',
};
const summaryEnd = startOfSecond(startedAt).getTime();

export const EMPTY_PAGING: ListPaging = { pages: 1, end: 0, pnum: 1, psize: 0, start: 0, total: 0 };
/** Paging of a list that was emptied while its first page was loading: that answer still fills the list. */
export const AWAITED_PAGING: ListPaging = { ...EMPTY_PAGING };

/** The states that whatever is fetched goes through. */
const IDLE = { loading: false, loaded: false, error: null };
export const LOADING = { loading: true, loaded: false, error: null };
export const LOADED = { loading: false, loaded: true, error: null };
/** The vehicle list's request rejects with nothing when it gives up. */
export const failedWith = (failure: unknown) => ({
  loading: false,
  loaded: false,
  error: failure ?? new NoAnswerError(),
});

export const initialState: VehicleStoreState = {
  vehicleList: { list: [], hashedVehicles: {}, paging: EMPTY_PAGING, ...IDLE },
  allVehicles: { allVehicles: [], hashedVehicles: {}, ...IDLE },
  selectedVehicles: [],
  vehicleLoaders: {},
  statesCounts: { counts: {}, error: null },
  vehicles_buffering: false,

  history: { activeTab: 0, infoWindowForHistory: false },
  historySummary: { loading: false },
  drvHistorySummary: { loading: false },
  vehicleSummary: {
    loading: false,
    selectedVehicle: null,
    time: { start: summaryEnd - DAY, end: summaryEnd },
    data: {},
    error: null,
    showFuelAlert: false,
    showAdBlueAlert: false,
    fuelData: { loading: false, data: {} },
    adBlueData: { loading: false, data: {} },
  },
  vehicleUtilization: { data: {}, error: null, fetching: false, fetched: false },
  mileageReport: { loading: false, error: null },
  hubReport: { loading: false },
  odoReport: { loading: false, data: {}, time: lastSevenDays, paging: EMPTY_PAGING },
  hubStoppageReport: { loading: false, data: {}, time: lastSevenDays, paging: EMPTY_PAGING },
  vehicleExportReportLoader: false,
  nearbyVehicles: { list: [], ...IDLE },
  nearbyVehiclesVisible: false,
  nearbyVehicleRadius: 0,
  CO2Emission: { co2TotalVehicles: false, co2IndividualVehicle: false },
  cameraDevicesStatus: { isLoading: false, hasError: false, data: {} },
};
