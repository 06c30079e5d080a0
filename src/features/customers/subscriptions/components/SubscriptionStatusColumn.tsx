/*
 * Shows a coloured status label and, below it, how long the subscription has been in that state.
 * Either part may be missing without affecting the other.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { getDaysOrTimeSince } from '@/ui/dates/standardDates';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { getStatusColor, getStatusLabel } from '../statuses';
import { getSinceDate } from '../subscriptionItem';
import type { SubscriptionItem } from '../types';

/** A subscription's status and since when it has had it, at the right of its card. */
export function SubscriptionStatusColumn({ item }: { item: SubscriptionItem }) {
  const { t, dateWords } = useTranslation();
  const { colors } = useAppTheme();
  const since = getSinceDate(item);
  // An empty status becomes null here; with `&&` the empty string itself would be left as a child
  // of the `View`, outside any text component.
  return (
    <View style={styles.column}>
      {item.status ? (
        <StatusText text={getStatusLabel(item.status)} color={colors[getStatusColor(item.status)]} />
      ) : null}
      {since && (
        <Typography size={12} color="muted_text" style={styles.since}>
          {`${t('since')} ${getDaysOrTimeSince(since, dateWords)}`}
        </Typography>
      )}
    </View>
  );
}

/**
 * The bounds keep the columns of neighbouring cards alike: a short label still takes 84, and a
 * long translation wraps at 124.
 */
const styles = StyleSheet.create({
  column: { minWidth: 84, maxWidth: 124, alignItems: 'center', justifyContent: 'center', gap: 4 },
  since: { textAlign: 'center' },
});
