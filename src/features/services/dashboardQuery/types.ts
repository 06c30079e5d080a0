import type { ResponseEnvelope } from '@/core/http/envelope';

/** Conditions by column path: a value, a list of values, bounds, `like`, `notIn`, `not_null`, or a placeholder. */
export type ConditionGroup = Readonly<Record<string, unknown>>;

/** `true` for the column as it is, an aggregation with its modifiers, or selections by sub-field of a JSON column. */
export type Selection = boolean | number | string | Readonly<Record<string, unknown>> | readonly unknown[];

export type SelectMap = Readonly<Record<string, Selection | undefined>>;

/** By output name or column path: 1 ascending, -1 descending. */
export type OrderMap = Readonly<Record<string, unknown>>;

interface SeriesProperty {
  name: string;
  compute_type: string;
  round?: number | boolean;
  /** The output names of numerator and denominator. */
  params: readonly string[];
}

/** The body as it is sent. */
export interface DashboardQuery {
  category?: string;
  report?: string;
  filter?: readonly ConditionGroup[];
  select?: SelectMap;
  options?: SelectMap;
  group_by?: readonly string[];
  order_by?: OrderMap;
  limit?: number;
  pnum?: number;
  /** The query needs a time range. */
  timeseries?: boolean;
  pagination?: boolean;
  is_alert_export?: boolean;
  series?: { ignore_non_series_props?: boolean; series_info: readonly { property: SeriesProperty }[] };
}

/** A body whose values may be placeholders such as "<timeRange>". */
export interface QueryTemplate extends Omit<DashboardQuery, 'filter' | 'select' | 'order_by'> {
  filter?: readonly ConditionGroup[] | ((parameters: QueryParameters) => readonly ConditionGroup[]);
  select?: SelectMap | string;
  order_by?: OrderMap | string;
}

export interface ExportCallbacks {
  onExportSuccess?: () => void;
  onExportFailed?: () => void;
}

/**
 * Values by placeholder name. Ids travel as text: a number drops its condition. `startTime` and `endTime` fill
 * "<timeRange>", `pnum` and `psize` the page, and `orderBy` replaces the template's order.
 */
export type QueryParameters = Readonly<Record<string, unknown>> & ExportCallbacks;

export interface RunOptions {
  exportAsFile?: boolean;
  fileName?: string;
  alertExport?: boolean;
  isJobExport?: boolean;
  jobParams?: { tag?: string; [input: string]: unknown };
  signal?: AbortSignal;
}

/** Keyed by the `as` names of the select. */
export type QueryRow = Record<string, unknown>;

export interface QueryPaging {
  pnum?: number;
  psize?: number;
  total?: number;
  isLastPage?: boolean;
}

export interface DashboardQueryResult<Row = QueryRow> {
  fields?: string[];
  output?: Row[];
  titles?: Record<string, string>;
  group_by?: string[];
  paging?: QueryPaging;
}

export type DashboardAnswer<Row = QueryRow> = ResponseEnvelope<DashboardQueryResult<Row> | null>;
