/*
 * Builds the state that the vehicle slice starts from, out of small constants for the phases of a
 * fetch and for values not known yet. Most parts spread SETTLED first and then add their own empty
 * data. The default period is worked out once, when the module is loaded, and doesn't move on at
 * midnight.
 */
import { endOfYesterday, startOfToday, subDays } from 'date-fns';
import type { LossDetailPage, Losses, LossRows, VehicleSliceState } from '../types/insights';

export const SETTLED = { loading: false, errorMessage: null };
/**
 * Like SETTLED it carries errorMessage: null, so spreading either over a held part also wipes the
 * message of an earlier failure.
 */
export const PENDING = { loading: true, errorMessage: null };

export const NO_LOSSES: Losses = {
  idleTime: null,
  idling: null,
  theft: null,
  badHealth: null,
  totalLoss: null,
  others: null,
};
/**
 * Here pnum 0 means that no page has been loaded, since the first page is number 1.
 */
export const NO_ROWS: LossRows = { data: [], pnum: 0, isLastPage: false, totalCount: null };
export const UNKNOWN_HOURS = { value: '--', realTimeEngineHourSumValue: '--' };
export const CLOSED_VIEW = { isOpen: false, row: null, data: null };

/**
 * The three lists of losses share this object and its data array. They still grow apart, because
 * createSlice reducers work on Immer drafts, which copy what they change; code outside a reducer
 * must not write to it.
 */
const emptyPage: LossDetailPage = { ...SETTLED, ...NO_ROWS, psize: 10 };

/**
 * Started on 10 May, the brief data runs from 3 May at 00:00 to the last millisecond of 9 May, in
 * local time.
 */
export const initialSliceState: VehicleSliceState = {
  vehicleVisibleTabs: {
    faults: false,
    health: false,
    soc: false,
    fuel: false,
    adblue: false,
    performance: false,
    internalLogs: false,
  },
  vehicleSummaryType: 'odo',
  reloadVehicles: { reloading: false, resetTimer: 0 },
  vehicleBriefData: {
    ...SETTLED,
    data: {},
    healthChartData: [],
    realTimePipelineData: {},
    // The seven whole days before the app started.
    start: subDays(startOfToday(), 7).getTime(),
    end: endOfYesterday().getTime(),
  },
  vehicleEngineHourValue: { ...SETTLED, ...UNKNOWN_HOURS },
  vehicleFuelLoss: { ...SETTLED, value: 0 },
  vehicleGeoLocation: {
    initialLoc: { lat: null, lng: null },
    vehicleGeo: { speed: null, hd: null, loc: null, laststateTimestamp: null },
  },
  vehicleSummaryLossDetails: {
    ...SETTLED,
    data: NO_LOSSES,
    lossDetails: {
      idling: emptyPage,
      theft: emptyPage,
      badHealth: { ...emptyPage, detailsView: CLOSED_VIEW },
    },
    selectedRow: { row: null, isSingleRowSelected: false },
    totalLoss: { ...SETTLED, ...NO_LOSSES },
  },
  nearByVehicles: { ...SETTLED, data: null, selectedVehicle: null },
  updateVehicleHealthAlgoLogsCount: { ...SETTLED, data: 0 },
  updateVehicleCurrentAddress: { ...SETTLED, data: null },
  updateVehicleDTCHistoryList: { ...SETTLED, data: [] },
  updateVehicleBriefDailyReport: { ...SETTLED, data: [] },
  updateVehiceMileageWithLSTFactors: {
    monthly: { ...SETTLED, data: [] },
    aggregate: { ...SETTLED, data: [] },
  },
};
