import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Covers the app, and can't be dismissed. */
export function OverlayModal({ isVisible, label = '' }: { isVisible: boolean; label?: string }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  if (!isVisible) return null;
  return (
    <CustomModal isVisible style={styles.area}>
      <View style={styles.overlay}>
        <ActivityIndicator size="large" color={colors.primary} />
        <Typography size={18}>{label}</Typography>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  area: { margin: 0 },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: colors.background,
  },
}));
