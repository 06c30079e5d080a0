import { useIsFocused, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { useReturnCount } from '@/core/shared/useReturnCount';
import type { AppState } from '@/core/store/appState';
import { useWidgetState } from '@/features/shared/widgets/hooks/useWidgetState';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import type { FilterValues } from '@/features/shared/widgets/types';
import { useSameContent } from '@/ui/text/useSameContent';
import { LOG_WIDGET } from '../list/widgetIds';

/**
 * Keeps local filters of one of the screen's widgets equal to these values, except behind another screen, whose choices
 * they may be. Somebody who comes back after a while gets the newest data for them.
 */
export function useWidgetFilters(widgetId: string, values: FilterValues): void {
  const store = useStore<AppState>();
  const isFocused = useIsFocused();
  // Of the log for both widgets, so that it and the counts are always of one moment.
  const hasAlerts = Boolean(useWidgetState({ widgetId: LOG_WIDGET, key: 'data.output.length' }));
  const returns = useReturnCount(hasAlerts, useShownDrawerRoute() === useRoute().name);
  const request = useSameContent({ values, returns });
  const sent = useRef<typeof request>(undefined);
  // Before the screen is painted, or it would come back with the alerts of the old filters.
  useLayoutEffect(() => {
    if (!isFocused || sent.current === request) return;
    sent.current = request;
    setWidgetFilters(store, widgetId, request.values);
  }, [store, widgetId, request, isFocused]);
}
