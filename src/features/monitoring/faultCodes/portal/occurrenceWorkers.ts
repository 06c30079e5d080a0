/*
 * Fetches the vehicles that had a code, and the log of one code on one vehicle. Each worker passes
 * its signal to the request and ends in a success or a failure action, which `portalCases` applies
 * to the state.
 */
import { latest } from '@/core/store/workers';
import { getDtcHistoryByCodeAPI } from '@/features/data/vehicle/portal/getDtcHistoryByCode';
import * as actions from './actions';
import { getVehiclesHavingDtcAPI } from './getVehiclesHavingDtc';

/** When and where codes were raised. */
export const occurrenceWorkers = [
  latest(actions.getVehiclesHavingDtc, async ({ body }, { dispatch, signal }) => {
    try {
      const { result } = await getVehiclesHavingDtcAPI(body, signal);
      dispatch(actions.getVehiclesHavingDtcSuccess(body.code, result));
    } catch (failure) {
      dispatch(actions.getVehiclesHavingDtcFailed(failure));
    }
  }),

  latest(actions.getDtcLogs, async ({ code, vehicleId, pnum, options }, { dispatch, signal }) => {
    try {
      // The options are spread last and so win over the fields before them, but the answer is
      // filed under the action's own `vehicleId` and `code`.
      const { dtc_log, paging } = await getDtcHistoryByCodeAPI(
        { vehicleId, codeString: code, pnum, ...options },
        signal,
      );
      dispatch(actions.getDtcLogsSuccess(dtc_log, paging, vehicleId, code));
    } catch (failure) {
      dispatch(actions.getDtcLogsFailed(failure, vehicleId));
    }
  }),
];
