import type { Ref } from 'react';
import type { AlertLog } from '@/core/records/alert';
import { logQuery } from '@/features/monitoring/alerts/list/logQuery';
import {
  type AlertLogRow,
  isListed,
  type RowSetting,
  toAlertLogRow,
} from '@/features/monitoring/alerts/list/rowTexts';
import { SHARED_FILTERS } from '@/features/monitoring/alerts/list/sharedFilters';
import { COUNTS_WIDGET, LOG_WIDGET } from '@/features/monitoring/alerts/list/widgetIds';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import type { ListHandle } from '@/ui/lists/ListWithPlaceholder';
import { AlertListItemPlaceholder } from '@/ui/placeholders/AlertListItemPlaceholder';
import { AlertCard } from './AlertCard';

/** Alerts that arrive while the list is open shift its pages, so a page may begin with the end of the one before. */
function dropRepeats(rows: readonly AlertLog[]): AlertLog[] {
  const seen = new Set<string>();
  return rows.filter((row) => {
    // One position may leave a geofence and enter the next.
    const key = [row.vehicle_id, row.alert_type, row.timestamp, row.fence_id, row.motion].join();
    return !seen.has(key) && seen.add(key);
  });
}

/** The log's widget. Its host keeps the types and their select up to date. */
export const getAlertsConfig = (
  setting: RowSetting,
  ref: Ref<ListHandle<AlertLogRow>>,
): WidgetConfig<AlertLog, AlertLogRow> => ({
  widgetId: LOG_WIDGET,
  query: logQuery,
  chartType: 'component-list',
  globalFilters: ['stoppage_going_on'],
  localFilters: [...SHARED_FILTERS, { filterKey: 'selected_alert_types' }, { filterKey: 'selectionQuery' }],
  // The alerts have a period of their own.
  current: true,
  dataProcessStrategy: (result) => ({
    ...result,
    output: dropRepeats(result.output ?? [])
      .filter(isListed)
      .map((row) => toAlertLogRow(row, setting)),
  }),
  RenderComponent: AlertCard,
  PlaceholderComponent: AlertListItemPlaceholder,
  placeholderCount: 10,
  pullToRefreshEnabled: true,
  emptyIconEnabled: true,
  anotherWidgetRefreshId: COUNTS_WIDGET,
  listProps: { ref },
  testID: 'alert-list',
});
