/*
 * Does the portal's asynchronous work. Each worker is started by a request action, calls an API
 * and dispatches what came of it, turning a caught error into a failure action or an error text.
 * Results that belong to the wider alert state go out through the actions of the state folder, and
 * details of the shown alert through setMoreKeysInAlert.
 */
import { getAddressAPI } from '@/core/geo/getAddress';
import { asFailure } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import * as actions from '../state/actions';
import {
  getAddressForLoc,
  getAddressForLocFailure,
  getAddressForLocSuccess,
  getAlertLogCounts,
  getAlertLogCountsFailure,
  getAlertLogCountsSuccess,
  getRelatedAlerts,
  getVehicleForPreviewAlert,
  getVehicleForPreviewAlertFailure,
  setAlertAsResolved,
  setAlertAsResolvedFailed,
  setAlertAsResolvedSuccess,
  setMoreKeysInAlert,
  updateAlertLog,
  updateAlertLogFailed,
  updateAlertLogSuccess,
} from './actions';
import {
  getAlertCountsAPI,
  getRelatedAlertsAPI,
  getVehicleAlertWithCount,
  updateAlertIssueAPI,
  updateAlertLogAPI,
} from './alertRequests';
import { getVehicleAlertLogCountData, updateVehicleAlertLogCount } from './vehicleAlertCount';

const countWorker = latest(getAlertLogCounts, async ({ options }, { dispatch }) => {
  try {
    // The whole answer is passed on, not just its result.
    dispatch(getAlertLogCountsSuccess(await getAlertCountsAPI(options)));
  } catch (error) {
    dispatch(getAlertLogCountsFailure(error));
  }
});

const resolveWorker = latest(setAlertAsResolved, async ({ body }, { dispatch }) => {
  try {
    const { result } = await updateAlertIssueAPI({ body });
    // Reached only after the update has succeeded, so a refused one asks for no new logs and
    // leaves the alert's details as they were.
    dispatch(actions.getAlertLogs());
    dispatch(setAlertAsResolvedSuccess());
    dispatch(actions.setAlertDetails(result));
  } catch (error) {
    // The first text that isn't empty wins: msg, then message, then the status's msg. With only
    // status.msg set to "Closed", the user gets "Closed". Failing all three, the error itself is
    // turned into text.
    const { msg, message, status } = asFailure<{ msg: string; status: { msg?: string } }>(error);
    dispatch(
      setAlertAsResolvedFailed(msg || message || status?.msg || String(error || 'Some Error Occured')),
    );
  }
});

const addressWorker = latest(getAddressForLoc, async ({ lat, lng }, { dispatch }) => {
  try {
    dispatch(getAddressForLocSuccess((await getAddressAPI(lat, lng)).address));
  } catch (error) {
    dispatch(getAddressForLocFailure(error));
  }
});

const updateWorker = latest(updateAlertLog, async ({ alertId, updates, tempToken }, { dispatch }) => {
  try {
    await updateAlertLogAPI({ body: updates, alertId, tempToken });
    dispatch(updateAlertLogSuccess());
  } catch {
    // The cause is dropped here; the action only says that the update failed.
    dispatch(updateAlertLogFailed());
  }
});

const vehicleCountWorker = latest(getVehicleAlertLogCountData, async ({ payload }, { dispatch }) => {
  try {
    const { alertLogSummary } = await getVehicleAlertWithCount(payload);
    dispatch(updateVehicleAlertLogCount({ loading: false, errorMessage: null, data: alertLogSummary }));
  } catch (error) {
    const errorMessage = asFailure(error).message || 'Error occured while getting vehicle alert data.';
    // The data is an empty object, not null, which tells a failed request from one still under
    // way.
    dispatch(updateVehicleAlertLogCount({ loading: false, errorMessage, data: {} }));
  }
});

const relatedAlertsWorker = latest(
  getRelatedAlerts,
  async ({ payload: { alertId, ...query } }, { dispatch }) => {
    try {
      // An answer without a result counts as an empty list.
      const logs = (await getRelatedAlertsAPI(query)).result ?? [];
      // Sent before the length is checked, so an empty list is reported as a success too. The
      // shown alert is touched only when there are logs.
      dispatch(actions.getRelatedAlertsSuccess({ logs }));
      if (logs.length === 0) return;
      // With duplicates the last one counts: for ids a, b, a and alertId a it is the third log. If
      // none matches, alert_values is left out of the payload altogether, because a key holding
      // undefined would overwrite the values already there.
      const own = logs.findLast(({ id }) => id === alertId);
      dispatch(setMoreKeysInAlert({ relatedAlerts: logs, ...(own && { alert_values: own.alert_values }) }));
    } catch {
      dispatch(actions.getRelatedAlertsFailure());
    }
  },
);

const previewWorker = latest(getVehicleForPreviewAlert, async ({ payload }, { dispatch }) => {
  try {
    const vehicleDetails = (await getVehicleListAPI(payload)).v?.[0];
    if (vehicleDetails) dispatch(setMoreKeysInAlert({ vehicleDetails }));
  } catch (error) {
    // The message may be missing, in which case the reducer stores true.
    dispatch(getVehicleForPreviewAlertFailure(asFailure(error).message));
  }
});

export const portalWorkers = [
  countWorker,
  resolveWorker,
  addressWorker,
  updateWorker,
  vehicleCountWorker,
  relatedAlertsWorker,
  previewWorker,
];
