/*
 * Hosts the report tabs and keeps the store's date and period ready for them. Layout effects write
 * today and the day of a notification to the store, and the tabs fetch from there. The tabs are
 * filtered by the user's access, and the bar, filters and export sheet around them are picked by
 * the name of the tab in front. All of it sits inside WithFilters, so the tabs share one set of
 * filters.
 */
import { createMaterialTopTabNavigator, MaterialTopTabBar } from '@react-navigation/material-top-tabs';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentType, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCanAccessPage } from '@/core/access/pages';
import { useMixpanelForTabs } from '@/core/analytics/useMixpanelForTabs';
import { isE2eTestRun } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { setTime, setToday } from '@/features/services/uiState/state/reportType';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import { useTranslation } from '@/i18n';
import { forCapitals } from '@/i18n/letterCase';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { TabPage } from '@/ui/controls/TabPage';
import { useTopTabOptions } from '@/ui/controls/useTopTabOptions';
import { useToday } from '@/ui/dates/useToday';
import { startCase } from '@/ui/text/textCase';
import { ExportSheet } from '../components/export/ExportSheet';
import { ReportsBottomBar } from '../components/ReportsBottomBar';
import { WithFilters } from '../components/WithFilters';
import { getNotifiedDay } from '../notifiedDay';
import { REPORT_TABS, type ReportTabName } from '../reportTabs';
import { HubToHubReportScreen } from './HubToHubReportScreen';
import { VehicleDailyScreen } from './VehicleDailyScreen';
import { VehicleHubStoppageScreen } from './VehicleHubStoppageScreen';
import { VehicleOdoScreen } from './VehicleOdoScreen';

/**
 * No tab takes params; what they share comes from the store and the filters.
 */
const Tabs = createMaterialTopTabNavigator<Record<ReportTabName, undefined>>();

/**
 * Sets the order of the tabs, from left to right and for going back. A tab's index in the
 * navigator may differ from its place here: without access to the first page, index 0 is
 * HubToHubReportScreen. That is why tabInView compares names, and it falls back to the first entry
 * when no tab matches.
 */
const SCREENS: [ReportTabName, ComponentType][] = [
  ['VehicleDailyScreen', VehicleDailyScreen],
  ['HubToHubReportScreen', HubToHubReportScreen],
  ['VehicleOdoScreen', VehicleOdoScreen],
  ['VehicleHubStoppageScreen', VehicleHubStoppageScreen],
];

/** The tab in front, also while another screen lies over the reports. */
const tabInView = ({ routes, index }: { routes: readonly { name: string }[]; index: number }) =>
  SCREENS.find(([name]) => name === routes[index]?.name)?.[0] ?? 'VehicleDailyScreen';

/** The reports that the user may open, over one period and one choice of vehicles. */
export function ReportsNavigator() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Gives the tabs a width for their first render, before their layout has been measured.
  const { width } = useWindowDimensions();
  // Asked for each tab by its page in REPORT_TABS; a refused tab is never registered with the
  // navigator.
  const { canAccessPage } = useCanAccessPage();
  const { screenListeners } = useMixpanelForTabs('Reports');
  // The styles of this file stand after these in their arrays and so win where both set the same
  // property.
  const tabOptions = useTopTabOptions();
  // The outer params belong to this route and may be missing, as when it is opened without a
  // notification. The inner ones are the notification's own.
  const notification = useRoute<RouteProp<RouteParamList, 'ReportsNavigator'>>().params?.params;

  // A new day changes this value and runs the next effect again while the screen stays open.
  const today = useToday();
  // In a layout effect, which runs before the first tab fetches by this date.
  useLayoutEffect(() => void dispatch(setToday(today)), [dispatch, today]);
  // Also a layout effect, so the notified day is in the store before the first fetch. It runs
  // after the one above on mount, as effects keep their order of declaration. Later renders with
  // the same notification do not repeat it, which leaves a period picked since then alone.
  useLayoutEffect(() => {
    // Also called when there is no notification, and may return nothing.
    const day = getNotifiedDay(notification);
    // Without a day the period already in the store stays.
    if (day) dispatch(setTime(day));
  }, [dispatch, notification]);

  // The bar and the layout both receive the navigator's state and pass it to tabInView, so the
  // bottom bar, the applied filters and the export sheet speak of the same tab. Tabs mount when
  // first opened, except in end-to-end test runs, where all mount at once. Each has its own error
  // boundary, so a crash in one leaves the others usable.
  return (
    <WithFilters>
      <Tabs.Navigator
        backBehavior="order"
        initialLayout={{ width }}
        screenListeners={screenListeners}
        screenOptions={{
          ...tabOptions,
          lazy: !isE2eTestRun,
          tabBarItemStyle: [tabOptions.tabBarItemStyle, styles.tab],
          tabBarLabelStyle: [tabOptions.tabBarLabelStyle, styles.label],
        }}
        screenLayout={({ children }) => (
          <TabPage>
            <ErrorBoundary>{children}</ErrorBoundary>
          </TabPage>
        )}
        tabBar={(bar) => (
          <>
            <MaterialTopTabBar {...bar} />
            <ReportsBottomBar {...REPORT_TABS[tabInView(bar.state)]} />
          </>
        )}
        layout={({ state, children }) => (
          <>
            {children}
            <AppliedFiltersBar showOnly={REPORT_TABS[tabInView(state)].filterArray} />
            <ExportSheet tabName={tabInView(state)} />
          </>
        )}
      >
        {SCREENS.filter(([name]) => canAccessPage(REPORT_TABS[name].page)).map(([name, component]) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component}
            options={{ title: forCapitals(startCase(t(REPORT_TABS[name].label))) }}
          />
        ))}
      </Tabs.Navigator>
    </WithFilters>
  );
}

// Narrower than other tabs, so that all four fit a small phone.
const styles = StyleSheet.create({
  tab: { paddingHorizontal: 6 },
  label: { fontSize: 12, letterSpacing: 0 },
});
