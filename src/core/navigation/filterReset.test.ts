import { canResetFilters } from './filterReset';

test.each([
  ['SplashScreen', 'VehicleScreen', true],
  ['AlertsScreen', 'VehicleScreen', true],
  ['FiltersScreen', 'VehicleScreen', false],
  ['VehicleScreen', 'HubToHubReportScreen', true],
  ['HubToHubReportScreen', 'VehicleOdoScreen', false],
  ['DayScreen', 'VehicleOdoScreen', false],
  ['VehicleDailyScreen', 'AlertDetailsScreen', false],
])('from %s to %s', (previous, screen, resets) => {
  expect(canResetFilters(screen, previous)).toBe(resets);
});
