/*
 * Answers each report request with one success or one failure action. The utilization and mileage
 * reports run as dashboard queries and insist on a vehicle id first; the hub, odometer and
 * stoppage reports call their own endpoints. Whatever is thrown inside a try, by a check or by the
 * request, reaches the failure action of the same report. The signal goes along with every
 * request, so that a request can be aborted from outside.
 */
import { latest } from '@/core/store/workers';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { getHubStoppageReportAPI, getOdoReportAPI, getVehicleHubReportAPI } from '../api/reports';
import { VehicleMileageReportQuery } from '../queries/mileageReport';
import { VehicleUtilizationQuery } from '../queries/utilization';
import * as actions from '../state/actions/reports';
import type { MileageRow, UtilizationRow } from '../types/reports';

export const reportWorkers = [
  latest(actions.getVehicleUtilization, async ({ filters }, { dispatch, signal }) => {
    try {
      // Without its vehicle the query would add up the whole fleet.
      if (!filters.vehicleId) throw new Error('Vehicle Id is not available');
      // Built only after the check above, so a missing id fails without a request being sent.
      const query = VehicleUtilizationQuery(filters);
      const answer = await runDashboardQuery<UtilizationRow>(
        query,
        { vehicleId: String(filters.vehicleId) },
        [],
        { signal },
      );
      // An answer without a result is thrown as it came, so the failure action may carry a plain
      // object or undefined instead of an Error.
      if (!answer?.result) throw answer;
      // Only the first row counts. An empty or absent output gives undefined, which is still a
      // success.
      dispatch(actions.getVehicleUtilizationSuccess(answer.result.output?.[0]));
    } catch (error) {
      dispatch(actions.getVehicleUtilizationFailure(error));
    }
  }),

  latest(actions.getVehicleMileageReport, async ({ options }, { dispatch, signal }) => {
    const { vehicleId, start, end, pnum, psize, isElectricVehicle } = options;
    try {
      if (!vehicleId) throw new Error('Vehicle Id is not available');
      const parameters = { startTime: start, endTime: end, vehicleId: String(vehicleId), pnum, psize };
      const query = VehicleMileageReportQuery(isElectricVehicle);
      const answer = await runDashboardQuery<MileageRow>(query, parameters, [], { signal });
      if (!answer?.result) throw answer;
      // The id goes on as the caller gave it, not as the string that the query received.
      dispatch(actions.getVehicleMileageReportSuccess({ result: answer.result, vehicleId }));
    } catch (error) {
      dispatch(actions.getVehicleMileageReportFailed(error));
    }
  }),

  latest(actions.getVehicleHubReport, async ({ options }, { dispatch, signal }) => {
    try {
      const { reports, paging } = await getVehicleHubReportAPI(options, signal);
      dispatch(actions.getVehicleHubReportSuccess({ result: reports, accountId: options.accountId, paging }));
    } catch (error) {
      dispatch(actions.getVehicleHubReportFailed(error));
    }
  }),

  latest(actions.getOdoReport, async ({ options }, { dispatch, signal }) => {
    try {
      const result = await getOdoReportAPI(options, signal);
      // Unlike the two hub reports, this one hands the whole result on, and reads the paging from
      // it without failing when there is none.
      dispatch(actions.getOdoReportSuccess(result, options.accountId, result?.paging));
    } catch (error) {
      dispatch(actions.getOdoReportFailed(error, options.accountId));
    }
  }),

  latest(actions.getHubStoppageReport, async ({ options }, { dispatch, signal }) => {
    try {
      const { reports, paging } = await getHubStoppageReportAPI(options, signal);
      dispatch(
        actions.getHubStoppageReportSuccess({ result: reports, accountId: options.accountId, paging }),
      );
    } catch (error) {
      dispatch(actions.getHubStoppageReportFailed(error));
    }
  }),
];
