import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { canUseSupportChat } from '@/core/access/supportChat';
import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { useIsAmericanApi } from '@/core/store/selectors';
import { callCommandCenterPhone } from '@/features/shared/support/callCommandCenterPhone';
import { AboutModal } from '@/features/user/auth/components/AboutModal';
import { LanguageSelector } from '@/features/user/language/LanguageSelector';
import { useTranslation } from '@/i18n';
import { showConversations } from '@/platform/supportChat';
import { CustomModal } from '@/ui/controls/CustomModal';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Language, support and "about", at the foot of the drawer's panel. */
export function DrawerFooter() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const [isAboutOpen, setAboutOpen] = useState(false);
  const closeAbout = () => setAboutOpen(false);
  const hasChat = canUseSupportChat({
    userType: useUserInConfig()?.type,
    accountLevel: useAccountInConfig()?.marsolv_level,
    allowedLevels: ['key_account'],
    isAmerican: useIsAmericanApi(),
  });

  return (
    <View style={styles.footer}>
      <LanguageSelector enableWithoutUser style={styles.language} />
      <FooterButton label={t('call support')} onPress={callCommandCenterPhone}>
        <MaterialCommunityIcons name="phone-outline" size={25} color={colors.text} />
      </FooterButton>
      {hasChat ? (
        <FooterButton label={t('Support chat')} onPress={() => showConversations([])}>
          <AppIcon name="chat-outline" size={24} color={colors.text} />
        </FooterButton>
      ) : null}
      <FooterButton label="About" onPress={() => setAboutOpen(true)}>
        <MaterialCommunityIcons name="information-outline" size={25} color={colors.text} />
      </FooterButton>
      <CustomModal
        isVisible={isAboutOpen}
        animation="slide"
        backdropOpacity={0.01}
        style={styles.about}
        onBackdropPress={closeAbout}
        onBackButtonPress={closeAbout}
      >
        <AboutModal />
      </CustomModal>
    </View>
  );
}

interface ButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

function FooterButton({ label, onPress, children }: ButtonProps) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', paddingTop: 8 },
  button: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  language: { flex: 1, height: 50 },
  about: { margin: 20 },
});
