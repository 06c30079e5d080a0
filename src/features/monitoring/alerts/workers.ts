/*
 * Answers the fetch actions for the alert log and the notifications by calling their APIs. Both
 * workers read the stored filters when they start, pass on their `signal`, and turn the outcome
 * into a success or a failure action that the reducers store.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { requireSuccess } from '@/core/http/envelope';
import { latest, latestPer } from '@/core/store/workers';
import { getAlertLogsAPI } from '@/features/data/alertLogs/api/alertLogs';
import { getNotificationsAPI } from './api/notifications';
import { getLoggedTypes } from './getLoggedTypes';
import * as actions from './state/actions';
import { initialState } from './state/alert';
import { getNotifications, getNotificationsFailed, getNotificationsSuccess } from './state/notifications';

const alertLogWorker = latest(actions.getAlertLogs, async ({ options }, { dispatch, getState, signal }) => {
  try {
    // Falls back to the initial state when the store holds no `alert`.
    const { alert = initialState } = getState();
    // Spread order matters: `options` may override the stored paging, but not the filters, types
    // or account below it. A label without types throws inside this `try`, so it too ends as a
    // failure.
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
    // Has to come before the dispatch, or an answer that refuses would be stored as a log.
    requireSuccess(alerts.results);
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
    // Strictly null: with `undefined` the fetch goes ahead without a period. A push is found by
    // its id and needs none.
    if (timeRange === null && !notificationId) return;
    try {
      // `payload` comes after the stored filters so that its values win, including the nulls with
      // which a push switches them off.
      const answer = await getNotificationsAPI({
        accountIds: filters?.accountIds,
        vehicles: filters?.vehicleIds,
        ...timeRange,
        subtypes: filters?.alerts,
        ...payload,
        signal,
      });
      // `notificationId` goes back with the answer because the reducers tell by it whether the
      // list or a push is meant; `concat` decides between adding and replacing.
      dispatch(getNotificationsSuccess({ result: answer?.result, concat, notificationId }));
    } catch (error) {
      dispatch(getNotificationsFailed({ subtype, notificationId, error }));
    }
  },
);

export const alertWorkers = [alertLogWorker, notificationWorker];
