import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId, useIsCeAccount, useIsMileageInLitresPer100Km } from '@/core/store/selectors';
import { useEvEfficiencyUnit } from '@/core/units/accountUnits';
import { useBoundaryMileagesFromSpec } from '@/core/units/boundaryMileages';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useIsElectricVehicle } from '@/features/data/vehicle/hooks/useIsElectricVehicle';
import { useTranslation } from '@/i18n';
import { getEvEfficiencyUnitSymbol } from '../evEfficiencyUnit';
import { type ChartFacts, getMileageChartData } from '../mileageChart';
import { useSpecFacts } from './useSpecFacts';

/** The days of the vehicle in focus as the chart shows them, and what they were measured by. */
export function useMileageChartData() {
  const vehicleId = useCurrentVehicleId();
  const rows = useSelector(({ vehicle }: AppState) => vehicle?.mileageReport.data?.[vehicleId ?? '']?.output);
  const { isEvAccount, evEfficiency } = useEvEfficiencyUnit();
  const facts: ChartFacts = {
    ...useSpecFacts(vehicleId, undefined),
    ...useIsElectricVehicle(vehicleId),
    isCeAccount: useIsCeAccount(),
    isEvAccount,
    isPer100Km: useIsMileageInLitresPer100Km().isMileageInLitresPer100Km,
    efficiencySymbol: getEvEfficiencyUnitSymbol(evEfficiency),
    boundaries: useBoundaryMileagesFromSpec(),
    getEfficiency: useGetCalculatedEvEfficiency().getCalculatedEvEfficiency,
    formatter: useUnitsWithDecimals(),
    t: useTranslation().t,
  };
  return { facts, chart: getMileageChartData(rows ?? [], facts) };
}
