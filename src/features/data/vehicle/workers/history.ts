/*
 * Collects a vehicle's incidents from all pages of the alert logs, 200 at a time, and stores them
 * as one list or stores the failure.
 */
import { fetchAllPages } from '@/core/http/fetchAllPages';
import { latest } from '@/core/store/workers';
import { type AlertLogsQuery, getAlertLogsAPI } from '@/features/data/alertLogs/api/alertLogs';
import {
  getAllIncidents,
  getVehicleIncidentsFailed,
  getVehicleIncidentsSuccess,
} from '../state/actions/history';

async function fetchAllIncidentPages(options: AlertLogsQuery, isOver: () => boolean) {
  const { items, paging } = await fetchAllPages({
    async fetchPage(pnum) {
      const answer = await getAlertLogsAPI({ ...options, pnum, psize: 200 });
      // An answer without paging counts as a failure; thrown as it is, it reaches the catch below
      // and is stored as the error.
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
