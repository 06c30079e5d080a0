/*
 * Describes each report tab in one table, from which ReportsNavigator takes the title, the access
 * check, the filters on show and the settings of the bottom bar.
 */
import type { PageKey } from '@/core/access/pages';
import type { FilterName } from '@/features/shared/filters/types';

/**
 * Plain data without components, which ReportsNavigator pairs with the tabs by name.
 */
export interface ReportTab {
  /**
   * Key of a translation; the navigator translates and capitalises it for the tab's title.
   */
  label: string;
  /**
   * The tab is left out for a user who may not access this page.
   */
  page: PageKey;
  /** Its period is picked with clock times, not in whole days. */
  timeEnabled: boolean;
  /**
   * Limits which applied filters the bar shows while this tab is in front.
   */
  filterArray: readonly FilterName[];
  /**
   * In lower case like `label`, not ready for display.
   */
  exportTitle: string;
  /** It can be had as a PDF too. */
  hasFormats: boolean;
}

/**
 * These names double as route names in the tab navigator.
 */
export type ReportTabName =
  'VehicleDailyScreen' | 'HubToHubReportScreen' | 'VehicleOdoScreen' | 'VehicleHubStoppageScreen';

/**
 * The Record type makes a missing entry a compile error. The order here has no effect on the tabs,
 * which follow SCREENS in ReportsNavigator.
 */
export const REPORT_TABS: Record<ReportTabName, ReportTab> = {
  VehicleDailyScreen: {
    label: 'utilization',
    page: 'daily_report',
    timeEnabled: false,
    filterArray: ['vehicles'],
    exportTitle: 'export utilization report',
    hasFormats: false,
  },
  HubToHubReportScreen: {
    label: 'hub to hub',
    page: 'h2h_report',
    timeEnabled: true,
    filterArray: ['vehicles'],
    exportTitle: 'export hub to hub report',
    hasFormats: true,
  },
  VehicleOdoScreen: {
    label: 'vehicle odo',
    page: 'odo_report',
    timeEnabled: true,
    filterArray: ['vehicles'],
    exportTitle: 'export odo report',
    hasFormats: false,
  },
  VehicleHubStoppageScreen: {
    label: 'hub stoppage',
    page: 'stoppage_report',
    timeEnabled: true,
    filterArray: ['vehicles', 'hubs'],
    exportTitle: 'export hub stoppage report',
    hasFormats: true,
  },
};
