/*
 * Gives two handlers for the navigation container, which share the last seen screen in a ref.
 * `onReady` stores the first screen, and `onStateChange` reports a later one only if its name
 * differs.
 */
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { navigationRef } from '@/core/navigation/navigation';
import { setCurrentScreen } from '@/features/services/uiState/state/appUtils';
import { initializeFilters } from '@/features/shared/filters/state/filters';
import { canResetFilters } from './canResetFilters';
import { type FocusedScreen, findFocusedScreen } from './findFocusedScreen';

const getFocusedScreen = () => findFocusedScreen(navigationRef.getRootState());

/** Tells the store and the analytics whenever another screen comes up. The first screen after the start isn't told. */
export function useRouteTracking() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const userId = useUserInConfig()?.id;
  const currentAccountId = useCurrentAccountIdInConfig();
  const previous = useRef<FocusedScreen>(undefined);

  return {
    onReady: () => {
      previous.current = getFocusedScreen();
    },
    onStateChange: () => {
      const screen = getFocusedScreen();
      // New params on the same screen end here. So does a state that shows no screen yet; the ref
      // then keeps the last real screen for the next comparison.
      if (!screen || screen.name === previous.current?.name) return;
      dispatch(setCurrentScreen(screen.name));
      analytics?.track('AppV2: Page Change', { screen: screen.name, userId });
      // Needs the row of the screen just left, so the ref is updated only afterwards.
      if (canResetFilters(screen.row, previous.current?.row))
        dispatch(initializeFilters({ currentAccountId }));
      previous.current = screen;
    },
  };
}
