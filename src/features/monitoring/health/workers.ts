/*
 * Answers the slice's two request actions: each worker calls the back end and dispatches the
 * outcome. Failures are caught and become actions too; without that, the state would go on
 * loading.
 */
import { getConfig } from '@/core/config/configStore';
import { asFailure } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import { getTripHealthAlgosAPI, getVehicleHealthAlgosAPI } from './api/healthAlgos';
import {
  getHealthAlgos,
  getHealthAlgosFailed,
  getHealthAlgosSuccess,
  getOBDDataForVehicleOrTrip,
  updateOBDDataForVehicleOrTrip,
} from './state/healthAlgos';

/**
 * The vehicle wins if both ids are given. With neither, nothing is requested, and the worker
 * reports an empty list without an error.
 */
function fetchObdAnswer({ vId, tripId }: { vId?: string; tripId?: string }, signal: AbortSignal) {
  const { accountId: accId } = getConfig();
  if (vId) return getVehicleHealthAlgosAPI({ vehicleId: vId, accId }, signal);
  return tripId ? getTripHealthAlgosAPI({ tripId, accId }, signal) : undefined;
}

export const healthAlgosWorkers = [
  latest(getHealthAlgos, async ({ payload }, { dispatch, signal }) => {
    try {
      dispatch(getHealthAlgosSuccess(await getVehicleHealthAlgosAPI(payload, signal)));
    } catch (failure) {
      dispatch(getHealthAlgosFailed(failure));
    }
  }),

  latest(getOBDDataForVehicleOrTrip, async ({ payload }, { dispatch, signal }) => {
    try {
      const { graphs, trip_id } = (await fetchObdAnswer(payload, signal))?.health_output?.pid_summary ?? {};
      dispatch(updateOBDDataForVehicleOrTrip({ obdData: graphs?.pids ?? [], tripId: trip_id, error: null }));
    } catch (failure) {
      // Anything can be thrown, so `asFailure` brings it into a form with a message, which is all
      // that the state keeps.
      dispatch(
        updateOBDDataForVehicleOrTrip({ obdData: [], tripId: null, error: asFailure(failure).message }),
      );
    }
  }),
];
