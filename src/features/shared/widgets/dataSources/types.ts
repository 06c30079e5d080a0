import type { ResponseEnvelope } from '@/core/http/envelope';
import type { QueryPaging, QueryRow } from '@/features/services/dashboardQuery/types';

/**
 * A widget's filter values under their keys, with `pnum`, `startTime` and `endTime`; `token`, `baseUrl` and
 * `accountId` override the session's. With `widgetFormatted` a source gives rows instead of the whole answer.
 */
export type DataSourceParams = Readonly<Record<string, unknown>>;

export interface DataSourcePage<Row = QueryRow> {
  data: Row[];
  paging?: QueryPaging;
}

/** Rows or a page of rows for a widget, the whole answer for other callers, `true` for a saved file. */
export type DataSourceResult = object[] | DataSourcePage<object> | ResponseEnvelope | true | undefined;

export interface DataSourceDescriptor {
  entity: 'Vehicle' | 'Dtc' | 'ServiceReminders';
  name: string;
  /** The entity, "/" and the operation. */
  key: string;
  applicableFilters: readonly string[];
  /** The field names of the rows. */
  responseStructure: readonly string[];
  getData: (params: DataSourceParams) => Promise<DataSourceResult>;
}
