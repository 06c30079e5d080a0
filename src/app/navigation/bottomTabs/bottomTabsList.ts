import type { TabGlyph } from './BottomIcon';

/** What some of the tabs ask of the user. */
export interface TabButtonAccess {
  isServiceRemindersAvailable: boolean;
  canAccessReports: boolean;
}

export type BottomTab = TabGlyph & {
  title: string;
  /** A route of the drawer. */
  screen: string;
  iconSize?: number;
  accessConfig?: keyof TabButtonAccess;
};

export const BOTTOM_TABS: BottomTab[] = [
  { title: 'vehicles', screen: 'VehicleScreen', icon: 'car-outline', icontype: 'ionicons' },
  { title: 'alerts', screen: 'AlertsScreen', icon: 'alert-outline', icontype: 'materialCommunityIcons' },
  {
    title: 'reports',
    screen: 'ReportsNavigator',
    icon: 'file-document-outline',
    icontype: 'materialCommunityIcons',
    accessConfig: 'canAccessReports',
  },
  {
    title: 'Service Reminder',
    screen: 'ServiceRemindersScreen',
    icon: 'construct-outline',
    icontype: 'ionicons',
    iconSize: 25,
    accessConfig: 'isServiceRemindersAvailable',
  },
  {
    title: 'Vehicle Comparison',
    screen: 'Vehicle Comparison',
    icon: 'vehicle_comparison',
    icontype: 'marsolvicon',
    iconSize: 25,
  },
];

/** Opens the sheet with the tabs that the bar has no room for. */
export const MORE_TAB: BottomTab = {
  title: 'more',
  screen: 'more',
  icon: 'apps',
  icontype: 'materialCommunityIcons',
  iconSize: 25,
};

export const SHOW_TABS_ON_SCREENS = [
  'VehicleScreen',
  'ReportsNavigator',
  'AlertsScreen',
  'ServiceRemindersScreen',
  'DriverSelectionScreen',
  'SubscriptionsInfoScreen',
  'NotificationScreen',
  'CheckinActivity',
  'HubsListScreen',
  'VehicleDailyScreen',
  'HubToHubReportScreen',
  'VehicleOdoScreen',
  'VehicleHubStoppageScreen',
  'VehicleComparisionScreen',
];

const ROOM_IN_BAR = 3;

/** The tabs that a user has: those in the bar and those in the sheet behind "more". */
export function splitTabs(access: TabButtonAccess): { bar: BottomTab[]; sheet: BottomTab[] } {
  const tabs = BOTTOM_TABS.filter(({ accessConfig }) => !accessConfig || access[accessConfig]);
  const sheet = tabs.slice(ROOM_IN_BAR);
  return { bar: sheet.length > 0 ? [...tabs.slice(0, ROOM_IN_BAR), MORE_TAB] : tabs, sheet };
}
