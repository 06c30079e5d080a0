/*
 * Loads the two kinds of history summary and files each outcome under the vehicle id that the
 * caller asked with. The history summary may be requested from a substitute id, is retried through
 * a helper and has its duration tracked. The DRV summary is requested once and parsed before it is
 * dispatched.
 */
import { apiWithRetry } from '@/core/http/apiWithRetry';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { getDRVSummary, getVehicleSummaryAPI } from '../api/summaries';
import { parseDRVSummary } from '../parseDRVSummary';
import { simplifyPercentages } from '../simplifyPercentages';
import * as actions from '../state/actions/summaries';

export const summaryWorkers = [
  latest(
    actions.getHistorySummary,
    async ({ options: { mixpanel, ...options } }, { dispatch, isOver, signal }) => {
      const { vid, start, end } = options;
      try {
        // Only the request gets the demo-aware id; tracking and both outcomes keep vid, under
        // which the caller looks for them.
        const request = { ...options, vid: getDemoAwareVehicleId(vid, 'location') };
        const began = Date.now();
        const summary = await apiWithRetry(() => getVehicleSummaryAPI(request, signal), isOver);
        // The time spans all attempts. A request that fails in the end skips this and is not
        // tracked.
        mixpanel?.track('Vehicle Summary API Called From Map Page', {
          time_consumed: `${Date.now() - began} ms`,
          start_time: start,
          vehicle_id: vid,
          end_time: end,
        });
        // An absent summary becomes an empty object and counts as a success.
        dispatch(actions.getHistorySummarySuccess(simplifyPercentages(summary ?? {}), vid));
      } catch (error) {
        dispatch(actions.getHistorySummaryFailed(error, vid));
      }
    },
  ),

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
