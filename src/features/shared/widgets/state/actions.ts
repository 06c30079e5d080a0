import { flatAction } from '@/core/store/flatAction';
import type { QueryPaging } from '@/features/services/dashboardQuery/types';
import type {
  ChartType,
  DedupeStrategy,
  ExportFilters,
  FilterValues,
  WidgetData,
  WidgetState,
} from '../types';

type Fields = Partial<WidgetState>;

export const initializeWidget = flatAction('widget/INITIALIZE_WIDGET', (state: Fields, widgetId: string) => ({
  state,
  widgetId,
}));

export const rehydrateWidget = flatAction(
  'widget/REHYDRATE_WIDGET',
  (fields: { state?: Fields; widgetId: string }) => fields,
);

export const setWidgetState = flatAction('widget/SET_WIDGET_STATE', (state: Fields, widgetId: string) => ({
  state,
  widgetId,
}));

interface FetchOptions {
  filterChanged?: boolean;
  /** False fetches in the background. */
  loading?: boolean;
  exportFile?: boolean;
  append?: boolean;
  pnum?: number;
}

export const getData = flatAction(
  'widget/GET_DATA',
  (
    filterObject: FilterValues | undefined,
    widgetId: string,
    { loading = true, append = false, ...options }: FetchOptions = {},
    customGroupBy: readonly string[] = [],
  ) => ({ ...options, filterObject, widgetId, loading, append, customGroupBy }),
);

/**
 * Fetches with the filters and grouping of the last fetch; `otherwise` serves before there is one. It asks for the
 * first page anew, or for page `pnum` to follow the rows that are there.
 */
export const repeatLastFetch = flatAction(
  'widget/REPEAT_LAST_FETCH',
  (widgetId: string, otherwise: FilterValues, pnum?: number) => ({ widgetId, otherwise, pnum }),
);

/** Names the request that the widget's data answers from now on. The answer to another request goes. */
export const setFetchedFor = flatAction('widget/SET_FETCHED_FOR', (fetchedFor: string, widgetId: string) => ({
  fetchedFor,
  widgetId,
}));

export const setData = flatAction(
  'widget/SET_DATA',
  (data: WidgetData | null, widgetId: string, { append = false }: { append?: boolean } = {}) => ({
    data,
    widgetId,
    append,
  }),
);

/** `failedPage` is given for a page that was to follow the rows that are there. */
export const getDataFailed = flatAction(
  'widget/GET_DATA_FAILED',
  (error: unknown, widgetId: string, failedPage?: number) => ({ error, widgetId, failedPage }),
);
/** Sets local filters without a fetch. */
export const setAllFilters = flatAction(
  'widget/SET_ALL_FILTERS',
  (filters: FilterValues | undefined, widgetId: string) => ({ filters, widgetId }),
);

export const setCurrentFilters = flatAction(
  'widget/SET_CURRENT_FILTERS',
  (filters: FilterValues, widgetId: string) => ({ filters, widgetId }),
);
export const setPagingInfo = flatAction(
  'widget/SET_PAGING_INFO',
  (paging: QueryPaging, widgetId: string) => ({ paging, widgetId }),
);

export const pushMoreData = flatAction(
  'widget/PUSH_MORE_DATA',
  (
    data: readonly object[] | undefined,
    position: number,
    widgetId: string,
    dedupeStrategy?: DedupeStrategy,
  ) => ({ data, position, widgetId, dedupeStrategy }),
);
export const changeChartType = flatAction(
  'widget/CHANGE_CHART_TYPE',
  (chartType: ChartType, widgetId: string) => ({ chartType, widgetId }),
);
export const updateWidgetEntry = flatAction(
  'widget/UPDATE_DATA_ENTRY',
  (id: string | number, widgetId: string, data: { approval_status?: unknown }) => ({ id, widgetId, data }),
);

/** The outcome goes to the callbacks in the filter object. `useCustomQuery` fills the query from the applied filters alone. */
export const exportWidgetData = flatAction(
  'widget/EXPORT_WIDGET_DATA',
  (widgetId: string, filterObject: ExportFilters = {}, fileName?: string, useCustomQuery?: boolean) => ({
    widgetId,
    filterObject,
    fileName,
    useCustomQuery,
  }),
);

export const RESET_FULL_STATE = 'widget/RESET_FULL_STATE';
