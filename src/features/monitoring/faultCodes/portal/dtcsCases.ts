import { casesOf } from '@/core/store/caseReducer';
import type { DtcState } from '../state/types';
import { withLogs, withTrip, withVehicle } from '../state/withParts';
import {
  changeKeyValue,
  getDtcCodesByTrip,
  getDtcCodesByTripFailed,
  resetDtcLogs,
  SetUseForMapV2,
  setTripSummaryLoading,
  setVehicleSummaryLoading,
} from './actions';

const on = casesOf<DtcState>();

export const portalCases = [
  on(setVehicleSummaryLoading, (state, { vehicleId }) => withVehicle(state, vehicleId, { loading: true })),
  on(setTripSummaryLoading, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(getDtcCodesByTrip, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(getDtcCodesByTripFailed, (state, { tripId }) => withTrip(state, tripId, { loading: false })),
  on(resetDtcLogs, (state, { vehicleId, code }) =>
    withLogs(state, vehicleId, { logs: { ...state.dtcLogs[vehicleId]?.logs, [code]: {} } }),
  ),
  on(changeKeyValue, (_, { key, value }) => ({ [key]: value })),
  on(SetUseForMapV2, (_, { payload }) => ({ mapView: payload })),
];
