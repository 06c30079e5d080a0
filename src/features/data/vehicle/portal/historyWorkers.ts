/*
 * Fetches the history for `getAllHistory`, turns it into a path and dispatches the result or the
 * failure. The demo-aware id is written after the body because it has to replace the `vid` in it.
 */
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { fetchVehicleHistory } from '@/features/data/positionHistory/api/fetchVehicleHistory';
import { getAllHistory, getVehicleHistoryFailed, getVehicleHistorySuccess } from './historyActions';
import { processHistoryPath } from './historyPath';

export const historyWorker = latest(getAllHistory, async ({ body }, { dispatch, signal }) => {
  try {
    const history = await fetchVehicleHistory({
      signal,
      ...body,
      vid: getDemoAwareVehicleId(body.vid, 'location'),
    });
    dispatch(getVehicleHistorySuccess(processHistoryPath(history)));
  } catch (failure) {
    dispatch(getVehicleHistoryFailed(failure));
  }
});
