import { within } from '../state/cases/on';
import { initialState } from '../state/initialState';
import {
  resetVehcileSummary,
  setVehicleSummaryAdBlueAlerts,
  setVehicleSummaryFuelAlerts,
  setVehicleSummaryTime,
  setVehicleSummaryVehicleId,
} from './summaryActions';

const onSummary = within('vehicleSummary');

export const summariesCases = [
  onSummary(setVehicleSummaryVehicleId, (_, { vehicle }) => ({ selectedVehicle: vehicle })),
  onSummary(setVehicleSummaryTime, (_, { obj }) => obj),
  onSummary(resetVehcileSummary, ({ time }) => ({ ...initialState.vehicleSummary, time })),
  onSummary(setVehicleSummaryFuelAlerts, (_, { data }) => ({ showFuelAlert: data })),
  onSummary(setVehicleSummaryAdBlueAlerts, (_, { data }) => ({ showAdBlueAlert: data })),
];
