import { apiWithRetry } from '@/core/http/apiWithRetry';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { fetchVehicleHistory } from '@/features/data/positionHistory/api/fetchVehicleHistory';
import { processLocationHistory } from './processLocationHistory';
import {
  getVehicleHistoryFailed,
  getVehicleLocationHistory,
  getVehicleLocationHistoryConcat,
  getVehicleLocationHistorySuccess,
} from './state/locationHistory';

const WINDOW = 5 * 3_600_000;

/** Fetches a period five hours at a time; each window is on the map before the next is asked for. */
export const locationHistoryWorker = latest(
  getVehicleLocationHistory,
  async ({ payload }, { dispatch, isOver, signal }) => {
    const { startTime, endTime, vehicleId, storeAs, rest } = payload;
    const vid = getDemoAwareVehicleId(vehicleId, 'location');
    let { start, reached } = rest ?? { start: startTime, reached: Number.NEGATIVE_INFINITY };
    try {
      for (; start <= endTime && !isOver(); start += WINDOW + 1) {
        const request = {
          vid,
          start,
          end: Math.min(endTime, start + WINDOW),
          chunked: false,
          alertlog: false,
          signal,
        };
        const { hist } = await apiWithRetry(() => fetchVehicleHistory(request), isOver);
        // An archived window may overshoot by a fix or two, and the track's times must never fall.
        const records = hist.filter(({ timestamp }) => timestamp > reached);
        reached = records.at(-1)?.timestamp ?? reached;
        dispatch(getVehicleLocationHistoryConcat(processLocationHistory(records, payload, storeAs)));
      }
      dispatch(getVehicleLocationHistorySuccess());
    } catch (error) {
      dispatch(getVehicleHistoryFailed({ error, rest: { start, reached } }));
    }
  },
);
