/*
 * Shows a charging session as a row: the charge added on the left, and the address, odometer and
 * time on the right. A press hands the whole alert to the hook that opens it. Missing facts become
 * '--' or are left out, so an incomplete record still gives a row.
 */
import { TouchableOpacity, View } from 'react-native';
import type { AlertLog } from '@/core/records/alert';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useOpenAlertOfVehicle } from '@/features/data/alertLogs/hooks/useOpenAlertOfVehicle';
import { AppIcon } from '@/ui/icons/AppIcon';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { SESSION_COLORS } from '../socConfig';

/** One charging session. */
export function SocAlertCard({ alert }: { alert: AlertLog }) {
  const styles = useStyles();
  const { getDistance } = useUnitsWithDecimals();
  const openAlert = useOpenAlertOfVehicle();
  // `amount` is rounded, so 42.6 reads '43%'; 0 and a missing amount both read '--%'. Without a
  // `timestamp` the line with the date is dropped.
  const { charging_type, amount, address, end_odo, timestamp } = alert;
  // Anything but 'fast', a missing type included, takes the colour of slow charging. Icon and
  // percentage share it.
  const color = SESSION_COLORS[charging_type === 'fast' ? 'fast' : 'slow'];
  return (
    <TouchableOpacity
      role="button"
      testID="charging-session"
      onPress={() => openAlert(alert)}
      style={styles.card}
    >
      <View style={styles.amount}>
        <AppIcon name="soc-charge-alert" size={40} color={color} />
        <Typography
          semiBold
          size={16}
          style={{ color }}
        >{`${amount ? Math.round(amount) : '--'}%`}</Typography>
      </View>
      <View style={styles.facts}>
        <Typography>{address || '--'}</Typography>
        <Typography color="muted_text">
          Odometer:{' '}
          <Typography semiBold color="text">
            {getDistance(end_odo, true)}
          </Typography>
        </Typography>
        {timestamp ? (
          <ConfigText.Date size={13} color="muted_text">
            {timestamp}
          </ConfigText.Date>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The minimum width of `amount` keeps the facts of neighbouring cards aligned, whether the figure
 * is '5%' or '100%'.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.border,
  },
  amount: { alignItems: 'center', minWidth: 50 },
  facts: { flex: 1, gap: 2 },
}));
