import type { ReactElement } from 'react';
import { ActivityIndicator } from 'react-native';
import { useLogs } from '@/features/monitoring/devices/hooks/useLogs';
import { CustomModal } from '@/ui/controls/CustomModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LogsList } from './LogsList';

/** What is given as `scrollingHeader` stands above the messages, or what is there in their place, and scrolls away. */
export function Logs({ scrollingHeader }: { scrollingHeader?: ReactElement }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { logsList, fetching, refreshing, tryAgain, fullScreenVisible, setFullScreenVisible } = useLogs();

  let standIn: ReactElement | undefined;
  if (fetching || refreshing)
    standIn = <ActivityIndicator size="small" color={colors.primary} style={styles.loading} />;
  else if (logsList?.length === 0)
    standIn = (
      <EmptyStateInfographic
        hasFailed={Boolean(tryAgain)}
        disableFullscreen={Boolean(scrollingHeader)}
        title="no logs found"
        subtitle=" "
        titleProps={{ style: styles.emptyTitle }}
        onTryAgain={tryAgain}
      />
    );
  if (standIn && !scrollingHeader) return standIn;
  return (
    <>
      <LogsList
        logsList={logsList}
        standIn={standIn}
        scrollingHeader={scrollingHeader}
        fullScreenVisible={false}
        setFullScreenVisible={setFullScreenVisible}
      />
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
  loading: { flex: 1, minHeight: 60 },
  // The filters leave so little room that a title in its usual, raised place would cover the picture.
  emptyTitle: { textAlign: 'center' },
  fullScreen: { margin: 0, paddingTop: 60, paddingBottom: 50, backgroundColor: colors.background },
}));
