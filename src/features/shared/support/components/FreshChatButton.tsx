/*
 * Draws a chat button with an unread badge, or nothing for a person who may not chat. The user
 * type, account level and API region go into one access check, and its answer is handed to
 * `useChatIdentity`, which returns the count for the badge. `useRestoreId` runs beside it and
 * gives nothing back to the button.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Badge } from 'react-native-paper';
import { canUseSupportChat } from '@/core/access/supportChat';
import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { showConversations } from '@/platform/supportChat';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useChatIdentity } from '../hooks/useChatIdentity';
import { useRestoreId } from '../hooks/useRestoreId';

/** Opens the conversations with the support team, for those who may chat. */
export function FreshChatButton() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const isAllowed = canUseSupportChat({
    userType: useUserInConfig()?.type,
    accountLevel: useAccountInConfig()?.marsolv_level,
    allowedLevels: ['key_account', 'retail_potential'],
    isAmerican: useIsAmericanApi(),
  });
  // Both hooks stand above the early return because React needs the same hooks in the same order
  // on each render. With `isAllowed` false, the identity effect stops at its first line and the
  // count keeps its value, 0 at the start.
  const unread = useChatIdentity(isAllowed);
  useRestoreId();

  if (!isAllowed) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Support chat')}
      style={styles.button}
      onPress={() => showConversations(['default'])}
    >
      <AppIcon name="chat-outline" size={25} color={colors.text} />
      {unread > 0 ? (
        <Badge size={16} style={styles.badge}>
          {unread}
        </Badge>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 4, right: 4 },
});
