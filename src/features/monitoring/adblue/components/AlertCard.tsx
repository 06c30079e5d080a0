import { TouchableOpacity, View } from 'react-native';
import { useIsCeAccount } from '@/core/store/selectors';
import { useFuelOf } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useOpenAlertOfVehicle } from '@/features/data/alertLogs/hooks/useOpenAlertOfVehicle';
import { AlertIcon } from '@/features/monitoring/fuel/components/events/AlertIcon';
import { AlertTags } from '@/features/monitoring/fuel/components/events/AlertTags';
import { FillingLogStat } from '@/features/monitoring/fuel/components/events/FillingLogStat';
import { StatItem } from '@/features/monitoring/fuel/components/events/StatItem';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** One filling or theft of AdBlue. */
export function AlertCard({ data }: { data: TankEvent }) {
  const styles = useStyles();
  const { getDistance, getHoursString } = useUnitsWithDecimals();
  const fluid = useFuelOf()('liquid');
  const isCeAccount = useIsCeAccount();
  const openAlert = useOpenAlertOfVehicle();
  const { type, amount, address, odo, timestamp } = data;

  return (
    <TouchableOpacity role="button" testID="tank-event" onPress={() => openAlert(data)} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.amount}>
          <AlertIcon data={data} />
          <Typography semiBold size={15} color={type === 'def_chori' ? 'danger' : 'primary'}>
            {fluid.getVolume(amount)}
          </Typography>
        </View>
        <View style={styles.facts}>
          <Typography>{address}</Typography>
          <View style={styles.row}>
            {isCeAccount ? (
              <StatItem title="Engine Hours" value={getHoursString(odo, true)} />
            ) : (
              <StatItem title="Odometer" value={getDistance(odo && odo / 1000, true)} />
            )}
            <FillingLogStat data={data} fuel={fluid} />
          </View>
        </View>
      </View>
      <View style={styles.row}>
        <Typography size={13} color="muted_text">
          {getStandardDateString(timestamp)}
        </Typography>
        <AlertTags data={data} />
      </View>
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { gap: 2, paddingVertical: 10, borderBottomWidth: 1, borderColor: colors.border },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amount: { alignItems: 'center', gap: 4, minWidth: 64 },
  facts: { flex: 1 },
}));
