import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId, useIsCeAccount, useIsMileageInLitresPer100Km } from '@/core/store/selectors';
import { useEvEfficiencyUnit } from '@/core/units/accountUnits';
import { useBoundaryMileagesFromSpec } from '@/core/units/boundaryMileages';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { getEvEfficiencyUnitSymbol } from '../evEfficiencyUnit';
import { type ChartFacts, getMileageChartData } from '../mileageChart';
import { useSpecFacts } from './useSpecFacts';

/** The days of the vehicle in focus as the chart shows them, and what they were measured by. */
export function useMileageChartData() {
  const vehicleId = useCurrentVehicleId();
  const rows = useSelector(({ vehicle }: AppState) => vehicle?.mileageReport.data?.[vehicleId ?? '']?.output);
  const { evEfficiency } = useEvEfficiencyUnit();
  const specFacts = useSpecFacts(vehicleId, undefined);
  const formatter = useUnitsWithDecimals();
  const { getFuel, getMileage } = useVehicleFuel({ vehicleId });
  const facts: ChartFacts = {
    ...specFacts,
    isCeAccount: useIsCeAccount(),
    isPer100Km: useIsMileageInLitresPer100Km().isMileageInLitresPer100Km,
    efficiencySymbol: getEvEfficiencyUnitSymbol(evEfficiency),
    boundaries: useBoundaryMileagesFromSpec(),
    getEfficiency: useGetCalculatedEvEfficiency(specFacts.isElectric).getCalculatedEvEfficiency,
    formatter: specFacts.isElectric
      ? { ...formatter, getFuel, getMileage: (efficiency) => getMileage(efficiency) }
      : formatter,
    t: useTranslation().t,
  };
  return { facts, chart: getMileageChartData(rows ?? [], facts) };
}
