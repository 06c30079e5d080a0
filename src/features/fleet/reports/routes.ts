/*
 * Registers the screens of the reports with the app's navigation and declares the params each one
 * takes. The params are merged into a shared interface, so useRoute in a screen is typed by the
 * route's name. Screen modules are imported on demand by `load`.
 */
import { canAccessReports } from '@/core/access/pages';
import { isOrtexBuild } from '@/core/env/variants';
import { defineRoute } from '@/core/navigation/routeRows';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import { materialIcon } from '@/ui/icons/routeIcons';
import type { NotificationParams } from './notifiedDay';
import type { Period, ReportVehicle } from './types';

/**
 * Interfaces of the same name merge, which adds these routes to those declared by other features.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** A `screen` that names none of the user's tabs is ignored. */
    ReportsNavigator: { screen?: string; params?: NotificationParams } | undefined;
    /**
     * Carries the whole row, so the details screen need not fetch the trip again.
     */
    ReportDetailsScreen: { data: HubReportRow; bottomSheetOpen?: boolean };
    /**
     * `time` is the period to start with; the screen lets the user pick another.
     */
    VehicleDailyDetailsScreen: ReportVehicle & { time: Period; screen?: 'Exceptions' };
    /**
     * Takes nothing, because the screen reads the vehicle in focus from the store.
     */
    PerformanceReportScreen: undefined;
  }
}

/**
 * Made once and used for both the drawer item and the bottom tab.
 */
const Icon = materialIcon('file-document-outline');

export const reportRoutes = [
  defineRoute({
    name: 'ReportsNavigator',
    place: 'drawer',
    scope: 'account',
    // Decides on the reports as a whole; the navigator then checks the page of each tab.
    isAvailable: ({ user }) => canAccessReports(user),
    isNavigator: true,
    filters: 'resets',
    label: 'Reports',
    header: {},
    item: { Icon, order: 6 },
    bottomTab: { title: 'reports', Icon, order: 3 },
    showsBottomTabs: true,
    load: () => import('./screens/ReportsNavigator'),
  }),
  defineRoute({
    name: 'ReportDetailsScreen',
    place: 'modal',
    filters: 'keeps',
    load: () => import('./screens/ReportDetailsScreen'),
  }),
  defineRoute({
    name: 'VehicleDailyDetailsScreen',
    place: 'modal',
    isNavigator: !isOrtexBuild,
    filters: 'keeps',
    // This screen has tabs of its own except in the build where isOrtexBuild holds, hence the
    // condition on isNavigator above.
    load: () => import('./screens/VehicleDailyDetailsScreen'),
  }),
  defineRoute({
    name: 'PerformanceReportScreen',
    place: 'vehicleTab',
    title: 'performance',
    order: 7,
    shownWith: 'performance',
    filters: 'keeps',
    load: () => import('./screens/PerformanceReportScreen'),
  }),
];
