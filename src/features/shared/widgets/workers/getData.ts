import { NoAnswerError, requireSuccess } from '@/core/http/envelope';
import { messageOf } from '@/core/http/failure';
import { latestPer, type Run } from '@/core/store/workers';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import type {
  DashboardQueryResult,
  QueryPaging,
  QueryTemplate,
} from '@/features/services/dashboardQuery/types';
import { getDataSource } from '../dataSources/registry';
import { getData, getDataFailed, setData, setFetchedFor, setPagingInfo } from '../state/actions';
import { filterMapper } from '../state/filterMapper';
import { initialState } from '../state/widgets';
import type { FilterValues, WidgetState } from '../types';

type Fetch = ReturnType<typeof getData>;

const UNKNOWN_FAILURE = 'Something went wrong';

/** Never taken from the filters as they were last seen: those would bring back a period or vehicle of the past. */
const OWN_KEYS = ['startTime', 'endTime', 'currentVehicleId'];

const parametersOf = ({ localFilters, filters }: WidgetState, { pnum }: Fetch): FilterValues => ({
  ...(pnum && { pnum }),
  ...filterMapper(localFilters, filters),
});

function variablesOf(record: WidgetState, fetch: Fetch): FilterValues {
  const parameters = parametersOf(record, fetch);
  const own = OWN_KEYS.map((key) => [key, fetch.filterObject?.[key] || parameters[key]]);
  return { ...parameters, ...record.currentFilters, ...fetch.filterObject, ...Object.fromEntries(own) };
}

/** The same text for every page of one request, whatever the order of its filters and the identity of their lists. */
function describeRequest({ pnum: _, ...filters }: FilterValues, ...rest: unknown[]): string {
  const sorted = Object.keys(filters)
    .sort()
    .map((key) => [key, filters[key]]);
  return JSON.stringify([Object.fromEntries(sorted), ...rest]);
}

/** A list that the back end has nothing for comes as null; visuals expect it to be absent. */
const withoutNulls = (result?: DashboardQueryResult | null): DashboardQueryResult =>
  Object.fromEntries(Object.entries(result ?? {}).filter(([, value]) => value !== null));

async function runQuery(query: QueryTemplate, record: WidgetState, fetch: Fetch, { dispatch, signal }: Run) {
  const { widgetId, customGroupBy, append } = fetch;
  const variables = variablesOf(record, fetch);
  const grouping = customGroupBy.length > 0 ? customGroupBy : record.groupByCriteria;
  const request = describeRequest(variables, query, grouping);
  // A page can't follow the rows of other filters: the list starts again.
  if (append && request !== record.fetchedFor)
    return dispatch(getData(fetch.filterObject, widgetId, {}, customGroupBy));
  dispatch(setFetchedFor(request, widgetId));

  const needsPeriod = query.timeseries || query.category === 'timeseries' || record.timeseries;
  if (needsPeriod && !(variables.startTime && variables.endTime)) return dispatch(setData({}, widgetId));

  const answer = await runDashboardQuery(query, variables, grouping, { signal });
  // Nothing was sent: the screen is about to say what to select, and that fetches again.
  if (answer === undefined) return;
  if (!answer?.result) requireSuccess(answer);
  // Null is how the back end says that there is nothing.
  if (answer.result === undefined) throw new NoAnswerError();
  dispatch(setData(withoutNulls(answer.result), widgetId, { append }));
}

async function callSource(key: string, parameters: FilterValues) {
  const source = getDataSource(key);
  if (!source) throw new Error(`Unknown data source "${key}"`);
  return source.getData(parameters);
}

function completePaging(paging: QueryPaging): QueryPaging {
  const { pnum = 0, psize = 0, total, isLastPage } = paging;
  return { ...paging, isLastPage: isLastPage ?? (total === undefined ? undefined : pnum * psize >= total) };
}

async function readSource(key: string, parameters: FilterValues, widgetId: string, { dispatch }: Run) {
  dispatch(setFetchedFor(describeRequest(parameters), widgetId));
  const answer = await callSource(key, { widgetFormatted: true, ...parameters });
  if (!answer) throw new Error(UNKNOWN_FAILURE);
  if (Array.isArray(answer)) return dispatch(setData(answer, widgetId));
  if (answer === true || !('data' in answer) || !answer.data) return;
  dispatch(setData(answer.data, widgetId));
  if (answer.paging) dispatch(setPagingInfo(completePaging(answer.paging), widgetId));
}

async function fetchWidget(fetch: Fetch, run: Run) {
  const { widgetId, filterObject, filterChanged, exportFile } = fetch;
  const record = run.getState().widgets?.[widgetId] ?? initialState;
  const { query, dataSource, exportDataSource } = record;
  if (query) return runQuery(query, record, fetch, run);

  const parameters = { ...parametersOf(record, fetch), ...filterObject };
  if (exportDataSource && exportFile) {
    await callSource(exportDataSource, parameters);
    return run.dispatch(setData(null, widgetId));
  }
  if (dataSource) return readSource(dataSource, parameters, widgetId, run);
  // Only the live feed fills this widget: what it brought under other filters goes.
  return run.dispatch(setData(filterChanged ? [] : null, widgetId));
}

/** Widgets are fetched side by side; of the fetches of one widget the newest wins. */
export const getDataSaga = latestPer(
  ({ widgetId }) => widgetId,
  getData,
  (fetch, run) =>
    fetchWidget(fetch, run).catch((error: unknown) => {
      const { widgetId, append, pnum } = fetch;
      const reason = messageOf(error) ?? (error || UNKNOWN_FAILURE);
      run.dispatch(getDataFailed(reason, widgetId, append ? pnum : undefined));
    }),
);
