/*
 * Shows one vehicle's days and exceptions over a period that can be changed in place. The route's
 * params give the vehicle and the first period; from then on the hook holds the period, and a
 * change in the date picker flows through `subject` to the lists. Builds differ in layout: one
 * shows the daily list alone under the date picker, the others show two tabs with the picker
 * below.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { forCapitals } from '@/i18n/letterCase';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { TabPage } from '@/ui/controls/TabPage';
import { useTopTabOptions } from '@/ui/controls/useTopTabOptions';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { startCase } from '@/ui/text/textCase';
import { AppBar } from '../components/AppBar';
import { DailyList } from '../components/dailyDetails/DailyList';
import { ExceptionsList } from '../components/exceptions/ExceptionsList';
import { WithFilters } from '../components/WithFilters';
import { useVehicleDailyDetailsTime } from '../hooks/useVehicleDailyDetailsTime';
import type { Period, ReportVehicle } from '../types';

/**
 * The names serve as translation keys as well: 'Daily' is lowered to "daily", translated and then
 * capitalised for the title. A renamed tab needs a translation under its new name in lower case.
 */
const Tabs = createMaterialTopTabNavigator<Record<'Daily' | 'Exceptions', undefined>>();

/**
 * The tabs render through functions and not through `component`, since that is how the vehicle and
 * period reach the lists as props. A new period therefore updates both lists without navigation
 * params.
 */
function DetailTabs(subject: ReportVehicle & Period) {
  const { t } = useTranslation();
  // Lets the tabs lay out their first render before they are measured.
  const { width } = useWindowDimensions();
  // Spread before the title, so the title set here wins over one in the shared options.
  const tabOptions = useTopTabOptions();
  return (
    <Tabs.Navigator
      backBehavior="order"
      initialLayout={{ width }}
      screenOptions={({ route }) => ({
        ...tabOptions,
        title: forCapitals(startCase(t(route.name.toLowerCase()))),
      })}
      screenLayout={({ children }) => (
        <TabPage>
          <ErrorBoundary>{children}</ErrorBoundary>
        </TabPage>
      )}
    >
      <Tabs.Screen name="Daily">{() => <DailyList {...subject} />}</Tabs.Screen>
      <Tabs.Screen name="Exceptions">{() => <ExceptionsList {...subject} />}</Tabs.Screen>
    </Tabs.Navigator>
  );
}

/** One vehicle over a period: its days and, but in the first partner's build, its exceptions. */
export function VehicleDailyDetailsScreen() {
  // The route cannot be opened without params, so they are read without a check.
  const { params } = useRoute<RouteProp<RouteParamList, 'VehicleDailyDetailsScreen'>>();
  const { plate, vehicleId, specId } = params;
  // Below this line use `time`, not params.time, which keeps the period the screen was opened
  // with.
  const { time, setTime } = useVehicleDailyDetailsTime(params.time);
  // Flattens vehicle and period into the props that both lists take, so either layout below can
  // spread the same object.
  const subject = { plate, vehicleId, specId, startTime: time.startTime, endTime: time.endTime };
  // Shared by both layouts, so the picker behaves alike above the list and below the tabs; just
  // its container style differs.
  const dateBar = { time, setTime, futureDisabled: true, isProminent: true };

  return (
    <WithFilters seed={{ currentVehicleId: vehicleId }}>
      <AppBar plate={plate} />
      {isOrtexBuild ? (
        <>
          <DatePickerButton {...dateBar} />
          <DailyList {...subject} />
        </>
      ) : (
        <>
          <DetailTabs {...subject} />
          <DatePickerButton {...dateBar} containerStyle={styles.atBottom} />
        </>
      )}
    </WithFilters>
  );
}

/**
 * The negative offset casts the shadow upwards, onto the tabs that end above the bar.
 */
const styles = StyleSheet.create({ atBottom: { boxShadow: '0 -1px 3px rgba(0, 0, 0, 0.12)' } });
