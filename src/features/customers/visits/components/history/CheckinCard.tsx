/*
 * Draws one visit as a card that opens the map screen when pressed. The row's two timestamps
 * become dates first, and a missing one drops the lines that depend on it. The helpers of
 * visitFacts supply the duration, the visitor's name and the parameters for the map screen. The
 * current time from useNow sets both the age text and whether it stands out. CheckinPlaceholder
 * imitates the card with plain lines.
 */
import { differenceInDays } from 'date-fns';
import { memo } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { navigate } from '@/core/navigation/navigation';
import type { VisitRow } from '@/features/customers/visits/types';
import { getCheckinDetails, getVisitDuration, getVisitorName } from '@/features/customers/visits/visitFacts';
import { useTranslation } from '@/i18n';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import { formatTimeAgo } from '@/ui/dates/timeAgo';
import { useNow } from '@/ui/dates/useNow';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** A visit that ended more days ago than these stands out: the next one is due. */
const DAYS_BETWEEN_VISITS = 31;

/**
 * Holds roles and not colours, so the card looks up the actual colour in the current theme. A
 * status that isn't listed gets no colour of its own.
 */
const STATUS_COLORS = new Map<string, ColorRole>([
  ['ongoing', 'major'],
  ['completed', 'good'],
]);

export const CheckinCard = memo(function CheckinCard({ data: visit }: { data: VisitRow }) {
  const { t, dateWords } = useTranslation();
  const styles = useStyles();
  const { colors } = useAppTheme();
  const now = useNow();
  // Without a start the card leaves out the whole block of times, even if there is an end.
  const [start, end] = [toDate(visit.checkinTimestamp), toDate(visit.checkoutTimestamp)];
  // A visit without an end isn't marked. differenceInDays counts full days and the comparison is
  // strict: 31 days and 20 hours count as 31 and stay plain, while 32 full days stand out. The
  // mark colours the age text, which itself counts from the start of the visit.
  const isLongAgo = end && differenceInDays(now, end) > DAYS_BETWEEN_VISITS;
  // A missing or empty status takes the colour of 'completed'. Only the colour has this default:
  // the text below gets the status as it came.
  const statusColor = STATUS_COLORS.get(visit.status || 'completed');

  // TouchableRipple takes a single child, hence the fragment around the facts and the visitor's
  // name.
  return (
    <TouchableRipple
      borderless
      testID="visit-card"
      role="button"
      style={styles.card}
      onPress={() => navigate('MapInfoScreen', getCheckinDetails(visit, dateWords))}
    >
      <>
        <View style={styles.row}>
          <View style={styles.facts}>
            <Typography semiBold size={16}>
              {visit.accountName || '--'}
            </Typography>
            {start && (
              <>
                <Typography semiBold size={13} color={isLongAgo ? 'critical' : 'text'}>
                  {formatTimeAgo(start.getTime(), now)}
                </Typography>
                <TimeLine label={t('Start time')} text={getStandardDateString(start)} />
                {end && <TimeLine label={t('End time')} text={getStandardDateString(end)} />}
                {end && <TimeLine label={t('Duration')} text={getVisitDuration(visit, dateWords)} />}
              </>
            )}
          </View>
          <View style={styles.status}>
            <StatusText text={visit.status ?? undefined} color={statusColor && colors[statusColor]} />
          </View>
        </View>
        <AccountManagerName fullName={getVisitorName(visit)} />
      </>
    </TouchableRipple>
  );
}, hasSameContent);

/** In two columns: tabs in a text are as wide as each platform likes. */
function TimeLine({ label, text }: { label: string; text: string | undefined }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography size={13} color="muted_text" style={styles.timeLabel}>
        {label}
      </Typography>
      <Typography size={13} color="muted_text" style={styles.time}>
        {text}
      </Typography>
    </View>
  );
}

function AccountManagerName({ fullName }: { fullName: string }) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  return (
    <View style={styles.visitor}>
      <Icon source="account-outline" size={18} color={colors.muted_text} />
      <Typography color="muted_text">{fullName}</Typography>
    </View>
  );
}

/**
 * Shares the card's own style, so margins, padding and background match those of the real rows.
 */
export function CheckinPlaceholder() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Placeholder style={styles.lines}>
        <PlaceholderLine width="40%" height={25} />
        <PlaceholderLine width="35%" />
        <PlaceholderLine width="30%" />
        <PlaceholderLine width="60%" />
        <PlaceholderLine round width="28%" height={28} style={styles.chip} />
      </Placeholder>
    </View>
  );
}

/**
 * The fixed width of timeLabel puts the times exactly below one another, whatever the length of
 * their labels, and a long time wraps within its own column. The chip sits at half the height of
 * its container and is pulled up by 14, half its own height of 28, so it is centred like the
 * status it stands for.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginHorizontal: 12,
    marginTop: 10,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.background,
  },
  row: { flexDirection: 'row' },
  facts: { flex: 2, gap: 2 },
  status: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  timeLabel: { width: 66 },
  time: { flex: 1 },
  visitor: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 3 },
  lines: { gap: 10 },
  chip: { position: 'absolute', top: '50%', right: 0, marginTop: -14 },
}));
