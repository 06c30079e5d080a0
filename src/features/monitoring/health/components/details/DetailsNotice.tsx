import { ActivityIndicator, StyleSheet } from 'react-native';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Stands in for details that are on their way, or that didn't come. */
export function DetailsNotice({ isWaiting, tryAgain }: { isWaiting: boolean; tryAgain?: () => void }) {
  const { colors } = useAppTheme();
  if (isWaiting) return <ActivityIndicator color={colors.primary} style={styles.waiting} />;
  return (
    <EmptyStateInfographic type="alerts" subtitle=" " hasFailed={Boolean(tryAgain)} onTryAgain={tryAgain} />
  );
}

const styles = StyleSheet.create({ waiting: { height: 200 } });
