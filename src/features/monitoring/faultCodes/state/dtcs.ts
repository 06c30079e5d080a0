import { caseReducer, casesOf } from '@/core/store/caseReducer';
import * as actions from './actions';
import type { DtcState } from './types';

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

type Summary = DtcState['codeSummaries'][string];
const withVehicle = ({ codeSummaries }: DtcState, vehicleId: string, summary: Summary) => ({
  codeSummaries: { ...codeSummaries, [vehicleId]: summary },
});
const withTrip = ({ codeSummariesByTrip }: DtcState, tripId: string, summary: Summary) => ({
  codeSummariesByTrip: { ...codeSummariesByTrip, [tripId]: summary },
});
const withLogs = (
  { dtcLogs }: DtcState,
  vehicleId: string,
  changes: Partial<DtcState['dtcLogs'][string]>,
) => ({
  dtcLogs: { [vehicleId]: { logs: {}, ...dtcLogs[vehicleId], ...changes } },
});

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
  on(actions.setVehicleSummaryLoading, (state, { vehicleId }) =>
    withVehicle(state, vehicleId, { loading: true }),
  ),
  on(actions.setCodeSummaryForVehicle, (state, { codeSummary, vehicleId }) =>
    withVehicle(state, vehicleId, { ...codeSummary, loading: false }),
  ),
  on(actions.setTripSummaryLoading, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(actions.getDtcCodesByTrip, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(actions.setDtcCodesByTrip, (state, { codeSummary, tripId }) =>
    withTrip(state, tripId, { ...codeSummary, loading: false }),
  ),
  on(actions.getDtcCodesByTripFailed, (state, { tripId }) => withTrip(state, tripId, { loading: false })),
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
  on(actions.resetDtcLogs, (state, { vehicleId, code }) =>
    withLogs(state, vehicleId, { logs: { ...state.dtcLogs[vehicleId]?.logs, [code]: {} } }),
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
  on(actions.changeKeyValue, (_, { key, value }) => ({ [key]: value })),
  on(actions.SetUseForMapV2, (_, { payload }) => ({ mapView: payload })),
]);
