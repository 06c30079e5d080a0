/*
 * Builds the body of an alert from whatever its opener has loaded so far. The timestamp tells
 * whether there is a record: without one the screen shows a spinner or an empty state, with one it
 * shows the vehicle, facts, address and tags. Camera alerts get their driver and figures above the
 * facts. The address may still be loading while the rest is already on screen.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AlertInfo } from '@/core/constants/alerts';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { typeOf } from '@/features/monitoring/alerts/details/alertRecord';
import { listFacts } from '@/features/monitoring/alerts/details/listFacts';
import { useFactSetting } from '@/features/monitoring/alerts/hooks/useFactSetting';
import { useMakeAndModel } from '@/features/monitoring/alerts/hooks/useMakeAndModel';
import type { OpenedAlert } from '@/features/monitoring/alerts/hooks/useOpenedAlert';
import { returnIsVTAlert } from '@/features/monitoring/alerts/returnIsVTAlert';
import { ActualFilling } from '@/features/monitoring/fuel/components/ActualFilling';
import { RefillText } from '@/features/monitoring/fuel/components/RefillText';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AlertTags } from '../AlertTags';
import { AlertBody } from './AlertBody';
import { AlertIcon } from './AlertIcon';
import { CameraFacts } from './CameraFacts';
import { FactGrid } from './FactGrid';

/**
 * Has three outcomes: a known address is shown even while loading goes on, a missing one shows the
 * spinner, and once loading has ended without a result the row disappears.
 */
function Address({ address, isLoading }: { address?: string | null; isLoading: boolean }) {
  const { colors } = useAppTheme();
  if (address) return <LabeledInfo label="Address" value={address} />;
  if (!isLoading) return null;
  return (
    <View style={styles.fetching}>
      <ActivityIndicator color={colors.primary} />
      <Typography color="muted_text">Fetching Address...</Typography>
    </View>
  );
}

/** The body of an alert that comes as a whole record: through a link, a notification or a vehicle's tab. */
export function ContextualInfo({ alert }: { alert: OpenedAlert }) {
  const { data, notification, isNotificationFetching, retryNotification, endLocAddress, locationLoading } =
    alert;
  const { colors } = useAppTheme();
  const isFetchingDetails = useStateAtPath('entity.gettingDetails');
  const setting = useFactSetting(data);
  const { id, alert_type, vehicle_id, vehicle_manufacturer, vehicle_model, notificationSentAt, timestamp } =
    data;
  // Called before the early returns below, because hooks must run in the same order on each
  // render, also while the record's fields are still undefined.
  const makeAndModel = useMakeAndModel(
    { vehicleId: vehicle_id, manufacturer: vehicle_manufacturer, model: vehicle_model },
    false,
  );

  // Fetching details blocks the body only while the timestamp is missing, so loading further
  // details doesn't hide a record that is already readable. Fetching the notification blocks it in
  // any case.
  if (isNotificationFetching || (!timestamp && isFetchingDetails)) {
    return <ActivityIndicator size="large" color={colors.primary} style={styles.waiting} />;
  }
  // Loading is over and there is still no record. A retry function marks this as a failure and is
  // offered to the user; without one the state is plainly empty.
  if (!timestamp) {
    const hasFailed = Boolean(retryNotification);
    return (
      <EmptyStateInfographic
        type="alerts"
        subtitle=" "
        hasFailed={hasFailed}
        onTryAgain={retryNotification}
      />
    );
  }

  // An empty plate falls through to the tag, as || skips empty strings. With neither of them,
  // AlertBody gets no vehicle at all, and the icon goes with it.
  const plate = data.vehicle || data.vehicle_tag;
  const accountName = data.account_name || data.account_display_name;
  const isFuelMoved = alert_type === 'fuel_bhara' || alert_type === 'fuel_chori';
  // The event time may be a numeric string or a date string: "1700000000000" becomes a number,
  // while "2024-01-05T10:00:00Z" gives NaN and is passed on unchanged. The address falls back from
  // the record's own to endLocAddress, then to the fence's name.
  return (
    <AlertBody
      title={AlertInfo[typeOf(data)]?.label ?? ''}
      time={notificationSentAt ? getStandardDateString(notificationSentAt) : undefined}
      vehicle={plate ? { accountName, plate, makeAndModel, icon: <AlertIcon data={data} /> } : undefined}
    >
      {returnIsVTAlert(alert_type) && <CameraFacts data={data} />}
      <FactGrid facts={listFacts(data, setting)}>
        <ActualFilling
          currentEntityId={id}
          fuel={setting.fuel}
          comingFrom={alert_type === 'fuel_bhara' ? 'notification' : 'route'}
        />
        <LabeledInfo label="event time" value={getStandardDateString(Number(timestamp) || timestamp)} />
      </FactGrid>
      <Address address={data.address || endLocAddress || data.fence_name} isLoading={locationLoading} />
      <View>
        {notification && isFuelMoved && <AlertTags data={notification} />}
        <RefillText data={data} />
      </View>
    </AlertBody>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 200 },
  fetching: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
