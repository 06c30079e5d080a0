import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type {
  DashboardQueryResult,
  ExportCallbacks,
  QueryPaging,
  QueryRow,
  QueryTemplate,
} from '@/features/services/dashboardQuery/types';
import type { RealtimeMessage } from '@/features/services/realtime/types';
import type { ChartProps, LegendConfig } from '@/ui/charts/Chart';
import type { ChartData } from '@/ui/charts/chartData';
import type { ListProps } from '@/ui/lists/ListWithPlaceholder';

/** A "custom" widget brings its own content. */
export type ChartType = 'stat' | 'pie' | 'bar' | 'line' | 'composed' | 'table' | 'component-list' | 'custom';

/** Values by filter key. A key without a value clears that filter. */
export type FilterValues = Readonly<Record<string, unknown>>;

/** The applied filters, or what a screen hands its widget in their place. */
export type FollowedFilters = FilterValues & { timeRange?: { start?: Date | number; end?: Date | number } };

export type ExportFilters = FilterValues & ExportCallbacks & { removeLimit?: boolean; alertExport?: boolean };

export interface LocalFilter {
  filterKey: string;
  defaultValue?: unknown;
  style?: 'none';
}

export interface GroupByOption {
  value: string;
  /** A "fixed" option keeps the place that it has in the list of options. */
  position?: string;
  /** False: never makes room for another. */
  deselectable?: boolean;
}

export interface GroupByConfig {
  list?: readonly GroupByOption[];
  minGroupbys?: number;
  maxGroupbys?: number;
}

export interface WidgetResult<Row = QueryRow> extends DashboardQueryResult<Row> {
  /** Set by a data strategy: the column that holds a pie's values. */
  valueKey?: string;
}

/** A query gives a result, a data source or the live feed a list of rows. */
export type WidgetData = WidgetResult<object> | object[];

export type DedupeStrategy = (rows: object[]) => object[];

/** What the record takes over from the configuration as it stands. */
export interface WidgetSettings {
  title?: string;
  chartType?: ChartType;
  query?: QueryTemplate;
  dataSource?: string;
  exportDataSource?: string;
  /** The query needs both ends of a period. */
  timeseries?: boolean;
  localFilters?: readonly LocalFilter[];
  /** The keys that the widget follows among the applied filters, or among those that its screen hands it. */
  globalFilters?: readonly string[];
  // The rest means something only to the operator's web portal, which shares these records.
  persistedKeys?: readonly string[];
  entity?: string;
  chartLibrary?: string;
  level2key?: unknown;
  level1WidgetId?: string;
  level2CenterValue?: unknown;
  showBackButton?: boolean;
  typographyProps?: unknown;
  defaultText?: unknown;
}

export interface WidgetState extends WidgetSettings {
  initialized?: boolean;
  /** The values of the local filters, and the paging of the last result. */
  filters: FilterValues;
  /** The followed values as they stood when they were last looked at. */
  currentFilters?: FilterValues;
  groupByCriteria?: readonly string[];
  groupByConfig?: GroupByConfig;
  data?: WidgetData;
  /** The request, without its page, that `data` answers. */
  fetchedFor?: string;
  fetchingData?: boolean;
  fetchedData?: boolean;
  error?: unknown;
  /** The error is that of a further page, which has this number. */
  failedPage?: number;
  /** Of a data source's answer. */
  paging?: QueryPaging;
  tooltipData?: Readonly<Record<string, unknown>>;
}

export interface SeriesConfig<Row> {
  title?: string;
  /** The column to plot. */
  dataKey: string;
  /** A line unless the widget is a bar chart. */
  type?: 'line' | 'bar';
  /** As `formatNumber` reads it. */
  yAxisFormat?: string;
  tooltipFormat?: (point: { x: number; y?: number }, otherData: Row) => string;
  backgroundColor?: string;
  /** When given, the area under the line is tinted. */
  fillColor?: string;
}

/** What no visual reads goes to `Chart`. */
export interface WidgetChartProps<Row> extends ChartProps {
  dontRound?: boolean;
  /** As `formatNumber` reads it. */
  valueFormat?: string;
  /** Of a pie's slices: "#" and three or six digits. */
  colors?: readonly string[];
  /** The first value of the result unless given. */
  series?: readonly SeriesConfig<Row>[];
}

/** Rows from elsewhere in the store that a combined chart lays over its own. */
export interface ReduxConfig {
  /** Their path in the store. */
  dataKey?: string;
  /** Which values to take from each, by path, and what to call them. */
  dataValues?: readonly { key: string; as?: string }[];
  chartType?: 'line' | 'bar' | 'scatter';
  /** Each row keeps its source as `fullData`. */
  getFullData?: boolean;
  /** A method, so that it may name the type of the rows that `dataValues` describes. */
  getScatterConfig?(rows: object[]): ChartData;
}

export type RowPosition = 'start' | 'between' | 'end';

export interface RowProps<Row> {
  data: Row;
  position: RowPosition;
}

export interface TitleConfig {
  /** A translation key in any case. */
  title?: string;
  subtitle?: string;
  subtitleBold?: boolean;
  showTitle?: boolean;
  showHeader?: boolean;
  live?: boolean;
}

export interface PieConfig {
  chartProps?: { colors?: readonly string[] };
  sliceSpace?: number;
  /** A "%" follows the value in a slice's marker. */
  percentEnabled?: boolean;
  /** Abbreviates the value in a slice's marker. */
  nFormatMarker?: boolean;
  percentOnLegend?: boolean;
}

/** What the visuals read. `Row` is a row as they get it, `Extra` what each row of a list gets besides. */
interface VisualConfig<Row, Extra> extends PieConfig {
  title?: string;
  query?: QueryTemplate;
  /** No header, no menu, no error panel. */
  raw?: boolean;
  chartProps?: WidgetChartProps<Row>;
  /** The quantity that a figure is converted as, such as "distance". */
  unitProperty?: string;
  legend?: LegendConfig;
  reduxConfig?: ReduxConfig;

  RenderComponent?: ComponentType<RowProps<Row> & Extra>;
  extraData?: Extra;
  /** With one, a loading list shows rows of it in place of the spinner. */
  PlaceholderComponent?: ComponentType;
  placeholderCount?: number;
  /** The column that tells rows apart. */
  normalizingKey?: string;
  /** The column to sort the rows by, rising. */
  orderBy?: string;
  pullToRefreshEnabled?: boolean;
  emptyIconEnabled?: boolean;
  /** A widget that is fetched again whenever this list reloads. */
  anotherWidgetRefreshId?: string;
  widgetOptions?: { disablePagination?: boolean };
  listProps?: Partial<ListProps<Row>>;
  styles?: StyleProp<ViewStyle>;
  testID?: string;
}

export type VisualProps<Row, Extra> = VisualConfig<Row, Extra> & { widgetId: string };

/** When a widget is fetched again. */
export interface WatchConfig {
  /** Doesn't follow the applied period. */
  current?: boolean;
  /** Milliseconds between two fetches in the background. */
  refreshInterval?: number;
  topicGenerator?: (filters: FollowedFilters) => readonly string[];
  /** Turns a message on one of those topics into rows, which go to the front. */
  messageProcessStrategy?: (topic: string, message: RealtimeMessage) => object[] | Promise<object[]>;
  dedupeStrategy?: DedupeStrategy;
}

/** `Row` is a row as the back end sends it, `Shown` what the data strategy makes of it. */
export interface WidgetConfig<Row = QueryRow, Shown = Row, Extra = object>
  extends WidgetSettings,
    TitleConfig,
    WatchConfig,
    VisualConfig<Shown, Extra> {
  widgetId?: string;
  /** A plain list is carried without effect: the screen then sends its grouping with each fetch. */
  groupByCriteria?: (GroupByConfig & { defaultValue?: readonly string[] }) | string[];
  /** Runs whenever stored data is read, so it must be cheap and must not change what it gets. */
  dataProcessStrategy?: (data: WidgetResult<Row>) => WidgetResult<Shown> | undefined;
  /** With any value here the widget is never fetched by itself. */
  data?: unknown;
  menuEnabled?: boolean;
  /** Of the body of a raw widget. */
  containerStyle?: StyleProp<ViewStyle>;
  modals?: readonly unknown[];
}
