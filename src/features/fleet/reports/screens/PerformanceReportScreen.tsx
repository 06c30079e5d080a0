/*
 * Shows how one vehicle performed over a period, with cards chosen by the kind of account and
 * vehicle. The outer component settles period, vehicle and account, then passes them down twice:
 * to WithFilters as a seed and to Reports as props. Reports fetches mileage and driving modes
 * through one hook and hands each fetch to its card for another try.
 */
import { endOfDay, startOfDay, subDays } from 'date-fns';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId, useIsCeAccount, useSpecValue } from '@/core/store/selectors';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { useIsMultiModesAvailable } from '@/features/maps/tripHistory/hooks/useIsMultiModesAvailable';
import { useVehicleBottomSheet } from '@/features/shared/bottomSheet/hooks/useVehicleBottomSheet';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { useToday } from '@/ui/dates/useToday';
import { DrivingModesCard } from '../components/performance/DrivingModesCard';
import { DrivingPies } from '../components/performance/DrivingPies';
import { MileageCard } from '../components/performance/MileageCard';
import { ModewiseFuelEfficiencyChart } from '../components/performance/ModewiseFuelEfficiencyChart';
import { PieSwiper } from '../components/performance/PieSwiper';
import { MODE_FUEL, MODE_HOURS } from '../components/performance/widgets';
import { WithFilters } from '../components/WithFilters';
import { usePerformanceReports } from '../hooks/usePerformanceReports';
import type { PerformanceFilters, Period } from '../types';

/**
 * Runs from midnight thirty days back to the last millisecond of today. On 31 March that is 1
 * March 0:00 to 31 March 23:59:59.999, in local time.
 */
const getLastThirtyDays = (now: number): Period => ({
  startTime: startOfDay(subDays(now, 30)).getTime(),
  endTime: endOfDay(now).getTime(),
});

/**
 * Mounted only while a vehicle is in focus, so currentVehicleId is set here.
 */
function Reports({ filters }: { filters: PerformanceFilters }) {
  // The hook returns a component, which is rendered last in the scroll view.
  const Spacer = useVehicleBottomSheet();
  // Takes the same filters as the charts, so that cards and pies speak of one period and vehicle.
  const { fetchMileage, fetchModes } = usePerformanceReports(filters);
  const isCeAccount = useIsCeAccount();
  // Matters only together with isCeAccount: a backhoe in another account gets the driving pies
  // instead of the mode charts.
  const isBackhoe =
    useSpecValue({ vehicleId: filters.currentVehicleId, key: 'vehicle_type' }) === 'backhoe_loader';
  // Independent of the account's kind, so the modes card can appear beside either set of charts.
  const hasDrivingModes = useIsMultiModesAvailable(true);

  return (
    <ScrollView testID="performance-report">
      <MileageCard onTryAgain={fetchMileage} />
      {!isCeAccount && <DrivingPies filters={filters} />}
      {isCeAccount && isBackhoe && (
        <>
          <PieSwiper pies={[MODE_HOURS, MODE_FUEL]} filters={filters} />
          <ModewiseFuelEfficiencyChart filters={filters} />
        </>
      )}
      {hasDrivingModes && <DrivingModesCard onTryAgain={fetchModes} />}
      <Spacer />
    </ScrollView>
  );
}

/** How the vehicle in focus was run over a period, which stays when another vehicle takes its place. */
export function PerformanceReportScreen() {
  // The default period is counted from this value and moves on when the day changes.
  const today = useToday();
  // Undefined until the user picks. It is held here and not in Reports, which unmounts while no
  // vehicle is in focus and would lose it.
  const [picked, setTime] = useState<Period>();
  // A picked period wins and no longer follows the current day.
  const time = picked ?? getLastThirtyDays(today);
  const { startTime, endTime } = time;
  const currentVehicleId = useCurrentVehicleId();
  const ownAccountId = useCurrentAccountIdInConfig() ?? undefined;
  // The vehicle's own account comes first. With `||` an empty id also falls back to the configured
  // account, not just a missing one.
  const currentAccountId = useCurrentVehicleField('account_id') || ownAccountId;
  // The seed takes the period as Date objects, while Reports gets the same two moments in
  // milliseconds.
  const timeRange = { start: new Date(startTime), end: new Date(endTime) };

  return (
    <WithFilters seed={{ currentAccountId, timeRange, startTime: timeRange.start, endTime: timeRange.end }}>
      <DatePickerButton time={time} setTime={setTime} />
      {/* Without a vehicle the queries would add up the whole fleet. */}
      {currentVehicleId ? (
        <Reports filters={{ startTime, endTime, currentVehicleId, currentAccountId }} />
      ) : null}
    </WithFilters>
  );
}
