import { DAILY_DETAILS_QUERY } from '@/features/fleet/reports/queries/totals';
import type { DailyDetailsRow, Period, ReportVehicle } from '@/features/fleet/reports/types';
import { Widget } from '@/features/shared/widgets/components/Widget';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { LIST_LOOK } from '../listLook';
import { TotalsPlaceholder } from '../TotalsGrid';
import { DailyCard, type DayContext } from './DailyCard';

const config = (
  extraData: DayContext,
): WidgetConfig<DailyDetailsRow, DailyDetailsRow, DayContext> & { widgetId: string } => ({
  widgetId: 'vehicle-performance/daily-detailed-report',
  title: 'Daily Report',
  showTitle: false,
  entity: 'VEHICLE',
  globalFilters: ['currentAccountId', 'accountId', 'startTime', 'endTime', 'currentVehicleId'],
  query: DAILY_DETAILS_QUERY,
  chartType: 'component-list',
  RenderComponent: DailyCard,
  PlaceholderComponent: TotalsPlaceholder,
  extraData,
  normalizingKey: 'day',
  pullToRefreshEnabled: true,
  emptyIconEnabled: true,
  listProps: LIST_LOOK,
  testID: 'day-list',
});

/** A vehicle's period day by day, the oldest first. It must scroll by itself, or it would never ask for more days. */
export const DailyList = ({ vehicleId, specId, startTime, endTime }: ReportVehicle & Period) => (
  <Widget
    config={config({ specId, startTime })}
    filters={{ currentVehicleId: vehicleId, startTime, endTime }}
  />
);
