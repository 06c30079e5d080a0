/*
 * Turns the stored utilization totals into a list of titled, formatted figures, with flags for
 * loading and failure. The table of rows is the centre: each row pairs a title with a condition, a
 * raw total and its formatter. The last step keeps the rows that apply and have a value. Nothing
 * is fetched here; the hook follows whatever the store holds.
 */
import { translateDuration } from '@/core/format/duration';
import { roundToDecimals } from '@/core/format/numbers';
import { useCurrentVehicleId, useIsCeAccount, useSpecValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useBoundaryMileagesFromSpec } from '@/core/units/boundaryMileages';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useIsElectricVehicle } from '@/features/data/vehicle/hooks/useIsElectricVehicle';
import { useTranslation } from '@/i18n';
import { formatDurationText } from '../formatDurationText';

type Row = [
  title: string,
  applies: boolean,
  value: number | null | undefined,
  show: (value: number) => string,
];

const inKwh = (energy: number) => `${roundToDecimals(energy, 1)} kWh`;

/** The stored totals as the figures that suit the vehicle and its account. A figure of 0 is left out. */
export function useUtilizationInfo() {
  const { dateWords } = useTranslation();
  const vehicleId = useCurrentVehicleId();
  // Until totals are stored, data is an empty object, so the rows read undefined and drop out.
  const { data = {}, fetching = false, error } = useStateAtPath('vehicle.vehicleUtilization') ?? {};
  const { getDistance, getHoursString } = useUnitsWithDecimals();
  const { getMileage, getFuel, measure } = useVehicleFuel({ vehicleId });
  // The emission standard is split off for the condition of the Duration row; the rest goes to
  // getMileage as it is.
  const { EMISSION_STANDARD, ...boundaries } = useBoundaryMileagesFromSpec();
  const { isElectricVehicle: isElectric } = useIsElectricVehicle(vehicleId);
  const { getCalculatedEvEfficiency } = useGetCalculatedEvEfficiency(isElectric);
  const isCe = useIsCeAccount();
  const capacity = useSpecValue({ vehicleId })?.battery_capacity;

  // The row hands in the energy, and the distance comes from data. The row applies only with a
  // distance other than 0.
  const showEfficiency = (kwh: number) => {
    const efficiency = getCalculatedEvEfficiency(
      data.Distance,
      kwh,
      capacity,
      data.calibrated_charge_consumed,
    );
    return getMileage(Number(efficiency));
  };
  // The order here is the order of the returned list. Both Mileage rows can pass at once, so a
  // title is no unique key. Duration is held in seconds: 5430 becomes 5,430,000 ms and reads "1
  // hr, 30 mins" before translation.
  const rows: Row[] = [
    ['Distance', !isCe, data.Distance, getDistance],
    ['Engine Hours', isCe, data.Engine_Hours, getHoursString],
    ['Efficiency', isElectric && Boolean(data.Distance), data.Energy_Consumed, showEfficiency],
    ['fuel consumed', true, data.Fuel_Consumed, (fuel) => getFuel(fuel)],
    [
      'Duration',
      !isCe || EMISSION_STANDARD === 'bs3',
      data.Duration,
      (seconds) => translateDuration(formatDurationText(seconds * 1000), dateWords),
    ],
    ['Mileage', !isCe, data.Mileage, (mileage) => getMileage(mileage, boundaries)],
    ['Mileage', measure === 'perHour', data.Mileage_LPH, (rate) => getMileage(rate)],
    ['Energy Consumed', isElectric, data.Energy_Consumed, inKwh],
    ['Total Regeneration', isElectric, data.Total_Regeneration, inKwh],
  ];
  // An error left from an earlier fetch is not reported while a new one runs; stored figures are
  // still listed meanwhile.
  return {
    loading: fetching,
    hasFailed: !fetching && Boolean(error),
    valuesList: rows.flatMap(([title, applies, value, show]) =>
      applies && value ? { title, value: show(value) } : [],
    ),
  };
}
