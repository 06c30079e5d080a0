import { fetchAllPages } from '@/core/http/fetchAllPages';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { latest } from '@/core/store/workers';
import { type AlertLogsQuery, getAlertLogsAPI } from '@/features/data/alertLogs/api/alertLogs';
import { fetchVehicleHistory } from '@/features/data/positionHistory/api/fetchVehicleHistory';
import { processHistoryPath } from '../historyPath';
import {
  getAllHistory,
  getAllIncidents,
  getVehicleHistoryFailed,
  getVehicleHistorySuccess,
  getVehicleIncidentsFailed,
  getVehicleIncidentsSuccess,
} from '../state/actions/history';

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

async function fetchAllIncidentPages(options: AlertLogsQuery, isOver: () => boolean) {
  const { items, paging } = await fetchAllPages({
    async fetchPage(pnum) {
      const answer = await getAlertLogsAPI({ ...options, pnum, psize: 200 });
      if (!answer?.paging) throw answer ?? new Error('The incidents could not be fetched');
      return answer;
    },
    itemsOf: ({ logs }) => logs,
    isOver,
  });
  return { logs: items, paging };
}

export const incidentsWorker = latest(getAllIncidents, async ({ body }, { dispatch, signal, isOver }) => {
  try {
    dispatch(getVehicleIncidentsSuccess(await fetchAllIncidentPages({ ...body, signal }, isOver)));
  } catch (failure) {
    dispatch(getVehicleIncidentsFailed(failure));
  }
});
