/*
 * A logout button with a word and an icon, which shows a spinner in place of the icon and takes no
 * presses while its owner reports a running logout.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /** The logout is under way. */
  isBusy: boolean;
  /**
   * Not called while isBusy is true, so a second tap can't start another logout once the owner has
   * set the flag.
   */
  onPress: () => void;
}

export function LogoutButton({ isBusy, onPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // Spinner and icon have the same size, so swapping them doesn't shift the word beside them.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('logout')}
      disabled={isBusy}
      style={styles.button}
      onPress={onPress}
    >
      <Typography translatable capitalize semiBold size={16} color="primary">
        logout
      </Typography>
      {isBusy ? (
        <ActivityIndicator size={20} color={colors.primary} />
      ) : (
        <MaterialCommunityIcons name="logout" size={20} color={colors.primary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48, paddingHorizontal: 12 },
});
