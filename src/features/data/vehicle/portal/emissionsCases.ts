/*
 * Keeps the CO2 switches and the total of fuel consumed in one part of the state. Both switches
 * for a single vehicle also turn the total view off, so leaving the single view doesn't bring the
 * total back by itself.
 */
import { within } from '../state/cases/on';
import * as actions from './emissionsActions';

const on = within('CO2Emission');

export const emissionCases = [
  on(actions.setCO2TotalVehicleEnable, () => ({ co2TotalVehicles: true })),
  on(actions.setCO2TotalVehicleDisable, () => ({ co2TotalVehicles: false })),
  on(actions.setCO2IndividuallVehicleEnable, () => ({ co2IndividualVehicle: true, co2TotalVehicles: false })),
  on(actions.setCO2IndividualVehicleDisable, () => ({
    co2IndividualVehicle: false,
    co2TotalVehicles: false,
  })),
  on(actions.getTotalFuelConsumed, () => ({ loading: true })),
  on(actions.getTotalFuelConsumedSuccess, (_, { data }) => ({
    loading: false,
    totalFuelConsumed: data?.total_fuel_consumed,
  })),
  on(actions.getTotalFuelConsumedFailed, (_, { error }) => ({ loading: false, error })),
];
