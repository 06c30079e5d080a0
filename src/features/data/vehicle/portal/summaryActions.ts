import { flatAction } from '@/core/store/flatAction';
import type { VehicleSummaryState } from '@/features/data/vehicle/types/summaries';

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
