/*
 * Mounts the unit hooks under a store, the configuration and the units provider, then changes the
 * configuration and reads what the hooks return. The account list stays fixed, so each change of
 * units comes from `setConfig`. Its calls add up within a test: an account set first stays chosen
 * when its configuration follows.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ConfigProvider } from '@/core/config/ConfigProvider';
import { setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import type { AccountUiConfig } from '@/core/records/account';
import type { AppState } from '@/core/store/appState';
import { useAccountFacts } from './accountUnits';
import { UnitsProvider, useUnits } from './UnitsProvider';
import { useGetCalculatedEvEfficiency } from './useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from './useUnitsWithDecimals';

const { BASE_URL, US_BASE_URL } = buildConfig;

/**
 * `electric` has null for `kwh_distance`, which counts as unset and so gives kWh per km; only
 * false, as in `inverse`, turns it round. `charge` sets both flags to show that `distance_soc` is
 * asked first.
 */
const ACCOUNTS: Record<string, AccountUiConfig> = {
  metric: {},
  gallons: { gallon_unit: 'imperialGallon' },
  imperial: { imperial_units: true },
  british: { imperial_units: true, gallon_unit: 'imperialGallon' },
  electric: { account_type: 'ev', kwh_distance: null },
  charge: { account_type: 'ev', distance_soc: true, kwh_distance: true },
  inverse: { account_type: 'ev', kwh_distance: false },
};

const state: AppState = {
  accountList: {
    fetching: false,
    fetched: true,
    error: null,
    list: [],
    type: '',
    mapAccounts: [],
    currentService: null,
    hashedAccounts: Object.fromEntries(
      Object.entries(ACCOUNTS).map(([id, ui]) => [id, { id, config: { ui } }]),
    ),
  },
};
/**
 * The same object answers every action, so the store itself never causes a redraw.
 */
const store = configureStore({ reducer: () => state });

/**
 * The units provider reads both the account list and the configuration, so it must be the
 * innermost.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ConfigProvider>
      <UnitsProvider>{children}</UnitsProvider>
    </ConfigProvider>
  </Provider>
);

// The configuration outlives a test, and its region or user would otherwise decide the units of
// the next one.
afterEach(() =>
  act(() => setConfig({ baseUrl: BASE_URL, accountId: null, user: null, accountConfig: null })),
);

test('an open screen follows the account, back to metric included', () => {
  const { result } = renderHook(
    () => {
      const { config, Mileage } = useUnits();
      const { getDistance } = useUnitsWithDecimals();
      return [
        getDistance(100),
        config.fuel.unit.label,
        config.volume.unit.label,
        Mileage.unit.symbol,
        config.ev_efficiency.unit.symbol,
      ].join(', ');
    },
    { wrapper },
  );
  // One mounted hook goes through all accounts. Ending on `metric` again shows that no unit of an
  // earlier account sticks.
  const shown = [null, ...Object.keys(ACCOUNTS), 'metric'].map((accountId) => {
    act(() => setConfig({ accountId }));
    return `${accountId}: ${result.current}`;
  });
  // 100 km / 1.609344 is 62.1, shown as 62 mi. `gallons` stays in litres because imperial gallons
  // count only together with imperial units, and `british` changes the fuel label but not that of
  // volume.
  expect(shown).toEqual([
    'null: 100 km, L, L, kmpl, kWh/km',
    'metric: 100 km, L, L, kmpl, kWh/km',
    'gallons: 100 km, L, L, kmpl, kWh/km',
    'imperial: 62 mi, gallons, gallons, mpg, kWh/mi',
    'british: 62 mi, gal, gallons, mpg, kWh/mi',
    'electric: 100 km, L, L, kmpl, kWh/km',
    'charge: 100 km, L, L, kmpl, km/SOC',
    'inverse: 100 km, L, L, kmpl, km/kWh',
    'metric: 100 km, L, L, kmpl, kWh/km',
  ]);
});

test.each([
  ['an American, before anything has come', US_BASE_URL, undefined, 'mi, gallons'],
  ['an American, in a metric account', US_BASE_URL, {}, 'km, L'],
  ['anybody else, before anything has come', BASE_URL, undefined, 'km, L'],
  ['anybody else, in a British account', BASE_URL, ACCOUNTS.british, 'mi, gal'],
])('while the account list names no account: %s', (_, baseUrl, ui_config_all, shown) => {
  const { result } = renderHook(() => useUnits().config, { wrapper });
  act(() => setConfig({ baseUrl, accountId: 'unlisted' }));
  // Comes as a second step, so the mounted hook must drop the region's guess once the account's
  // settings are there. Even an empty object does this: the American then sees km.
  if (ui_config_all) act(() => setConfig({ accountConfig: { ui_config: { ui_config_all } } }));
  const { distance, fuel } = result.current;
  expect(`${distance.unit.symbol}, ${fuel.unit.label}`).toBe(shown);
});

test('what an unlisted account burns, and how, comes from its configuration', () => {
  const { result } = renderHook(useAccountFacts, { wrapper });
  const ui_config = {
    config: { account_type: 'cng' },
    ui_config_all: { ng_unit: 'dge', imperial_mileage: true },
  };
  act(() => setConfig({ accountId: 'unlisted', accountConfig: { ui_config } }));
  // Compares the named fields only, so other facts of the account don't matter here.
  expect(result.current).toMatchObject({
    isMileageInLitresPer100Km: true,
    naturalGas: { ngUnitType: 'dge', ngUnitFuelMultiplier: 0.35 },
  });
});

test("the account's own configuration and the user's wish decide only how electric efficiency is told", () => {
  const { result } = renderHook(() => useUnits().config, { wrapper });
  act(() => setConfig({ accountId: 'charge', user: { id: 'u', access_config: { imperial_units: true } } }));
  expect(result.current.ev_efficiency.unit.symbol).toBe('miles/SOC');
  // An empty object still counts as settings and displaces the listed ones, so `distance_soc` is
  // gone and kWh per distance returns. The miles stay, since the user's wish is still set.
  act(() => setConfig({ accountConfig: { ui_config: { ui_config_all: {} } } }));
  expect(result.current.ev_efficiency.unit.symbol).toBe('kWh/miles');
  expect(result.current.distance.unit.symbol).toBe('km');
});

test('an electric vehicle has an efficiency among others that burn fuel', () => {
  // No account is chosen, so the flag alone makes the difference: 10 / 50 gives 0.2 with it, null
  // without.
  const efficiencyOf = (isElectric: boolean) =>
    renderHook(() => useGetCalculatedEvEfficiency(isElectric), {
      wrapper,
    }).result.current.getCalculatedEvEfficiency(50, 10, null, null);
  expect([true, false].map(efficiencyOf)).toEqual([0.2, null]);
});
