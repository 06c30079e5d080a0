/*
 * Keeps the state of the alert log, of the period and types chosen on the alerts screen, and of
 * the alert being looked at. Cases made with `on` return just the fields that they change, or
 * `undefined` to change nothing, while the end of a session brings back the whole initial state.
 * The log worker reads its filters and paging from here and reports back through the fetch
 * actions.
 */
import { endOfDay, startOfDay, subDays } from 'date-fns';
import type { AlertLog } from '@/core/records/alert';
import { accountChanged } from '@/core/store/accountChanged';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { sessionEnded } from '@/core/store/sessionEnded';
import { openNightDrivingModal } from '@/features/customers/accounts/state/alertConfig';
import type { AlertLogsResult } from '@/features/data/alertLogs/api/alertLogs';
import { portalCases } from '../portal/alertCases';
import * as actions from './actions';

export interface AlertState {
  /**
   * Filters of the log; the types chosen on the alerts screen are kept apart, in
   * `selectedFilters`.
   */
  alertFilters: actions.StoredAlertFilters;
  showAlertDetails: boolean;
  openNightDrivingModal: boolean;
  alertsTime: actions.AlertsTime;
  /**
   * Once true, `setDefaultAlertsTime` has no effect.
   */
  isTimePicked?: boolean;
  /** The types chosen on the alerts screen; none means all. */
  selectedFilters: readonly string[];
  relatedAlerts: { isLoading: boolean; error?: unknown; logs: AlertLog[] };
  alertCounts?: unknown;
  error?: unknown;
  /** Chooses the types that the log is asked for, by itself or through `alertTypes`. */
  selectedlable?: actions.AlertLabel;
  /** By label. */
  alertTypes?: Record<string, readonly string[]>;
  /**
   * This and `gotAlerts` are set together when a fetch ends: false and true after an answer, both
   * false after a failure.
   */
  gettingAlerts?: boolean;
  gotAlerts?: boolean;
  alertLogs?: AlertLogsResult;
  alertLogsForDetails?: AlertLogsResult | null;
  showDetailsForAlert?: Record<string, unknown> | null;
  settingResolved?: boolean;
  resolvedError?: string | null;
  alertResolveDialogOpen?: boolean;
  address?: { endLocAddress?: string; fetchingAdd: boolean; fetchedAdd: boolean; error?: unknown };
  previewAlertVehicle?: { isLoading: boolean; error: boolean | string };
  noLoader?: boolean;
}

/**
 * Runs from the start of yesterday to the end of today in local time: at 15:00 on the 10th, from
 * 00:00 on the 9th to 23:59:59.999 on the 10th.
 */
export const getLastTwoDays = (now: number): actions.AlertsTime => ({
  startTime: startOfDay(subDays(now, 1)).getTime(),
  endTime: endOfDay(now).getTime(),
  timeString: 'Last 2 days',
});

/**
 * `Date.now()` is read once, when this module is first evaluated. The period of a later day
 * reaches the state through `setDefaultAlertsTime`.
 */
export const initialState: AlertState = {
  alertFilters: {},
  showAlertDetails: false,
  openNightDrivingModal: false,
  alertsTime: getLastTwoDays(Date.now()),
  selectedFilters: [],
  relatedAlerts: { isLoading: false, error: false, logs: [] },
};

const on = casesOf<AlertState>();
/**
 * Shared by the log and the details, so that either answer ends the fetch in the same way.
 */
const ANSWERED = { gettingAlerts: false, gotAlerts: true };

export const alertReducer = caseReducer(initialState, [
  // The module outlives a session.
  [sessionEnded.type, () => initialState],
  on(accountChanged, () => ({ selectedFilters: initialState.selectedFilters })),

  on(actions.setAlertTypes, (_, { alertTypes }) => ({ alertTypes })),
  on(actions.setAlertFilters, (state, { filters, noLoader }) => {
    // A shallow merge: `{ verified: false }` leaves a stored `selectedTimeRange` in place. Stored
    // keys also keep their order, so setting the same values again gives the same JSON and the log
    // stays.
    const alertFilters = { ...state.alertFilters, ...filters };
    // The log answers the filters that it was fetched for, and no others.
    const isSame = JSON.stringify(alertFilters) === JSON.stringify(state.alertFilters);
    // Dropping the log drops its paging too, which the worker would otherwise send along with the
    // next fetch under the new filters.
    return { alertFilters, noLoader, alertLogs: isSame ? state.alertLogs : undefined };
  }),
  on(actions.setSelectedLabel, (_, { label }) => ({ selectedlable: label })),
  on(actions.getAlertLogs, () => ({ gettingAlerts: true })),
  on(actions.getAlertLogsSuccess, (_, { alerts }) => ({ alertLogs: alerts, ...ANSWERED })),
  on(actions.getAlertLogsFailure, (_, { error }) => ({ error, gettingAlerts: false, gotAlerts: false })),
  on(actions.setAlertsForDetails, (_, { alerts }) => ({ alertLogsForDetails: alerts, ...ANSWERED })),

  on(actions.setAlertsFiltersTime, (_, { value }) => ({ alertsTime: value, isTimePicked: true })),
  on(actions.setDefaultAlertsTime, ({ alertsTime, isTimePicked }, { value }) =>
    isTimePicked || value.endTime === alertsTime.endTime ? undefined : { alertsTime: value },
  ),
  on(actions.setAlertsFilters, (_, { filters }) => ({ selectedFilters: filters })),
  on(openNightDrivingModal, (state) => ({ openNightDrivingModal: !state.openNightDrivingModal })),

  on(actions.setAlertDetails, (_, { alert }) => ({ showDetailsForAlert: alert })),
  on(actions.getRelatedAlertsSuccess, (_, { payload }) => ({
    relatedAlerts: { isLoading: false, error: false, logs: payload?.logs ?? [] },
  })),
  on(actions.getRelatedAlertsFailure, (_, { payload }) => ({
    relatedAlerts: { isLoading: false, error: payload?.error, logs: [] },
  })),
  ...portalCases,
]);
