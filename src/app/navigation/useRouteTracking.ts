import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { canResetFilters } from '@/core/navigation/filterReset';
import { navigationRef } from '@/core/navigation/navigation';
import { setCurrentScreen } from '@/features/appUtils/state/appUtils';
import { initializeFilters } from '@/features/filters/state/initializeFilters';

const getFocusedRoute = () => navigationRef.getCurrentRoute()?.name ?? '';

/** Announces each change of the innermost route; the first one is nobody's change. */
export function useRouteTracking() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const userId = useUserInConfig()?.id;
  const currentAccountId = useCurrentAccountIdInConfig();
  const previous = useRef('');

  return {
    onReady: () => {
      previous.current = getFocusedRoute();
    },
    onStateChange: () => {
      const screen = getFocusedRoute();
      if (screen === previous.current) return;
      dispatch(setCurrentScreen(screen));
      analytics?.track('AppV2: Page Change', { screen, userId });
      if (canResetFilters(screen, previous.current)) dispatch(initializeFilters({ currentAccountId }));
      previous.current = screen;
    },
  };
}
