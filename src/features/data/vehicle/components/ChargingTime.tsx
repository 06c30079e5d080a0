import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const convertMinutesToHours = (minutes?: number | null) => ({
  reaminingHours: Math.floor((minutes || 0) / 60),
  reaminingMinutes: Math.floor((minutes || 0) % 60),
});

function Amount({ count, unit }: { count: number; unit: string }) {
  if (!count) return null;
  return (
    <Typography>
      <Typography semiBold size={12}>
        {count}
      </Typography>
      {` ${unit} `}
    </Typography>
  );
}

/** How long a charging vehicle still needs. One text, so it may stand inside another. */
export function ChargingTime({ vehicleId }: { vehicleId?: string }) {
  const { colors } = useAppTheme();
  const minutes = useVehicleValue('bsa.val.time_to_charge.time_to_charge', vehicleId);
  const { reaminingHours, reaminingMinutes } = convertMinutesToHours(Number(minutes));
  return (
    <Typography size={10} color="muted_text" style={styles.line}>
      <MaterialCommunityIcons name="lightning-bolt" size={10} color={colors.charging} />
      <Amount count={reaminingHours} unit="hr" />
      <Amount count={reaminingMinutes} unit="min" />
      to full charge.
    </Typography>
  );
}

const styles = StyleSheet.create({ line: { textAlign: 'center' } });
