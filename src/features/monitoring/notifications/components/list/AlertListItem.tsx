/*
 * Draws one notification of the list as a pressable card. The parent hands over only an id; the
 * card reads the record from the store itself, and memo keeps a re-render of the list from
 * redrawing it while that id stays the same. The details taken from the record feed the icon, the
 * plate, the description and the vehicle line, while the tags row gets the whole record. A press
 * turns the record into a destination and opens it.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCanAccessPage } from '@/core/access/pages';
import { VideoTelematicsAlerts } from '@/core/constants/alerts';
import { getShowableString } from '@/core/format/text';
import type { AppState } from '@/core/store/appState';
import { AlertTags } from '@/features/monitoring/alerts/components/AlertTags';
import { Description } from '@/features/monitoring/alerts/components/Description';
import { selectNotificationById } from '@/features/monitoring/alerts/state/notifications';
import { openDestination } from '@/features/monitoring/notifications/destination';
import { getDetails, routeOfCard } from '@/features/monitoring/notifications/routeOfCard';
import { useTranslation } from '@/i18n';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { getIconName } from '@/ui/icons/alertIconRules';
import { ConfigText } from '@/ui/text/ConfigText';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The alerts that get reviewed. */
const TAGGED_TYPES = ['fuel_bhara', 'fuel_chori', ...VideoTelematicsAlerts];

/** The card of one notification. */
export const AlertListItem = memo(function AlertListItem({ id }: { id: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { canAccessPage } = useCanAccessPage();
  // An id that the store doesn't hold gives an empty record, so the code below can read fields
  // without checking for the record itself.
  const record = useSelector((state: AppState) => selectNotificationById(state, id)) ?? {};
  const details = getDetails(record);
  // The plate shows the first of vehicle, vehicle_plate and vehicle_tag that isn't empty. The
  // choice is made with ||, so an empty string is passed over just like a missing field.
  const { vehicle, vehicle_plate, vehicle_tag, vehicle_manufacturer, vehicle_model, alert_type } = details;

  const open = () => {
    // The right to the daily report is asked for at the press, and routeOfCard gets the answer as
    // a plain boolean, so it needs no hook of its own.
    const destination = routeOfCard(record, { t, mayOpenDailyReport: canAccessPage('daily_report') });
    // A card may lead nowhere; then the press does nothing.
    if (destination) openDestination(destination);
  };

  return (
    <Pressable role="button" testID="notification-card" onPress={open} style={styles.card}>
      <View style={styles.columns}>
        <View style={styles.icon}>
          <AlertIcon data={details} size="small" />
          {/* What is no alert, such as the daily report, has no glyph for its circle. */}
          {!getIconName(details) && (
            <MaterialCommunityIcons name="bell-outline" size={22} style={styles.bell} />
          )}
        </View>
        <View style={styles.content}>
          <View style={styles.firstLine}>
            <Typography size={12} numberOfLines={1} style={styles.account}>
              {details.account_name}
            </Typography>
            {record.notificationSentAt ? (
              <ConfigText.Date size={12} color="muted_text">
                {record.notificationSentAt}
              </ConfigText.Date>
            ) : null}
          </View>
          <Plate plate={vehicle || vehicle_plate || vehicle_tag} styles={styles.plate} />
          <Description data={details} />
          {vehicle_manufacturer ? (
            <Typography size={11} color="muted_text">
              {`${getShowableString(vehicle_manufacturer)} ${vehicle_model ?? ''} `}
            </Typography>
          ) : null}
        </View>
      </View>
      {TAGGED_TYPES.includes(alert_type ?? '') ? <AlertTags data={record} /> : <View style={styles.noTags} />}
    </Pressable>
  );
});

/**
 * The two columns share the full width, 16% and 84%, so a change to one needs the opposite change
 * to the other. The bell is placed absolutely so that it lies over the icon's circle rather than
 * below it. The card has no bottom padding: noTags supplies the space at the bottom when there is
 * no tags row.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: 10,
    marginHorizontal: 15,
    paddingTop: 12,
    paddingRight: 12,
    paddingLeft: 4,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  columns: { flexDirection: 'row' },
  icon: { width: '16%', alignItems: 'center' },
  bell: { position: 'absolute', top: 9, color: colors.primary },
  content: { width: '84%', gap: 2, paddingLeft: 4 },
  firstLine: { flexDirection: 'row', gap: 8 },
  account: { flex: 1, color: '#333' },
  plate: { fontSize: 15 },
  noTags: { marginBottom: 10 },
}));
