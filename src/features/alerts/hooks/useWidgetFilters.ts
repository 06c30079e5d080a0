import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { FilterValues } from '@/features/widgets/types';
import { useSameContent } from '@/ui/text/useSameContent';
import { setWidgetFilters } from '../list/setWidgetFilters';

/** Keeps local filters of a widget equal to these values. */
export function useWidgetFilters(widgetId: string, values: FilterValues): void {
  const store = useStore<AppState>();
  const filters = useSameContent(values);
  useEffect(() => setWidgetFilters(store, widgetId, filters), [store, widgetId, filters]);
}
