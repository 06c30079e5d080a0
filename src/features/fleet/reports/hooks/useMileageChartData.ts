import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';
import { useEvEfficiencyUnit } from '@/core/units/accountUnits';
import { useBoundaryMileagesFromSpec } from '@/core/units/boundaryMileages';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { getEvEfficiencyUnitSymbol } from '../evEfficiencyUnit';
import { type ChartFacts, getMileageChartData } from '../mileageChart';

/** The days of the vehicle in focus as the chart shows them, and what they were measured by. */
export function useMileageChartData() {
  const vehicleId = useCurrentVehicleId();
  const rows = useSelector(({ vehicle }: AppState) => vehicle?.mileageReport.data?.[vehicleId ?? '']?.output);
  const { evEfficiency } = useEvEfficiencyUnit();
  const fuel = useVehicleFuel({ vehicleId });
  const facts: ChartFacts = {
    fuel,
    capacity: useSpecValue({ vehicleId })?.battery_capacity ?? undefined,
    efficiencySymbol: getEvEfficiencyUnitSymbol(evEfficiency),
    boundaries: useBoundaryMileagesFromSpec(),
    getEfficiency: useGetCalculatedEvEfficiency(fuel.energy === 'electricity').getCalculatedEvEfficiency,
    formatter: useUnitsWithDecimals(),
    t: useTranslation().t,
  };
  return { facts, chart: getMileageChartData(rows ?? [], facts) };
}
