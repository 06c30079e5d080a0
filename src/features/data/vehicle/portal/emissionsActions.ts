/*
 * Actions for the fleet's fuel consumption and for the switches between the CO2 views of all
 * vehicles and of a single one. The switches carry no data; the name of the action says it all.
 */
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';

/**
 * The page number and size are required here, on top of the list's own filters.
 */
export const getTotalFuelConsumed = flatAction(
  'vehicle/GET_TOTAL_FUEL_CONSUMED',
  (body: VehicleListQuery & { pnum: number; psize: number }, options?: object) => ({ body, options }),
);
export const getTotalFuelConsumedSuccess = flatAction(
  'vehicle/GET_TOTAL_FUEL_CONSUMED_SUCCESS',
  (data?: { total_fuel_consumed?: number }) => ({ data }),
);
export const getTotalFuelConsumedFailed = failureAction('vehicle/GET_TOTAL_FUEL_CONSUMED_FAILED');
export const setCO2TotalVehicleEnable = flatAction('vehicle/SET_CO2_TOTAL_VEHICLE_ENABLED');
export const setCO2TotalVehicleDisable = flatAction('vehicle/SET_CO2_TOTAL_VEHICLE_DISABLED');
export const setCO2IndividuallVehicleEnable = flatAction('vehicle/SET_CO2_INDIVIDUAL_VEHICLE_ENABLED');
export const setCO2IndividualVehicleDisable = flatAction('vehicle/SET_CO2_INDIVIDUAL_VEHICLE_DISABLED');
