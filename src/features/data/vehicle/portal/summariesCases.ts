import { within } from '../state/cases/on';
import { initialState } from '../state/initialState';
import * as actions from './summaryActions';

const onSummary = within('vehicleSummary');

export const summariesCases = [
  onSummary(actions.setVehicleSummaryVehicleId, (_, { vehicle }) => ({ selectedVehicle: vehicle })),
  onSummary(actions.setVehicleSummaryTime, (_, { obj }) => obj),
  onSummary(actions.resetVehcileSummary, ({ time }) => ({ ...initialState.vehicleSummary, time })),
  onSummary(actions.setVehicleSummaryFuelAlerts, (_, { data }) => ({ showFuelAlert: data })),
  onSummary(actions.setVehicleSummaryAdBlueAlerts, (_, { data }) => ({ showAdBlueAlert: data })),

  onSummary(actions.getVehicleSummary, () => ({ loading: true })),
  onSummary(actions.getVehicleSummarySuccess, ({ data }, { result }) => ({
    loading: false,
    data: { ...data, summaryData: result },
  })),
  onSummary(actions.getVehicleSummaryFailed, ({ data }, { error }) => ({
    loading: false,
    error,
    data: { ...data, summaryData: {} },
  })),

  onSummary(actions.getVehicleSummaryBehaviourData, ({ data }) => ({
    data: { ...data, behaviourDataLoader: true },
  })),
  onSummary(actions.setVehicleSummaryBehaviourDataSuccess, (held, { data }) => ({
    data: { ...held.data, behaviourDataLoader: false, behaviourData: data },
  })),
  onSummary(actions.setVehicleSummaryBehaviourDataFailed, ({ data }, { error }) => ({
    data: { ...data, behaviourDataLoader: false, behaviourData: {} },
    error,
  })),

  onSummary(actions.getVehicleSummaryFuelAlerts, ({ fuelData }) => ({
    fuelData: { ...fuelData, loading: true },
  })),
  onSummary(actions.getVehicleSummaryFuelAlertsSuccess, (_, { data }) => ({
    fuelData: { loading: false, data },
  })),
  onSummary(actions.getVehicleSummaryFuelAlertsFailed, (_, { error }) => ({
    fuelData: { loading: false, data: {} },
    error,
  })),

  onSummary(actions.getVehicleSummaryAdBlueAlerts, ({ adBlueData }) => ({
    adBlueData: { ...adBlueData, loading: true },
  })),
  onSummary(actions.getVehicleSummaryAdBlueAlertsSuccess, (_, { data }) => ({
    adBlueData: { loading: false, data },
  })),
  onSummary(actions.getVehicleSummaryAdBlueAlertsFailed, (_, { error }) => ({
    adBlueData: { loading: false, data: {} },
    error,
  })),
];
