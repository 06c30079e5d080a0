/*
 * Says how each portal action changes the alert state. A handler returns just the top-level keys
 * it changes. Where such a key holds an object whose other fields must survive, as address and
 * showDetailsForAlert do, the handler spreads the old object itself.
 */
import { casesOf } from '@/core/store/caseReducer';
import type { AlertState } from '../state/alert';
import {
  clearAlertLogsForDetails,
  getAddressForLoc,
  getAddressForLocFailure,
  getAddressForLocSuccess,
  getAlertLogCountsFailure,
  getAlertLogCountsSuccess,
  getRelatedAlerts,
  getVehicleForPreviewAlert,
  getVehicleForPreviewAlertFailure,
  setAlertAsResolved,
  setAlertAsResolvedFailed,
  setAlertAsResolvedSuccess,
  setMoreKeysInAlert,
  toggleAlertDetailsWindow,
  toggleAlertResolveDialog,
} from './actions';

const on = casesOf<AlertState>();
/**
 * Ends an address lookup either way: fetchedAdd is also true after a failure, so it means
 * "finished", not "found". It is spread last to win over the flags of the old address.
 */
const LOOKED_UP = { fetchingAdd: false, fetchedAdd: true };

/**
 * A new request clears what the former one left: resolving drops the old error, and asking for
 * related alerts empties the logs. A preview that fails without a text stores true as its error,
 * so the field is truthy after any failure.
 */
export const portalCases = [
  on(clearAlertLogsForDetails, () => ({ alertLogsForDetails: null })),
  on(getAlertLogCountsSuccess, (_, { alertCounts }) => ({ alertCounts })),
  on(getAlertLogCountsFailure, (_, { error }) => ({ error })),
  on(setMoreKeysInAlert, (state, { payload }) => ({
    showDetailsForAlert: { ...state.showDetailsForAlert, ...payload },
  })),
  on(toggleAlertDetailsWindow, (_, { showDetails }) => ({ showAlertDetails: showDetails })),
  on(setAlertAsResolved, () => ({ settingResolved: true, resolvedError: null })),
  on(setAlertAsResolvedSuccess, () => ({ settingResolved: false, resolvedError: null })),
  on(setAlertAsResolvedFailed, (_, { error }) => ({ settingResolved: false, resolvedError: error })),
  on(toggleAlertResolveDialog, (_, { payload }) => ({ alertResolveDialogOpen: payload })),
  on(getAddressForLoc, ({ address }) => ({
    address: { ...address, fetchingAdd: true, fetchedAdd: false },
  })),
  on(getAddressForLocSuccess, (state, { address }) => ({
    address: { ...state.address, endLocAddress: address, ...LOOKED_UP },
  })),
  on(getAddressForLocFailure, ({ address }, { error }) => ({
    address: { ...address, error, ...LOOKED_UP },
  })),
  on(getRelatedAlerts, () => ({ relatedAlerts: { isLoading: true, error: false, logs: [] } })),
  on(getVehicleForPreviewAlert, () => ({ previewAlertVehicle: { isLoading: true, error: false } })),
  on(getVehicleForPreviewAlertFailure, (_, { payload }) => ({
    previewAlertVehicle: { isLoading: false, error: payload || true },
  })),
];
