/*
 * Loads a vehicle's fault history, turns its entries into rows, and sends the same rows two ways:
 * to getDtcInfo, which looks up their descriptions, and to the history's own success action.
 */
import { dropNulls } from '@/core/http/dropNulls';
import { latest } from '@/core/store/workers';
import { getVehicleDtcHistoryAPI } from '../api/getVehicleDtcHistory';
import { listHistoryRow } from '../codeStrings';
import * as actions from '../state/actions';

export const historyWorker = latest(actions.getDtcHistory, async ({ options }, { dispatch, signal }) => {
  const { manufacturer, protocol, vehicleId, emissionStandard } = options;
  try {
    const { result } = await getVehicleDtcHistoryAPI(options, signal);
    // An empty array passes and gives an empty history; an answer without a list ends in the catch
    // below.
    if (!Array.isArray(result)) throw new Error('The answer holds no history');
    const rows = (dropNulls(result) ?? []).map(listHistoryRow);
    dispatch(
      actions.getDtcInfo(rows, manufacturer, protocol, vehicleId, emissionStandard, {
        isGettingHistory: true,
      }),
    );
    dispatch(actions.getDtcHistorySuccess(rows));
  } catch (failure) {
    dispatch(actions.getDtcHistoryFailed(failure));
  }
});
