import { latest } from '@/core/store/workers';
import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';
import { getVehicleSummaryAPI } from '../api/summaries';
import {
  ADBLUE_ALERTS,
  BEHAVIOUR_ALERTS,
  createRequiredBodyForBehaviourData,
  FUEL_ALERTS,
} from './behaviourQueries';
import { type BehaviourRow, formatBehaviouralSummaryData } from './formatBehaviouralSummaryData';
import * as actions from './summaryActions';

const ALERT_SUMMARIES = [
  {
    types: BEHAVIOUR_ALERTS,
    request: actions.getVehicleSummaryBehaviourData,
    success: actions.setVehicleSummaryBehaviourDataSuccess,
    failure: actions.setVehicleSummaryBehaviourDataFailed,
  },
  {
    types: FUEL_ALERTS,
    request: actions.getVehicleSummaryFuelAlerts,
    success: actions.getVehicleSummaryFuelAlertsSuccess,
    failure: actions.getVehicleSummaryFuelAlertsFailed,
  },
  {
    types: ADBLUE_ALERTS,
    request: actions.getVehicleSummaryAdBlueAlerts,
    success: actions.getVehicleSummaryAdBlueAlertsSuccess,
    failure: actions.getVehicleSummaryAdBlueAlertsFailed,
  },
];

const alertSummaryWorkers = ALERT_SUMMARIES.map(({ types, request, success, failure }) =>
  latest<ReturnType<typeof request>>(request, async ({ options }, { dispatch, signal }) => {
    try {
      const body = createRequiredBodyForBehaviourData(types, options, options.vid);
      const results = (await fetchDashboardData<BehaviourRow>({ body, signal }))?.result;
      dispatch(success(Array.isArray(results) ? formatBehaviouralSummaryData(results, types) : {}));
    } catch (error) {
      dispatch(failure(error));
    }
  }),
);

export const vehicleSummaryWorkers = [
  latest(actions.getVehicleSummary, async ({ options }, { dispatch, signal }) => {
    try {
      dispatch(actions.getVehicleSummarySuccess({ ...(await getVehicleSummaryAPI(options, signal)) }));
    } catch (error) {
      dispatch(actions.getVehicleSummaryFailed(error));
    }
  }),

  ...alertSummaryWorkers,
];
