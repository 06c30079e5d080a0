import type { WidgetResult } from '../types';
import { useWidgetKey } from './useWidgetKey';
import { useDataPreprocessor, useWidgetId } from './widgetContexts';

/**
 * The data of the given widget, or of the one around the caller, as the strategy of the one around it leaves them;
 * nothing before the first answer. As with a request, the caller says what comes.
 */
export function useWidgetData<Data = WidgetResult>(selection?: { widgetId?: string }): Data | undefined;
export function useWidgetData({ widgetId }: { widgetId?: string } = {}): unknown {
  const enclosingId = useWidgetId();
  const strategy = useDataPreprocessor();
  const data = useWidgetKey(widgetId ?? enclosingId ?? '', 'data');
  // The store holds the rows of all widgets under one type; the strategy belongs to the query that fetched these.
  return data && strategy ? strategy(data as never) : data;
}
