/*
 * Shows one row of the alert log as a card that opens the alert's details when pressed. The row is
 * adjusted first, and the icon, the description, the tags and the press handler all work from that
 * adjusted row. Some alert types add a line: stoppages their address, camera alerts their tags.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { useAlertCard } from '@/features/monitoring/alerts/hooks/useAlertCard';
import type { AlertLogRow } from '@/features/monitoring/alerts/list/rowTexts';
import { getAlertType } from '@/features/monitoring/alerts/list/rowWords';
import { returnIsVTAlert } from '@/features/monitoring/alerts/returnIsVTAlert';
import type { RowProps } from '@/features/shared/widgets/types';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AlertTags } from '../AlertTags';
import { Description } from './Description';

/** Compared by content: each reading of the log makes its rows anew. */
export const AlertCard = memo(function AlertCard({ data, position }: RowProps<AlertLogRow>) {
  // Hooks used here still cause a render when their own values change; memo holds back only those
  // that come from the parent with equal props.
  const styles = useStyles();
  const account = useAccountInConfig();
  // For a geofence alert the motion replaces the action: a row with action "a" and motion "b" goes
  // on with action "b". It is a copy, since the data belongs to the list. Without a motion, or for
  // another type, the row itself is used. Pass row rather than data to new parts of the card, or
  // they may disagree with the rest.
  const row = data.alert_type === 'geofence' && data.motion ? { ...data, action: data.motion } : data;
  const { seeAlertDetails } = useAlertCard(row);

  // The account's name falls back to the configured account, in either spelling of the field, when
  // the row has none or an empty one. Cards have a margin above, so the one at position "end" adds
  // its own below.
  return (
    <TouchableRipple
      borderless
      role="button"
      testID="alert-card"
      onPress={seeAlertDetails}
      style={[styles.card, position === 'end' && styles.last]}
    >
      <View style={styles.columns}>
        <AlertIcon data={row} size="small" />
        <View style={styles.content}>
          <View style={styles.firstLine}>
            <Typography size={12} numberOfLines={1} style={[styles.aside, styles.account]}>
              {row.account_name || account?.displayName || account?.display_name}
            </Typography>
            <Typography size={12} style={styles.aside}>
              {row.timestamp}
            </Typography>
          </View>
          <Plate plate={row.plate} styles={styles.plate} />
          <Description data={row} />
          {getAlertType(row.alert_type) === 'stoppage' && row.address ? (
            <Typography size={13} numberOfLines={2} style={styles.aside}>
              {row.address}
            </Typography>
          ) : null}
          {returnIsVTAlert(row.alert_type) && (
            <View style={styles.tags}>
              <AlertTags data={row} />
            </View>
          )}
        </View>
      </View>
    </TouchableRipple>
  );
}, hasSameContent);

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { marginTop: 10, marginHorizontal: 15, borderRadius: 10, backgroundColor: colors.white },
  last: { marginBottom: 10 },
  columns: { flexDirection: 'row', gap: 12, padding: 12 },
  content: { flex: 1, gap: 3 },
  firstLine: { flexDirection: 'row', gap: 8 },
  aside: { color: colors.backdrop },
  account: { flex: 1 },
  plate: { fontSize: 15 },
  // The card's own padding is the gap below the tags.
  tags: { marginBottom: -10 },
}));
