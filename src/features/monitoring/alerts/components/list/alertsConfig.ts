import type { Ref } from 'react';
import type { AlertLog } from '@/core/records/alert';
import { getSharedFilters } from '@/features/monitoring/alerts/list/getSharedFilters';
import { logQuery } from '@/features/monitoring/alerts/list/logQuery';
import {
  type AlertLogRow,
  isListed,
  type RowSetting,
  toAlertLogRow,
} from '@/features/monitoring/alerts/list/rowTexts';
import { COUNTS_WIDGET, LOG_WIDGET } from '@/features/monitoring/alerts/list/widgetIds';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import type { ListHandle } from '@/ui/lists/ListWithPlaceholder';
import { AlertListItemPlaceholder } from '@/ui/placeholders/AlertListItemPlaceholder';
import { AlertCard } from './AlertCard';

/** The log's widget. Its host keeps the types and their select up to date. */
export const getAlertsConfig = (
  accountId: string | undefined,
  setting: RowSetting,
  ref: Ref<ListHandle<AlertLogRow>>,
): WidgetConfig<AlertLog, AlertLogRow> => ({
  widgetId: LOG_WIDGET,
  query: logQuery,
  chartType: 'component-list',
  globalFilters: ['stoppage_going_on'],
  localFilters: [
    ...getSharedFilters(accountId),
    { filterKey: 'selected_alert_types' },
    { filterKey: 'selectionQuery' },
  ],
  // The alerts have a period of their own.
  current: true,
  dataProcessStrategy: (result) => ({
    ...result,
    output: result.output?.filter(isListed).map((row) => toAlertLogRow(row, setting)),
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
