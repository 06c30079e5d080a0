/*
 * Shows the odometer reading and the fuel level on one wrapping row, each left out when its value
 * is missing.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** How far the vehicle has run, and the fuel that is left. */
export function OdometerAndFuel({ vehicleId }: { vehicleId: string }) {
  const { colors } = useAppTheme();
  const { getDistance } = useUnitsWithDecimals();
  const { getTank } = useVehicleFuel({ vehicleId });
  // Two sources for the same distance, of which the first is preferred.
  const ownReading = useVehicleValue('odom.vehicle_odo_km', vehicleId);
  const obdReading = useVehicleValue('obd_odo.odometer', vehicleId);
  const isFuelEnabled = useVehicleValue('fuel_enabled', vehicleId);
  const fuel = useVehicleValue('fuel_info', vehicleId);
  // Zero counts as no reading here: with 0 in ownReading and 5200 in obdReading, 5200 is shown. If
  // both are 0 or missing, no distance appears.
  const reading = ownReading || obdReading;

  // The conditions use a ternary with null, since a bare 0 left by && would be rendered as text
  // outside a text component, which React Native rejects. Fuel is tested as an object, so an
  // amount of 0 is still shown.
  return (
    <View style={styles.row}>
      {reading ? <Typography color="muted_text">{getDistance(reading, true)}</Typography> : null}
      {isFuelEnabled && ownReading ? <Typography color="muted_text">•</Typography> : null}
      {isFuelEnabled && fuel ? (
        <Typography color="muted_text">
          <MaterialCommunityIcons name="gas-station" size={14} color={colors.muted_text} />
          {` ${getTank(fuel.amount)}`}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
