/*
 * Shows the attach and detach events that `useAttachDetachLogs` delivers, one card for each. The
 * checks run in order: loading hides everything else, a failure comes next, and what remains goes
 * to the list, even when it is empty.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useAttachDetachLogs } from '@/features/monitoring/devices/hooks/useAttachDetachLogs';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { DeviceLogCard } from './DeviceLogCard';

export function AttachDetachLogs() {
  const { colors } = useAppTheme();
  const { logsList, loading, tryAgain } = useAttachDetachLogs();
  if (loading) return <ActivityIndicator size="small" color={colors.link} style={styles.loading} />;
  // `tryAgain` serves twice: its presence marks a failure, and it is the function that the retry
  // calls.
  if (tryAgain) return <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />;
  return (
    <ListWithPlaceholder
      data={logsList}
      // A swap detaches and attaches at one instant.
      keyExtractor={({ timestamp }, index) => `${timestamp}-${index}`}
      renderItem={({ item }) => <DeviceLogCard log={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ loading: { flex: 1 }, list: { gap: 10, padding: 12 } });
