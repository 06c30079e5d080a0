/*
 * Shows a spinner with a label in a modal, and below them a progress bar if the caller asks for
 * one. It holds no state, so visibility and progress are entirely the caller's.
 */
import { ActivityIndicator, View } from 'react-native';
import { CustomModal } from '@/ui/controls/CustomModal';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  label: string;
  isVisible: boolean;
  /** From 0 to 1. */
  progress?: number;
  /**
   * Not enough by itself: without a progress value the bar stays away.
   */
  showProgress?: boolean;
}

/**
 * Progress is compared with undefined rather than tested for truth, so a task that stands at 0
 * already shows its empty bar.
 */
export function LoadingModal({ label, isVisible, progress, showProgress = false }: Props) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <CustomModal isVisible={isVisible} animation="quickFade">
      <View style={styles.box}>
        <ActivityIndicator size="large" color={colors.primary} />
        <Typography size={18} style={styles.label}>
          {label}
        </Typography>
        {showProgress && progress !== undefined && (
          <ProgressBar progress={progress} color={colors.good} style={styles.progress} />
        )}
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  box: {
    alignSelf: 'center',
    width: 240,
    gap: 14,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  label: { textAlign: 'center' },
  progress: { width: '100%', height: 8, borderRadius: 4 },
}));
