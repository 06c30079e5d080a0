/*
 * Assembles the reducer for fault codes from three groups of cases: descriptions and summaries,
 * the history, and the portal's. They work on one state and share its `error` field, so a request
 * of one group can clear or replace the error that another left.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { portalCases } from '../portal/dtcsCases';
import * as actions from './actions';
import type { DtcState } from './types';
import { withTrip, withVehicle } from './withParts';

/**
 * Optional fields are absent at first, which readers must allow for; the maps start empty so that
 * cases can spread and index them.
 */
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

/**
 * New descriptions are merged over those already held, so codes looked up for one vehicle stay
 * available to others, and a repeated key takes the newer record. Summaries are replaced whole for
 * their vehicle or trip.
 */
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
];

/**
 * Asking again for the same vehicle changes nothing, so its rows stay on view during the reload.
 * With A held, a request for B stores B and clears the rows; so does a request for A after a
 * failure, which removes the old error too. Success replaces the object and thereby drops any
 * error, while failure keeps the earlier rows beside it.
 */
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

export const dtcReducer = caseReducer(initialState, [...infoCases, ...historyCases, ...portalCases]);
