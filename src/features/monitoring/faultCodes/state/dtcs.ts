import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { portalCases } from '../portal/dtcsCases';
import * as actions from './actions';
import type { DtcState } from './types';
import { withLogs, withTrip, withVehicle } from './withParts';

const initialState: DtcState = {
  dtcInfo: {},
  codeSummaries: {},
  codeSummariesByTrip: {},
  details: {},
  statusValue: 'active',
  searchValue: '',
  vehiclesHavingDtc: {},
  dtcLogs: {},
  mapView: false,
  allDtcs: {},
};

const on = casesOf<DtcState>();

const infoCases = [
  on(actions.getDtcInfo, () => ({ gettingInfo: true, error: null })),
  on(actions.getDtcInfoSuccess, (state, { dtcInfo }) => ({
    gettingInfo: false,
    error: null,
    dtcInfo: { ...state.dtcInfo, ...dtcInfo },
  })),
  on(actions.getDtcInfoFailed, (_, { error }) => ({ gettingInfo: false, error })),
  on(actions.setCurrentDtcCode, ({ details }, { code, manufacturer }) => ({
    details: { ...details, currentCode: code, manufacturer },
  })),
  on(actions.setCodeSummaryForVehicle, (state, { codeSummary, vehicleId }) =>
    withVehicle(state, vehicleId, { ...codeSummary, loading: false }),
  ),
  on(actions.setDtcCodesByTrip, (state, { codeSummary, tripId }) =>
    withTrip(state, tripId, { ...codeSummary, loading: false }),
  ),
  ...portalCases,
];

const historyCases = [
  on(actions.getDtcHistory, ({ dtcHistoryVehicleId, dtcHistoryData }, { options: { vehicleId } }) =>
    vehicleId === dtcHistoryVehicleId && !dtcHistoryData?.error
      ? undefined
      : { dtcHistoryVehicleId: vehicleId, dtcHistoryData: undefined },
  ),
  on(actions.getDtcHistorySuccess, (_, { dtcHistoryData }) => ({
    error: null,
    dtcHistoryData: { data: [...dtcHistoryData] },
  })),
  on(actions.getDtcHistoryFailed, ({ dtcHistoryData }, { error }) => ({
    dtcHistoryData: { ...dtcHistoryData, error },
  })),
  on(actions.setDtcHistoryTime, (_, { time }) => ({ dtcHistoryTime: time })),
  on(actions.setDtcHistoryStatusValue, (_, { status }) => ({ statusValue: status })),
  on(actions.setDtcSearchValue, (_, { input }) => ({ searchValue: input })),
];

const occurrenceCases = [
  on(actions.getVehiclesHavingDtc, () => ({ gettingVehicles: true, error: null })),
  on(actions.getVehiclesHavingDtcSuccess, (_, { code, vehiclesHavingDtc }) => ({
    gettingVehicles: false,
    error: null,
    vehiclesHavingDtc: { [code]: vehiclesHavingDtc },
  })),
  on(actions.getVehiclesHavingDtcFailed, (_, { error }) => ({ gettingVehicles: false, error })),
  on(actions.getDtcLogs, (state, { vehicleId }) =>
    withLogs(state, vehicleId, { logsLoading: true, logsLoaded: false, error: null }),
  ),
  on(actions.getDtcLogsSuccess, (_, { logs, paging, vehicleId, code }) => ({
    dtcLogs: {
      [vehicleId]: { logsLoading: false, logsLoaded: true, logs: { [code]: { list: logs, paging } } },
    },
  })),
  on(actions.getDtcLogsFailed, (state, { error, vehicleId }) =>
    withLogs(state, vehicleId, { logsLoading: false, logsLoaded: false, error }),
  ),
];

const catalogueCases = [
  on(actions.getAllDtcs, () => ({ error: null, allDtcs: { loading: true } })),
  on(actions.getAllDtcsSuccess, (state, { allDtcs }) => ({
    error: null,
    allDtcs: { ...state.allDtcs, ...allDtcs, loading: false },
  })),
  on(actions.getAllDtcsFailed, (_, { error }) => ({ error, allDtcs: { loading: false } })),
  on(actions.createDtcs, () => ({ loading: true, error: null })),
  on(actions.createDtcsSuccess, () => ({ loading: false, error: null })),
  on(actions.createDtcsFailed, (_, { error }) => ({ loading: false, error })),
  on(actions.updateDtcsInfo, () => ({ loading: true, error: null })),
  on(actions.updateDtcsInfoSuccess, () => ({ loading: false, error: null })),
  on(actions.updateDtcsInfoFailed, (_, { error }) => ({ loading: false, error })),
];

export const dtcReducer = caseReducer(initialState, [
  ...infoCases,
  ...historyCases,
  ...occurrenceCases,
  ...catalogueCases,
]);
