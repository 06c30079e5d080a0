import { StyleSheet, View } from 'react-native';
import { roundToDecimals } from '@/core/format/numbers';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { getWeightTitle } from '@/features/monitoring/fuel/getWeightTitle';
import { useCountsHours } from '@/features/monitoring/fuel/hooks/useCountsHours';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { FuelTextWithBullet } from '@/ui/controls/FuelTextWithBullet';
import { ConfigText } from '@/ui/text/ConfigText';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FillingLogStat } from './FillingLogStat';
import { StatItem } from './StatItem';

interface EventProps {
  data: TankEvent;
  /** Of the vehicle whose tank it is. */
  fuel: VehicleFuel;
}

function Mass({ data: { type, density, amount_in_kgs }, fuel }: EventProps) {
  const { getDensity } = useUnitsWithDecimals();
  if (fuel.energy !== 'gas' || !density || (type !== 'fuel_bhara' && type !== 'venting')) return null;
  const weight = fuel.getFuel(amount_in_kgs);
  return (
    <View style={styles.row}>
      <StatItem title={type === 'venting' ? getWeightTitle(weight) : 'Actual Filling'} value={weight} />
      <StatItem title="Density" value={getDensity(density)} />
    </View>
  );
}

function Odometer({ data: { type, vehicle_odo, end_odo, engine_hours } }: { data: TankEvent }) {
  const { getDistance } = useUnitsWithDecimals();
  const countsHours = useCountsHours();
  if (!vehicle_odo) return null;
  if (countsHours && engine_hours) {
    return <StatItem title="Engine hours" value={`${roundToDecimals(engine_hours, 1)} hrs`} />;
  }
  const km = type === 'venting' && end_odo ? end_odo / 1000 : vehicle_odo.value;
  return <StatItem title="ECU Odometer" value={getDistance(km, true)} />;
}

function ProbableVariation({ data, fuel }: EventProps) {
  const { colors } = useAppTheme();
  const isEnabled = useOwnAccountValue('config.ui.probableVariation.isEnabled');
  if (!isEnabled || !data.missing_alert_type || data.ignore_prob_variation?.ignore) return null;
  return (
    <FuelTextWithBullet
      title="probable variation"
      color={data.missing_alert_type === 'refill' ? colors.primary : colors.danger}
      text={fuel.getVolume(Math.abs(data.probable_variation?.avg ?? 0))}
    />
  );
}

/** All that a fuel event tells under its address. */
export function EventFigures({ data, fuel }: EventProps) {
  return (
    <>
      <Mass data={data} fuel={fuel} />
      {data.timestamp ? (
        <ConfigText.Date size={13} color="muted_text">
          {data.timestamp}
        </ConfigText.Date>
      ) : null}
      <View style={styles.row}>
        <Odometer data={data} />
        <FillingLogStat data={data} fuel={fuel} />
        <ProbableVariation data={data} fuel={fuel} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', columnGap: 12 } });
