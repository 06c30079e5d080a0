/*
 * Exports a widget's query to a file and tells the caller how it ended. Query and grouping come
 * from the widget's record, and the export counts as done only if the success callback given to
 * the query has run.
 */
import type { AppState } from '@/core/store/appState';
import { latest } from '@/core/store/workers';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { exportWidgetData } from '../state/actions';
import { filterMapper } from '../state/filterMapper';

/** Whether the file was saved and offered. */
async function exportFile(action: ReturnType<typeof exportWidgetData>, state: AppState): Promise<boolean> {
  const { widgetId, filterObject, fileName, useCustomQuery } = action;
  const record = state.widgets?.[widgetId];
  if (!record?.query) return false;

  const { limit: _, ...unlimited } = record.query;
  // Filters that come with the action override the widget's own; `useCustomQuery` puts the store's
  // applied filters in place of both.
  const variables = useCustomQuery
    ? state.filters
    : { ...filterMapper(record.localFilters, record.filters), ...filterObject };
  let isExported = false;
  // Takes the place of the caller's callback, which `filterObject` would otherwise carry into the
  // query and which would then run twice.
  const onExportSuccess = () => {
    isExported = true;
  };
  await runDashboardQuery(
    filterObject.removeLimit ? unlimited : record.query,
    { ...variables, onExportSuccess, onExportFailed: undefined },
    record.groupByCriteria,
    { exportAsFile: true, fileName, alertExport: filterObject.alertExport },
  );
  return isExported;
}

/** Always ends in one of the two callbacks: the button that asked stays busy until then. */
export const exportWidgetDataSaga = latest(exportWidgetData, async (action, { getState }) => {
  const { onExportSuccess, onExportFailed } = action.filterObject;
  const isExported = await exportFile(action, getState()).catch(() => false);
  (isExported ? onExportSuccess : onExportFailed)?.();
});
