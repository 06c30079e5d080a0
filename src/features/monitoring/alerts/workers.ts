import { isOrtexBuild } from '@/core/env/variants';
import { asFailure } from '@/core/http/failure';
import { getAddressAPI } from '@/core/shared/getAddress';
import { latest, latestPer } from '@/core/store/workers';
import { getAlertLogsAPI } from '@/features/data/alertLogs/api/alertLogs';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import {
  getAlertCountsAPI,
  getRelatedAlertsAPI,
  getVehicleAlertWithCount,
  updateAlertIssueAPI,
  updateAlertLogAPI,
} from './api/alertRequests';
import { getNotificationsAPI } from './api/notifications';
import { getLoggedTypes } from './getLoggedTypes';
import * as actions from './state/actions';
import { initialState } from './state/alert';
import { getNotifications, getNotificationsFailed, getNotificationsSuccess } from './state/notifications';
import { getVehicleAlertLogCountData, updateVehicleAlertLogCount } from './state/vehicleAlertCount';

const alertLogWorker = latest(actions.getAlertLogs, async ({ options }, { dispatch, getState, signal }) => {
  try {
    const { alert = initialState } = getState();
    const alerts = await getAlertLogsAPI({
      paging: alert.alertLogs?.results?.paging,
      ...options,
      ...(isOrtexBuild && { isRudvalen: true }),
      isForAlertsPage: true,
      alertFilters: alert.alertFilters,
      alertTypes: getLoggedTypes(alert),
      accountId: alert.alertFilters.accountId,
      signal,
    });
    dispatch(
      options.alertsToGetForDetails
        ? actions.setAlertsForDetails(alerts)
        : actions.getAlertLogsSuccess(alerts),
    );
  } catch (error) {
    dispatch(actions.getAlertLogsFailure(error));
  }
});

/** An opened push asks for its one notification without taking the place of the list's fetch. */
const notificationWorker = latestPer(
  ({ payload }) => payload.notificationId,
  getNotifications,
  async ({ payload }, { dispatch, getState, signal }) => {
    const { concat, notificationId, subtype } = payload;
    const { filters, pushNotifications } = getState();
    const timeRange = pushNotifications?.filters.timeRange;
    if (timeRange === null && !notificationId) return;
    try {
      const answer = await getNotificationsAPI({
        accountIds: filters?.accountIds,
        vehicles: filters?.vehicleIds,
        ...timeRange,
        subtypes: filters?.alerts,
        ...payload,
        signal,
      });
      dispatch(getNotificationsSuccess({ result: answer?.result, concat, notificationId }));
    } catch (error) {
      dispatch(getNotificationsFailed({ subtype, error }));
    }
  },
);

const countWorker = latest(actions.getAlertLogCounts, async ({ options }, { dispatch }) => {
  try {
    dispatch(actions.getAlertLogCountsSuccess(await getAlertCountsAPI(options)));
  } catch (error) {
    dispatch(actions.getAlertLogCountsFailure(error));
  }
});

const resolveWorker = latest(actions.setAlertAsResolved, async ({ body }, { dispatch }) => {
  try {
    const { result } = await updateAlertIssueAPI({ body });
    dispatch(actions.getAlertLogs());
    dispatch(actions.setAlertAsResolvedSuccess());
    dispatch(actions.setAlertDetails(result));
  } catch (error) {
    const { msg, message, status } = asFailure<{ msg: string; status: { msg?: string } }>(error);
    dispatch(
      actions.setAlertAsResolvedFailed(
        msg || message || status?.msg || String(error || 'Some Error Occured'),
      ),
    );
  }
});

const addressWorker = latest(actions.getAddressForLoc, async ({ lat, lng }, { dispatch }) => {
  try {
    dispatch(actions.getAddressForLocSuccess((await getAddressAPI(lat, lng)).address));
  } catch (error) {
    dispatch(actions.getAddressForLocFailure(error));
  }
});

const updateWorker = latest(actions.updateAlertLog, async ({ alertId, updates, tempToken }, { dispatch }) => {
  try {
    await updateAlertLogAPI({ body: updates, alertId, tempToken });
    dispatch(actions.updateAlertLogSuccess());
  } catch {
    dispatch(actions.updateAlertLogFailed());
  }
});

const vehicleCountWorker = latest(getVehicleAlertLogCountData, async ({ payload }, { dispatch }) => {
  try {
    const { alertLogSummary } = await getVehicleAlertWithCount(payload);
    dispatch(updateVehicleAlertLogCount({ loading: false, errorMessage: null, data: alertLogSummary }));
  } catch (error) {
    const errorMessage = asFailure(error).message || 'Error occured while getting vehicle alert data.';
    dispatch(updateVehicleAlertLogCount({ loading: false, errorMessage, data: {} }));
  }
});

const relatedAlertsWorker = latest(
  actions.getRelatedAlerts,
  async ({ payload: { alertId, ...query } }, { dispatch }) => {
    try {
      const logs = (await getRelatedAlertsAPI(query)).result ?? [];
      dispatch(actions.getRelatedAlertsSuccess({ logs }));
      if (logs.length === 0) return;
      const own = logs.findLast(({ id }) => id === alertId);
      dispatch(
        actions.setMoreKeysInAlert({ relatedAlerts: logs, ...(own && { alert_values: own.alert_values }) }),
      );
    } catch {
      dispatch(actions.getRelatedAlertsFailure());
    }
  },
);

const previewWorker = latest(actions.getVehicleForPreviewAlert, async ({ payload }, { dispatch }) => {
  try {
    const vehicleDetails = (await getVehicleListAPI(payload)).v?.[0];
    if (vehicleDetails) dispatch(actions.setMoreKeysInAlert({ vehicleDetails }));
  } catch (error) {
    dispatch(actions.getVehicleForPreviewAlertFailure(asFailure(error).message));
  }
});

export const alertWorkers = [
  alertLogWorker,
  notificationWorker,
  countWorker,
  resolveWorker,
  addressWorker,
  updateWorker,
  vehicleCountWorker,
  relatedAlertsWorker,
  previewWorker,
];
