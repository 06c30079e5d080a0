import { createAction } from '@reduxjs/toolkit';

export interface GetVehicleByIdOptions {
  /** Also fetches the specification of the first vehicle. */
  getSpecs?: boolean;
}

export const getVehicleById = createAction(
  'vehicle/GET_VEHICLE_BY_ID',
  (vehicleIds: string[], options: GetVehicleByIdOptions = {}) => ({ payload: { vehicleIds, options } }),
);
