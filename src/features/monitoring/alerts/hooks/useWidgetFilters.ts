import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import type { FilterValues } from '@/features/shared/widgets/types';
import { useSameContent } from '@/ui/text/useSameContent';

/** Keeps local filters of a widget equal to these values, except behind another screen, whose choices they may be. */
export function useWidgetFilters(widgetId: string, values: FilterValues): void {
  const store = useStore<AppState>();
  const isFocused = useIsFocused();
  const filters = useSameContent(values);
  const sent = useRef<FilterValues>(undefined);
  // Before the screen is painted, or it would come back with the alerts of the old filters.
  useLayoutEffect(() => {
    if (!isFocused || sent.current === filters) return;
    sent.current = filters;
    setWidgetFilters(store, widgetId, filters);
  }, [store, widgetId, filters, isFocused]);
}
