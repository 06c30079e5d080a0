import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import type { FilterValues } from '@/features/shared/widgets/types';
import { useSameContent } from '@/ui/text/useSameContent';

/** Keeps local filters of a widget equal to these values. */
export function useWidgetFilters(widgetId: string, values: FilterValues): void {
  const store = useStore<AppState>();
  const filters = useSameContent(values);
  useEffect(() => setWidgetFilters(store, widgetId, filters), [store, widgetId, filters]);
}
