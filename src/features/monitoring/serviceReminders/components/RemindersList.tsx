/*
 * Shows the service reminders that match the chosen statuses and filters as a scrolling list of
 * cards. One hook fetches the records and reports loading and failure; the filter hook is read
 * here just to build the list's key. The output is either the empty state or the list, which shows
 * placeholders of the same card shape.
 */
import { StyleSheet } from 'react-native';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { useReminderFilters } from '../hooks/useReminderFilters';
import { useServiceReminders } from '../hooks/useServiceReminders';
import type { StatusSelection } from '../statuses';
import { ServiceCard, ServiceCardPlaceholder } from './ServiceCard';

const keyOf = ({ id }: ServiceReminder) => String(id);
const renderCard = ({ item }: { item: ServiceReminder }) => <ServiceCard data={item} />;

export function RemindersList(selection: StatusSelection) {
  const { serviceRemindersList, onEndReached, reloadListHandler, tryAgain, loading, hasFailed } =
    useServiceReminders(selection);
  const { vehicleIds, groupIds } = useReminderFilters();
  // An unset or empty list counts as empty only once loading has ended. After a failure the button
  // calls tryAgain; otherwise it calls reloadListHandler, which also clears a status selection.
  if (!loading && !serviceRemindersList?.length)
    return (
      <EmptyStateInfographic hasFailed={hasFailed} onTryAgain={hasFailed ? tryAgain : reloadListHandler} />
    );
  return (
    <ListWithPlaceholder
      // Another selection is read from its top.
      key={[selection.filters, vehicleIds, groupIds].join('|')}
      testID="reminders-list"
      data={serviceRemindersList}
      keyExtractor={keyOf}
      renderItem={renderCard}
      loading={loading}
      placeholder={<ServiceCardPlaceholder />}
      onEndReached={onEndReached}
      onRefresh={reloadListHandler}
      onTryAgain={hasFailed ? tryAgain : undefined}
      contentContainerStyle={styles.content}
    />
  );
}

/** The last card scrolls clear of the filter button. */
const styles = StyleSheet.create({ content: { paddingBottom: 84 } });
