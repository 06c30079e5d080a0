import { apiWithRetry } from '@/core/http/apiWithRetry';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';
import { getDRVSummary, getVehicleSummaryAPI } from '../api/summaries';
import { type BehaviourRow, formatBehaviouralSummaryData } from '../formatBehaviouralSummaryData';
import { parseDRVSummary } from '../parseDRVSummary';
import {
  ADBLUE_ALERTS,
  BEHAVIOUR_ALERTS,
  createRequiredBodyForBehaviourData,
  FUEL_ALERTS,
} from '../queries/behaviour';
import { simplifyPercentages } from '../simplifyPercentages';
import * as actions from '../state/actions/summaries';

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

export const summaryWorkers = [
  latest(
    actions.getHistorySummary,
    async ({ options: { mixpanel, ...options } }, { dispatch, isOver, signal }) => {
      const { vid, start, end } = options;
      try {
        const request = { ...options, vid: getDemoAwareVehicleId(vid, 'location') };
        const began = Date.now();
        const summary = await apiWithRetry(() => getVehicleSummaryAPI(request, signal), isOver);
        mixpanel?.track('Vehicle Summary API Called From Map Page', {
          time_consumed: `${Date.now() - began} ms`,
          start_time: start,
          vehicle_id: vid,
          end_time: end,
        });
        dispatch(actions.getHistorySummarySuccess(simplifyPercentages(summary ?? {}), vid));
      } catch (error) {
        dispatch(actions.getHistorySummaryFailed(error, vid));
      }
    },
  ),

  latest(actions.getVehicleSummary, async ({ options }, { dispatch, signal }) => {
    try {
      dispatch(actions.getVehicleSummarySuccess({ ...(await getVehicleSummaryAPI(options, signal)) }));
    } catch (error) {
      dispatch(actions.getVehicleSummaryFailed(error));
    }
  }),

  ...alertSummaryWorkers,

  latest(actions.getDRVHistorySummary, async ({ options }, { dispatch, signal }) => {
    const { vehicleId } = options;
    try {
      const data = parseDRVSummary(await getDRVSummary(options, signal), vehicleId);
      dispatch(actions.getDRVHistorySummarySuccess({ data, vehicleId }));
    } catch (error) {
      dispatch(actions.getDRVHistorySummaryFailed(error, vehicleId));
    }
  }),
];
