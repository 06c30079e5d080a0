import Ionicons from '@expo/vector-icons/Ionicons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { Divider } from '@/ui/controls/Divider';
import { Popover } from '@/ui/controls/Popover';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { SOC_CHARGE_COLORS } from '@/ui/theme/colors';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getNumberOfHoursAndMinutes, summariseCharging } from '../battery';
import { useSocData } from '../hooks/useSocData';
import { CardHeading } from './CardHeading';
import { FastChargeSVG } from './rings';

function Average({ minutes }: { minutes: number | undefined }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { totHours = '--', totMinutes = '--' } = getNumberOfHoursAndMinutes(minutes);
  const basis = withOneCapital(t('data for the last 3 months'));
  return (
    <View style={styles.average}>
      <Popover
        label={basis}
        anchor={<Ionicons name="information-circle-outline" size={18} color={colors.primary} />}
      >
        <Typography color="background" style={styles.basis}>
          {basis}
        </Typography>
      </Popover>
      <Typography size={12} color="muted_text" style={styles.shrinks}>
        Avg time is around <Typography bold>{totHours}</Typography> hrs{' '}
        <Typography bold>{totMinutes}</Typography> min
      </Typography>
    </View>
  );
}

function Kind({ label, color, minutes }: { label: string; color: string; minutes: number | undefined }) {
  const { totHours, totMinutes } = getNumberOfHoursAndMinutes(minutes);
  return (
    <View style={styles.kind}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Typography color="muted_text">{label}</Typography>
      <Typography semiBold>{minutes ? `${totHours} hr ${totMinutes} min` : '--'}</Typography>
    </View>
  );
}

/** How long the vehicle usually charges. It follows the vehicle's record, not the tab's period. */
export function TimeToCharge({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { chargingInfo } = useSocData({ vehicleId: useCurrentVehicleId() });
  const { fast, slow, average, fastShare } = summariseCharging(chargingInfo);
  return (
    <WidgetContainer testID="time-to-charge" containerStyle={containerStyle}>
      <CardHeading title="time to charge" beside={<Average minutes={average} />} />
      <View style={styles.body}>
        <View>
          <FastChargeSVG chargePercent={fastShare} />
          <View style={styles.middle}>
            <Typography style={styles.share}>
              <Typography bold size={18}>
                {fastShare ?? '--'}
              </Typography>
              {' %\nFast'}
            </Typography>
          </View>
        </View>
        <View style={styles.kinds}>
          <Kind label="Fast charging" color={SOC_CHARGE_COLORS.FAST_CHARGE} minutes={fast} />
          <Divider style={styles.divider} />
          <Kind label="Slow charging" color={SOC_CHARGE_COLORS.SLOW_CHARGE} minutes={slow} />
        </View>
      </View>
    </WidgetContainer>
  );
}

const styles = StyleSheet.create({
  average: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinks: { flexShrink: 1 },
  basis: { margin: 5 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: 10 },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  share: { textAlign: 'center' },
  kinds: { flex: 1, gap: 10 },
  kind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  divider: { marginTop: 0 },
});
