/** Arriving at one of these lists from elsewhere sets the shared filters back. */
const RESET_SCREENS = new Set([
  'VehicleScreen',
  'ServiceRemindersScreen',
  'AlertsScreen',
  'CheckinActivity',
  'NotificationScreen',
  'HubToHubReportScreen',
  'VehicleDailyScreen',
  'VehicleOdoScreen',
  'VehicleHubStoppageScreen',
]);

/** Coming back from the filters, a detail screen or the date-range picker keeps them. */
const DONT_RESET_SCREENS = new Set([
  'FiltersScreen',
  'AlertDetailsScreen',
  'ReportDetailsScreen',
  'FaultCodeDetailsScreen',
  'VehicleHealthDetailsScreen',
  'TimeScreen',
  'DayScreen',
  'WeekScreen',
  'MonthScreen',
  'CustomTimeScreen',
  'MapScreen',
  'FuelDetailsScreen',
  'AdBlueScreen',
  'FaultCodeScreen',
  'VehicleHealthScreen',
  'PerformanceReportScreen',
  'DetailsComponents',
  'VideoDetails',
]);

const REPORT_TABS = new Set([
  'VehicleOdoScreen',
  'HubToHubReportScreen',
  'VehicleDailyScreen',
  'VehicleHubStoppageScreen',
]);

export function canResetFilters(screen: string, previousScreen: string): boolean {
  const isBetweenReportTabs = REPORT_TABS.has(screen) && REPORT_TABS.has(previousScreen);
  return RESET_SCREENS.has(screen) && !DONT_RESET_SCREENS.has(previousScreen) && !isBetweenReportTabs;
}
