import { failureAction, flatAction } from '@/core/store/flatAction';
import type { VehicleSpan } from '../types/history';
import type {
  BehaviourSummary,
  HistorySummary,
  SummaryRequest,
  VehicleSummaryState,
} from '../types/summaries';

export const setVehicleSummaryVehicleId = flatAction(
  'vehicle/SET_VEHICLE_SUMMARY_ID',
  (vehicle: unknown) => ({ vehicle }),
);

export const setVehicleSummaryTime = flatAction(
  'vehicle/SET_VEHICLE_SUMMARY_TIME',
  (obj: Partial<VehicleSummaryState>) => ({ obj }),
);

export const resetVehcileSummary = flatAction('vehicle/RESET_VEHICLE_SUMMARY');

export const setVehicleSummaryFuelAlerts = flatAction(
  'vehicle/SET_VEHICLE_SUMMARY_FUEL_ALERTS',
  (data: boolean) => ({ data }),
);

export const setVehicleSummaryAdBlueAlerts = flatAction(
  'vehicle/SET_VEHICLE_SUMMARY_ADBLUE_ALERTS',
  (data: boolean) => ({ data }),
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
