/*
 * Draws a vehicle's state in its colour, as a pill or as a line of text. The connected form reads
 * the state from the store and hands it on; the plain one takes it as a property and so can show a
 * state from elsewhere. A charging vehicle gets a bolt in the pill, and in the line its charging
 * time in place of the time since the state began.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { replaceUnderScore } from '@/core/format/text';
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getStatusColor } from '@/ui/theme/vehicleStatusColor';
import { ChargingTime } from './ChargingTime';
import { TimeInState } from './TimeInState';

/** States that people know by another name. */
const SHOWN_STATES: ReadonlyMap<string, string> = new Map([
  ['NO_FIX', 'NO_GPS'],
  ['OUT_OF_NETWORK', 'OFFLINE'],
]);

interface StatusProps {
  vehicleId?: string;
  /** "card" is a pill; any other a line that also tells since when. */
  variant?: 'card' | 'map';
}

export function VehicleStatus({ state = '', vehicleId, variant }: StatusProps & { state?: string }) {
  const { colors } = useAppTheme();
  // Colour and label both follow the shown name: OUT_OF_NETWORK takes the colour of OFFLINE and
  // reads "offline". A state that isn't in the map passes through unchanged.
  const shownState = SHOWN_STATES.get(state) ?? state;
  const color = getStatusColor(shownState, colors);
  const label = replaceUnderScore(shownState).toLowerCase();
  const isCharging = state === 'CHARGING';

  // An unknown state still fills the pill with "-", while the line leaves its label empty.
  if (variant === 'card') {
    return (
      <View style={[styles.pill, { borderColor: color }]}>
        {isCharging && <MaterialCommunityIcons name="lightning-bolt" size={15} color={color} />}
        <Typography
          translatable
          toUpper
          semiBold
          size={13}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ color }}
        >
          {label || '-'}
        </Typography>
      </View>
    );
  }
  return (
    <View style={styles.line}>
      <Typography translatable toUpper size={15} style={{ color }}>
        {label}
      </Typography>
      {isCharging ? <ChargingTime vehicleId={vehicleId} /> : <TimeInState vehicleId={vehicleId} />}
    </View>
  );
}

export function ConnectedvehicleStatus({ vehicleId, variant }: StatusProps) {
  const state = useVehicleValue('status_object.state', vehicleId);
  return <VehicleStatus state={state ?? ''} vehicleId={vehicleId} variant={variant} />;
}

const styles = StyleSheet.create({
  pill: {
    width: 100,
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    backgroundColor: 'white',
  },
  line: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: 4 },
});
