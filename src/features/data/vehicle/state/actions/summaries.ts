import { failureAction, flatAction } from '@/core/store/flatAction';
import type { VehicleSpan } from '@/features/data/vehicle/types/history';
import type {
  BehaviourSummary,
  DRVSummary,
  DRVSummaryRequest,
  HistorySummary,
  HistorySummaryRequest,
  SummaryRequest,
} from '@/features/data/vehicle/types/summaries';

export const getHistorySummary = flatAction(
  'vehicle/GET_HISTORY_SUMMARY',
  (options: HistorySummaryRequest) => ({ options }),
);
export const getHistorySummarySuccess = flatAction(
  'vehicle/GET_HISTORY_SUMMARY_SUCCESS',
  (result: HistorySummary, vehicleId: string) => ({ result, vehicleId }),
);
export const getHistorySummaryFailed = flatAction(
  'vehicle/GET_HISTORY_SUMMARY_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);

export const getDRVHistorySummary = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY',
  (options: DRVSummaryRequest) => ({ options }),
);
export const getDRVHistorySummarySuccess = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY_SUCCESS',
  (result: { data: DRVSummary; vehicleId: string }, vehicleId?: string) => ({ result, vehicleId }),
);
export const getDRVHistorySummaryFailed = flatAction(
  'vehicle/GET_DRV_HISTORY_SUMMARY_FAILED',
  (error: unknown, vehicleId: string) => ({ error, vehicleId }),
);

// The operator's web portal shares these types, "vehcile" included.
export const getVehicleSummary = flatAction('vehcile/GET_VEHICLE_SUMMARY', (options: SummaryRequest) => ({
  options,
}));
export const getVehicleSummarySuccess = flatAction(
  'vehcile/GET_VEHICLE_SUMMARY_SUCCESS',
  (result: HistorySummary) => ({ result }),
);
export const getVehicleSummaryFailed = failureAction('vehcile/GET_VEHICLE_SUMMARY_FAILED');
export const getVehicleSummaryBehaviourData = flatAction(
  'vehicle/GET_VEHICLE_SUMMARY_BEHAVIOURAL_DATA',
  (options: VehicleSpan) => ({ options }),
);
export const setVehicleSummaryBehaviourDataSuccess = flatAction(
  'vehicle/SET_VEHICLE_SUMMARY_BEHAVIOURAL_SUCCESS',
  (data: BehaviourSummary) => ({ data }),
);
export const setVehicleSummaryBehaviourDataFailed = failureAction(
  'vehicle/SET_VEHICLE_SUMMARY_BEHAVIOURAL_FAILED',
);

export const getVehicleSummaryFuelAlerts = flatAction(
  'vehicle/GET_VEHICLE_SUMMARY_FUEL_ALERT',
  (options: VehicleSpan) => ({ options }),
);
export const getVehicleSummaryFuelAlertsSuccess = flatAction(
  'vehicle/GET_VEHICLE_SUMMARY_FUEL_ALERT_SUCCESS',
  (data: BehaviourSummary) => ({ data }),
);
export const getVehicleSummaryFuelAlertsFailed = failureAction(
  'vehicle/GET_VEHICLE_SUMMARY_FUEL_ALERT_FAILED',
);
export const getVehicleSummaryAdBlueAlerts = flatAction(
  'vehicle/GET_VEHICLE_SUMMARY_ADBLUE_ALERT',
  (options: VehicleSpan) => ({ options }),
);
export const getVehicleSummaryAdBlueAlertsSuccess = flatAction(
  'vehicle/GET_VEHICLE_SUMMARY_ADBLUE_ALERT_SUCCESS',
  (data: BehaviourSummary) => ({ data }),
);
export const getVehicleSummaryAdBlueAlertsFailed = failureAction(
  'vehicle/GET_VEHICLE_SUMMARY_ADBLUE_ALERT_FAILED',
);
