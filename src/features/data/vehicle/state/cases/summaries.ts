import * as actions from '../actions/summaries';
import { failedWith } from '../initialState';
import { within } from './on';

const onHistory = within('historySummary');
const onModes = within('drvHistorySummary');
const onSummary = within('vehicleSummary');

const answered = <Summary>(
  held: { data?: Record<string, Summary> },
  vehicleId: string,
  summary: Summary,
) => ({
  loading: false,
  data: { ...held.data, [vehicleId]: summary },
});

export const summaryCases = [
  onHistory(actions.getHistorySummary, () => ({ loading: true, error: null, data: {} })),
  onHistory(actions.getHistorySummarySuccess, (held, { result, vehicleId }) =>
    answered(held, vehicleId, result),
  ),
  onHistory(actions.getHistorySummaryFailed, (held, { error, vehicleId }) => ({
    ...answered(held, vehicleId, {}),
    error: failedWith(error).error,
  })),

  onModes(actions.getDRVHistorySummary, () => ({ loading: true, error: null, data: {} })),
  onModes(actions.getDRVHistorySummarySuccess, (held, { result }) =>
    answered(held, result.vehicleId, result.data),
  ),
  onModes(actions.getDRVHistorySummaryFailed, (held, { error, vehicleId }) => ({
    ...answered(held, vehicleId, {}),
    error: failedWith(error).error,
  })),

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
