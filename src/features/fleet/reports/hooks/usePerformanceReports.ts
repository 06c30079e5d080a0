import { useEffect, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useIsElectricVehicle } from '@/features/data/vehicle/hooks/useIsElectricVehicle';
import { getVehicleMileageReport } from '@/features/data/vehicle/state/actions/reports';
import { getDRVHistorySummary } from '@/features/data/vehicle/state/actions/summaries';
import type { PerformanceFilters } from '../types';

const MOST_DAYS = 200;

/** Fetches what the performance tab shows outside its widgets. */
export function usePerformanceReports({
  currentVehicleId: vehicleId,
  startTime,
  endTime,
}: PerformanceFilters) {
  const dispatch = useDispatch();
  const { isElectricVehicle } = useIsElectricVehicle(vehicleId);
  const fetchMileage = () =>
    void dispatch(
      getVehicleMileageReport({
        vehicleId,
        start: startTime,
        end: endTime,
        psize: MOST_DAYS,
        pnum: 1,
        isElectricVehicle,
      }),
    );

  // Before anything is painted: the store may still hold another period's days, or another vehicle's failure.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are all that the request is made of
  useLayoutEffect(() => fetchMileage(), [vehicleId, startTime, endTime, isElectricVehicle]);

  const fetchModes = () => void dispatch(getDRVHistorySummary({ vehicleId, startTime, endTime }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are all that the request is made of
  useEffect(() => fetchModes(), [vehicleId, startTime, endTime]);

  return { fetchMileage, fetchModes };
}
