import { ActivityIndicator } from 'react-native';
import { useLogs } from '@/features/monitoring/devices/hooks/useLogs';
import { CustomModal } from '@/ui/controls/CustomModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LogsList } from './LogsList';

export function Logs() {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { logsList, fetching, refreshing, tryAgain, fullScreenVisible, setFullScreenVisible } = useLogs();

  if (fetching || refreshing)
    return <ActivityIndicator size="small" color={colors.primary} style={styles.loading} />;
  if (logsList?.length === 0)
    return (
      <EmptyStateInfographic
        hasFailed={Boolean(tryAgain)}
        title="no logs found"
        subtitle=" "
        titleProps={{ style: styles.emptyTitle }}
        onTryAgain={tryAgain}
      />
    );
  return (
    <>
      <LogsList logsList={logsList} fullScreenVisible={false} setFullScreenVisible={setFullScreenVisible} />
      <CustomModal
        isVisible={fullScreenVisible}
        animation="zoom"
        onBackButtonPress={() => setFullScreenVisible(false)}
        style={styles.fullScreen}
      >
        <LogsList logsList={logsList} fullScreenVisible setFullScreenVisible={setFullScreenVisible} />
      </CustomModal>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  loading: { flex: 1 },
  // The filters leave so little room that a title in its usual, raised place would cover the picture.
  emptyTitle: { textAlign: 'center' },
  fullScreen: { margin: 0, paddingTop: 60, paddingBottom: 50, backgroundColor: colors.background },
}));
