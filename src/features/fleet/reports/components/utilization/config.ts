import { UTILIZATION_QUERY } from '@/features/fleet/reports/queries/totals';
import type { DailyReportRow } from '@/features/fleet/reports/types';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { LIST_LOOK } from '../listLook';
import { TotalsPlaceholder } from '../TotalsGrid';
import { DailyCard } from './DailyCard';

export const VehicleDailyWidgetId = 'vehicle-performance/daily-report';

export const UTILIZATION_WIDGET: WidgetConfig<DailyReportRow> & { widgetId: string } = {
  widgetId: VehicleDailyWidgetId,
  title: 'Daily Report',
  showTitle: false,
  entity: 'VEHICLE',
  globalFilters: ['currentAccountId', 'accountId', 'startTime', 'endTime', 'vehicleIds'],
  query: UTILIZATION_QUERY,
  timeseries: true,
  chartType: 'component-list',
  RenderComponent: DailyCard,
  PlaceholderComponent: TotalsPlaceholder,
  normalizingKey: 'plate',
  pullToRefreshEnabled: true,
  emptyIconEnabled: true,
  listProps: LIST_LOOK,
  testID: 'utilization-list',
};
