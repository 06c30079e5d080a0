/*
 * Each worker here answers one action with a request and then with that action's success or
 * failure: the vehicles having a code, the log of one code in one vehicle, and a vehicle's whole
 * history. The history worker also passes its rows on to getDtcInfo, so that their descriptions
 * are looked up.
 */
import { latest } from '@/core/store/workers';
import { getDtcHistoryByCodeAPI } from '@/features/data/vehicle/api/getDtcHistoryByCode';
import { getVehicleDtcHistoryAPI } from '../api/getVehicleDtcHistory';
import { getVehiclesHavingDtcAPI } from '../api/getVehiclesHavingDtc';
import { listHistoryRow } from '../codeStrings';
import * as actions from '../state/actions';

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
      // The options are spread last, so a vehicleId, codeString or pnum among them would win over
      // the action's own.
      const { dtc_log, paging } = await getDtcHistoryByCodeAPI(
        { vehicleId, codeString: code, pnum, ...options },
        signal,
      );
      dispatch(actions.getDtcLogsSuccess(dtc_log, paging, vehicleId, code));
    } catch (failure) {
      dispatch(actions.getDtcLogsFailed(failure, vehicleId));
    }
  }),

  latest(actions.getDtcHistory, async ({ options }, { dispatch, signal }) => {
    const { manufacturer, protocol, vehicleId, emissionStandard } = options;
    try {
      const { result } = await getVehicleDtcHistoryAPI(options, signal);
      if (!Array.isArray(result)) throw new Error('The answer holds no history');
      const rows = result.map(listHistoryRow);
      // The flag isGettingHistory keeps the info worker from storing these past codes as the
      // vehicle's current summary.
      dispatch(
        actions.getDtcInfo(rows, manufacturer, protocol, vehicleId, emissionStandard, {
          isGettingHistory: true,
        }),
      );
      dispatch(actions.getDtcHistorySuccess(rows));
    } catch (failure) {
      dispatch(actions.getDtcHistoryFailed(failure));
    }
  }),
];
