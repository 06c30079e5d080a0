/*
 * Draws one reminder as a card: vehicle, odometer, task and model on the left, status and distance
 * on the right, then the control for adding a service log. The nested parts of a record may be
 * absent, so they are read with optional chaining, and gaps show as dashes or are left to the
 * distance formatter. The placeholder reuses the card's styles, so the outline stays the same
 * while records load.
 */
import { View } from 'react-native';
import { getShowableString } from '@/core/format/text';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Plate } from '@/ui/text/Plate';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { STATUS_LOOKS, STATUSES } from '../statuses';
import { AddServiceLog } from './AddServiceLog';

const MISSING = '--';

/**
 * Null and undefined are handed to the formatter as empty text, and a result with nothing in it is
 * replaced by the dashes.
 */
const showable = (text?: string | number | null) => getShowableString(text ?? '') || MISSING;

/**
 * The service number is rounded for display, so 2.6 shows as 3, while 0 or an absent number shows
 * as dashes.
 */
export function ServiceCard({ data }: { data: ServiceReminder }) {
  const { colors } = useAppTheme();
  const { getDistance } = useUnitsWithDecimals();
  const styles = useStyles();
  const { vehicle_info: vehicle, spec_info: spec, task_info: task } = data;

  const status = data.status_info?.status;
  // Membership is checked before the lookup, because reading the color of a status without an
  // entry in STATUS_LOOKS would throw. An absent or unlisted status takes the primary color.
  const color = status && STATUSES.includes(status) ? STATUS_LOOKS[status].color : 'primary';
  // A missing reading becomes NaN, so the difference is NaN too and not a false distance counted
  // from 0. The sign is dropped: due at 12000, a vehicle at 11500 and one at 12500 both give 500.
  const distance = Math.abs((data.due_info?.due_by_odo ?? Number.NaN) - (vehicle?.odo ?? Number.NaN));

  return (
    <View testID="service-card" style={[styles.card, styles.columns]}>
      <View style={styles.left}>
        {vehicle?.plate ? (
          <Plate plate={vehicle.plate} styles={styles.plate} />
        ) : (
          <Typography size={16}>{MISSING}</Typography>
        )}
        <Typography size={14}>{getDistance(vehicle?.odo, true)}</Typography>
        <Typography semiBold size={15} color="primary">
          {`${task?.name || MISSING}(${Math.round(data.service_number ?? 0) || MISSING})`}
        </Typography>
        <Typography size={13} color="muted_text">
          {`${showable(spec?.manufacturer)} ${showable(spec?.model)}`}
        </Typography>
      </View>
      <View style={styles.right}>
        <StatusText text={showable(status?.replace('_', ''))} color={colors[color]} />
        <Typography size={14}>{getDistance(distance, true)}</Typography>
      </View>
      <AddServiceLog data={data} />
    </View>
  );
}

export function ServiceCardPlaceholder() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Placeholder style={[styles.columns, styles.skeleton]}>
        <View style={[styles.left, styles.bars]}>
          <PlaceholderLine width="60%" height={16} />
          <PlaceholderLine width="35%" />
          <PlaceholderLine width="55%" />
          <PlaceholderLine width="75%" />
        </View>
        <View style={styles.right}>
          <PlaceholderLine round width={80} height={22} />
          <PlaceholderLine width={56} />
        </View>
      </Placeholder>
    </View>
  );
}

/**
 * The components above can use this constant because they read it only when they render, after the
 * module has been evaluated.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: 10,
    marginHorizontal: 12,
    padding: 14,
    paddingRight: 6,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  left: { flex: 1, gap: 3 },
  right: { alignItems: 'center', gap: 6 },
  plate: { fontSize: 16 },
  skeleton: { paddingRight: 30 },
  bars: { gap: 11 },
}));
