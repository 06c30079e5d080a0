import { flatAction } from '@/core/store/flatAction';
import type { KeyAndValue } from '../state/actions';

export const setVehicleSummaryLoading = flatAction(
  'dtc/SET_CODE_SUMMARY_FOR_VEHICLE_LOADING_STATE',
  (vehicleId: string) => ({ vehicleId }),
);

export const setTripSummaryLoading = flatAction(
  'dtc/SET_CODE_SUMMARY_FOR_TRIP_LOADING_STATE',
  (tripId: string) => ({ tripId }),
);

export const getDtcCodesByTrip = flatAction('dtc/GET_DTC_CODES_BY_TRIP', (tripId: string) => ({ tripId }));

export const getDtcCodesByTripFailed = flatAction(
  'dtc/GET_DTC_CODES_BY_TRIP_FAILED',
  (error: unknown, tripId: string) => ({ error, tripId }),
);

export const resetDtcLogs = flatAction('dtc/RESET_DTC_LOGS', (vehicleId: string, code: string) => ({
  vehicleId,
  code,
}));

export const changeKeyValue = flatAction('dtc/CHANGE_KEY_VALUE', (...[key, value]: KeyAndValue) => ({
  key,
  value,
}));

export const SetUseForMapV2 = flatAction('dtc/SET_USE_FOR_MAP_V2', (payload: boolean) => ({ payload }));
