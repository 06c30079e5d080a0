/*
 * Runs the selector hooks against a fixed state and checks what they answer when a record, a field
 * or a whole branch of the store is missing. Each read mounts the hook under a store of its own
 * and returns the first rendered value.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useAccountConfigValue, useSpecValue, useVehicleValue } from './selectors';

/**
 * The second vehicle names a specification that isn't in the list, which is the case where the
 * caller's default applies.
 */
const state = {
  accountList: { fetching: false, fetched: true, error: null, list: [], hashedAccounts: { a: { id: 'a' } } },
  vehicle: {
    vehicleList: {
      hashedVehicles: {
        known: { id: 'known', spec_id: 's' },
        unspecified: { id: 'unspecified', spec_id: 'x' },
      },
    },
  },
  specs: { list: [], hashedSpecs: { s: { id: 's', fuel: { type: 'LNG' }, config: { capacity: 90 } } } },
};

function read<Result>(hook: () => Result, from: object = state): Result {
  const store = configureStore({ reducer: () => from });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(hook, { wrapper }).result.current;
}

test('a missing record reads as an empty text, a missing field as no value', () => {
  expect(read(() => useAccountConfigValue('config.ui.account_type', 'a'))).toBeUndefined();
  expect(read(() => useAccountConfigValue('config.ui.account_type', ''))).toBe('');
  expect(read(() => useVehicleValue('last_state.loc', 'gone'))).toBe('');
  expect(read(() => useVehicleValue('last_state.loc', 'known'), {})).toBe('');
});

const EMPTY = {};

// A given specId decides alone, so an unknown one yields the empty record even though the default
// is null. The key "config.capacity" finds nothing although the nested value 90 exists, because
// keys aren't walked as paths.
test.each<[Parameters<typeof useSpecValue>[0] & { key?: string }, unknown]>([
  [{}, undefined],
  [{ specId: 's', vehicleId: 'gone', key: 'id' }, 's'],
  [{ specId: 'x', key: 'battery_capacity' }, EMPTY],
  [{ vehicleId: 'known', key: 'id' }, 's'],
  [{ vehicleId: 'known' }, state.specs?.hashedSpecs?.s],
  [{ vehicleId: 'known', key: 'config.capacity' }, undefined],
  [{ vehicleId: 'unspecified', key: 'tank_capacity' }, null],
  [{ vehicleId: 'gone', key: 'tank_capacity' }, EMPTY],
])('the specification value of %j with the default null is %j', (selection, value) => {
  expect(read(() => useSpecValue(selection, null))).toEqual(value);
});

test('every empty answer is the same object', () => {
  // Both reads use separate stores, so `toBe` holds only if the empty record is shared by the
  // module.
  expect(read(() => useSpecValue({ vehicleId: 'gone' }))).toBe(read(() => useSpecValue({ specId: 'x' })));
});
