import { StyleSheet, View } from 'react-native';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { Typography } from '@/ui/text/Typography';
import { ReportCard } from '../ReportCard';

interface StatCardProps {
  /** Energy, of an electric vehicle. */
  fuelConsumed?: number | null;
  mileage?: number | null;
  averageSpeed: number;
  /** Kilometres. */
  distance?: number | null;
  fuel: VehicleFuel;
}

/** A trip's figures in two columns; one that it lacks is left out. */
export function StatCard({ fuelConsumed, mileage, averageSpeed, distance, fuel }: StatCardProps) {
  const { getSpeed, getDistance } = useUnitsWithDecimals();
  const isElectric = fuel.energy === 'electricity';
  const entries = [
    {
      label: isElectric ? 'energy consumed' : 'fuel consumed',
      isKnown: fuelConsumed,
      text: fuel.getFuel(fuelConsumed),
    },
    {
      label: isElectric ? 'efficiency' : 'mileage',
      isKnown: fuelConsumed && mileage,
      text: fuel.getMileage(mileage),
    },
    { label: 'average speed', isKnown: averageSpeed, text: getSpeed(averageSpeed) },
    { label: 'distance', isKnown: distance, text: getDistance(distance) },
  ].filter(({ isKnown }) => isKnown);

  return (
    <View testID="trip-figures" style={styles.grid}>
      {entries.map(({ label, text }) => (
        <ReportCard key={label} style={styles.entry}>
          <View>
            <Typography translatable startCase size={12} color="muted_text">
              {label}
            </Typography>
            <Typography semiBold size={22}>
              {text}
            </Typography>
          </View>
        </ReportCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginHorizontal: 12 },
  entry: { width: '48.5%', marginHorizontal: 0 },
});
