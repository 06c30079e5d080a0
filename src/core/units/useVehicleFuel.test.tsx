import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useVehicleFuelOf } from './useVehicleFuel';

test("a list that is drawn before the specifications weighs a gas truck's fuel once they are there", () => {
  const store = configureStore({
    reducer: (state = {}, { type }) =>
      type === 'specs' ? { specs: { hashedSpecs: { gas: { fuel: { type: 'cng' } } } } } : state,
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useVehicleFuelOf()({ specId: 'gas' }).getFuel(0.5), { wrapper });
  expect(result.current).toBe('0.5 L');
  act(() => void store.dispatch({ type: 'specs' }));
  expect(result.current).toBe('0.5 kg');
});
