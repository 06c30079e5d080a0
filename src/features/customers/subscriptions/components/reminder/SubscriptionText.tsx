/*
 * Draws a reminder's wording as centred text. `getReminderText` splits the record into four parts,
 * and each is drawn only if there is something in it, so a missing part leaves no gap. The title
 * alone takes the severity's colour, and the note alone flashes.
 */
import { StyleSheet, View } from 'react-native';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { getReminderText } from '@/features/customers/subscriptions/reminderText';
import { getSeverityColor } from '@/features/customers/subscriptions/severity';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FlashingNote } from './FlashingNote';

export function SubscriptionText({ record }: { record: BadgeInfoRecord }) {
  const { colors } = useAppTheme();
  const { title, headline, lines, note } = getReminderText(record);
  // `lines` is compared with 0 because a bare 0 would be rendered as text outside a Text, which
  // React Native rejects. The lines are joined into one text, so the line height of 20 spaces them
  // and not the block's gap of 6.
  return (
    <View style={styles.block}>
      {title ? (
        <Typography
          semiBold
          size={19}
          style={[styles.text, { color: getSeverityColor(record.severity, colors) }]}
        >
          {title}
        </Typography>
      ) : null}
      {headline ? (
        <Typography size={16} color="backdrop" style={styles.text}>
          {headline}
        </Typography>
      ) : null}
      {lines.length > 0 && (
        <Typography size={14} style={[styles.text, styles.lines]}>
          {lines.join('\n')}
        </Typography>
      )}
      {note ? <FlashingNote size={14}>{note}</FlashingNote> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6 },
  text: { textAlign: 'center' },
  lines: { lineHeight: 20 },
});
