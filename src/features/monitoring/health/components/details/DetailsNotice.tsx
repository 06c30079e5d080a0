import { ActivityIndicator, StyleSheet } from 'react-native';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Stands in for details that are on their way, or that didn't come. */
export function DetailsNotice({ isWaiting }: { isWaiting: boolean }) {
  const { colors } = useAppTheme();
  return isWaiting ? (
    <ActivityIndicator color={colors.primary} style={styles.waiting} />
  ) : (
    <EmptyStateInfographic type="alerts" subtitle=" " />
  );
}

const styles = StyleSheet.create({ waiting: { height: 200 } });
