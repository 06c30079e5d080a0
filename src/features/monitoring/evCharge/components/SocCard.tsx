/*
 * Shows the battery's charge as a ring, with the remaining capacity and distance beside it and the
 * age of the reading below. `SocCard` first decides whether the vehicle has anything to show, and
 * `Battery` then collects the values and passes them to the small parts as props. A press opens
 * the details, unless the caller turned that off. The reload button only flips a flag in the
 * store.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useShowTab } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { useTranslation } from '@/i18n';
import { Divider } from '@/ui/controls/Divider';
import { SyncButton } from '@/ui/controls/SyncButton';
import { useBlinkAnimation } from '@/ui/controls/useBlinkAnimation';
import { formatTimeAgo } from '@/ui/dates/timeAgo';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getStatusColor } from '../battery';
import { useSocData } from '../hooks/useSocData';
import { setSocKeyValue } from '../state/soc';
import { CardHeading } from './CardHeading';
import { ChargeIndicator } from './rings';

/**
 * The gauge gives it the colour of the charge, the heading a neutral grey.
 */
export function BoltIcon({ fillColor }: { fillColor: string }) {
  return (
    <Svg width={10} height={13}>
      <Path d="M6.2 0.4L1 7.4H4.4L3.8 12.6L9.1 5.3H5.6Z" fill={fillColor} />
    </Svg>
  );
}

/**
 * Percent, and exclusive: 29 shows the warning and 30 doesn't, although at 30 the gauge already
 * has the danger colour, which includes its bound of 0.3.
 */
const LOW_BELOW = 30;

function ReloadButton() {
  const dispatch = useDispatch();
  // The button sends the opposite of the current value, so each press changes the store, with no
  // need to reset the flag afterwards.
  const reload = useStateAtPath('soc.reload');
  return <SyncButton onPress={() => dispatch(setSocKeyValue('reload', !reload))} />;
}

/**
 * A component of its own, so the blinking hook is mounted only while the charge is low.
 */
function LowWarning() {
  return (
    <Animated.View style={{ opacity: useBlinkAnimation() }}>
      <Typography semiBold size={12} color="danger">
        LOW
      </Typography>
    </Animated.View>
  );
}

function Gauge({ level }: { level: number }) {
  // `level` is in percent but `getStatusColor` takes a ratio: 45 becomes 0.45, which is 'minor'.
  // Without the division, any level above 1 would count as faulty and turn red. The ring and the
  // bolt share the colour.
  const color = useAppTheme().colors[getStatusColor(level / 100)];
  return (
    <View>
      <ChargeIndicator fillColor={color} chargePercent={level} />
      <View style={styles.middle}>
        <Typography semiBold size={18}>{`${level}%`}</Typography>
        {level < LOW_BELOW && <LowWarning />}
      </View>
      <View style={styles.scale}>
        <Typography size={13}>E</Typography>
        <BoltIcon fillColor={color} />
        <Typography size={13}>F</Typography>
      </View>
    </View>
  );
}

/**
 * The value is nested in the label's text, so that both run on in one line and wrap together.
 */
function Figure({ label, value }: { label: string; value: string }) {
  return (
    <Typography color="muted_text">
      {`${label} `}
      <Typography semiBold size={16} color="text">
        {value}
      </Typography>
    </Typography>
  );
}

interface SocCardProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** A press on the card doesn't open the charge tab. */
  isDisable?: boolean;
  /**
   * Without it, the right side of the heading stays empty.
   */
  isReloadButton?: boolean;
}

/** The battery of the vehicle in focus; nothing for a vehicle that has none. */
export function SocCard(props: SocCardProps) {
  const vehicleId = useCurrentVehicleId();
  const isElectric = useVehicleValue('is_electric_vehicle', vehicleId);
  // Any falsy `soc` counts as no reading and hides the card.
  const hasReading = Boolean(useVehicleValue('soc', vehicleId));
  // `Battery` is separate because hooks can't be called conditionally: this way its clock and its
  // calculations run only for a vehicle with a reading.
  return isElectric && hasReading ? <Battery vehicleId={vehicleId} {...props} /> : null;
}

function Battery({
  vehicleId,
  containerStyle,
  isDisable,
  isReloadButton,
}: SocCardProps & { vehicleId?: string }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { getDistance } = useUnitsWithDecimals();
  // `capacityLeft` may be missing and then reads '--'; a capacity of 0 is still shown as 0.
  const { socLevel, socLevelTimestamp, dteValue, capacityLeft, lastChargedTimeStamp } = useSocData({
    vehicleId,
  });
  const showTab = useShowTab('SocDetailsScreen');
  const now = useNow();
  // Both ages are counted from the same `now`. A missing time, or 0, gives an empty text instead
  // of an age.
  const ago = (time: number | null | undefined) => (time ? formatTimeAgo(time, now) : '');

  return (
    <SheetCard testID="soc-card" onPress={isDisable ? undefined : showTab} style={containerStyle}>
      <CardHeading
        title="State of Charge"
        under={
          <View style={styles.lastCharged}>
            <BoltIcon fillColor={colors.darkGrey} />
            <Typography
              size={12}
              color="muted_text"
            >{`${t('Last charged')} ${ago(lastChargedTimeStamp)}`}</Typography>
          </View>
        }
        beside={isReloadButton && <ReloadButton />}
      />
      <View style={styles.body}>
        <Gauge level={socLevel} />
        <View style={styles.figures}>
          <Figure label={t('Capacity Left')} value={`${capacityLeft ?? '--'} kwh`} />
          <Divider style={styles.divider} />
          <Figure label={t('Distance To Empty')} value={getDistance(dteValue)} />
        </View>
      </View>
      <Typography semiBold size={12} color="muted_text" style={styles.age}>
        {ago(socLevelTimestamp)}
      </Typography>
    </SheetCard>
  );
}

/**
 * `middle` covers the whole gauge to centre the percentage in the ring, and `scale` lies over its
 * lower edge. Both are absolute, so neither adds to the height of the gauge.
 */
const styles = StyleSheet.create({
  lastCharged: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  scale: {
    position: 'absolute',
    left: 18,
    right: 18,
    bottom: -2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  figures: { flex: 1, gap: 10 },
  divider: { width: '80%', marginTop: 0 },
  age: { textAlign: 'right' },
});
