/*
 * Describes how the state of fault codes answers the actions of the portal: summaries, logs,
 * vehicles by code and the catalogue. Each case returns just the top-level fields that it changes.
 * The requests follow one pattern, in which the start sets a loading mark, and success or failure
 * takes it away. Most nested objects are built anew in the case, so whatever a case doesn't spread
 * into them is dropped.
 */
import { casesOf } from '@/core/store/caseReducer';
import type { DtcState } from '../state/types';
import { withTrip, withVehicle } from '../state/withParts';
import * as actions from './actions';

const on = casesOf<DtcState>();

/**
 * Keeps what is held for this vehicle and lays the changes over it, but leaves out the logs of
 * other vehicles. The empty `logs` comes first, so that a vehicle without an entry still gets the
 * required field.
 */
const withLogs = (
  { dtcLogs }: DtcState,
  vehicleId: string,
  changes: Partial<DtcState['dtcLogs'][string]>,
) => ({
  dtcLogs: { [vehicleId]: { logs: {}, ...dtcLogs[vehicleId], ...changes } },
});

/**
 * Some cases drop data on purpose of their shape: starting a catalogue load leaves only the
 * loading mark in `allDtcs`, so ids and paging are absent until the answer arrives, and a
 * successful log load keeps the logs of that one code. A new search for vehicles, by contrast,
 * leaves the previous list in place until it succeeds.
 */
export const portalCases = [
  on(actions.setVehicleSummaryLoading, (state, { vehicleId }) =>
    withVehicle(state, vehicleId, { loading: true }),
  ),
  on(actions.setTripSummaryLoading, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(actions.getDtcCodesByTrip, (state, { tripId }) => withTrip(state, tripId, { loading: true })),
  on(actions.getDtcCodesByTripFailed, (state, { tripId }) => withTrip(state, tripId, { loading: false })),
  on(actions.resetDtcLogs, (state, { vehicleId, code }) =>
    withLogs(state, vehicleId, { logs: { ...state.dtcLogs[vehicleId]?.logs, [code]: {} } }),
  ),
  on(actions.changeKeyValue, (_, { key, value }) => ({ [key]: value })),
  on(actions.SetUseForMapV2, (_, { payload }) => ({ mapView: payload })),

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
