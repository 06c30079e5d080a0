import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createAppStore } from '@/core/store/createAppStore';
import { createAppUtilsModule } from '@/features/services/uiState/module';
import { setIsSessionExpired } from '@/features/services/uiState/state/appUtils';
import { useLoginHandlers } from './useLoginHandlers';

test('a login that ended other sessions ends the time after the last logout, in which no reminders are asked for', async () => {
  const store = createAppStore(() => {});
  store.addModules([createAppUtilsModule()]);
  store.dispatch(setIsSessionExpired(true));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useLoginHandlers, { wrapper });
  await act(async () => result.current.onLoginSuccess({ id: '1' }));
  expect(store.getState().appUtils?.isSessionExpired).toBe(false);
});
