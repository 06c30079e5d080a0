import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isZeltBuild } from '@/core/env/variants';
import { useCountdown } from '@/core/shared/useCountdown';
import { useTranslation } from '@/i18n';
import { Modal } from '@/platform/modal';
import { ActionButton } from '@/ui/controls/ActionButton';
import { BarButton } from '@/ui/controls/BarButton';
import { CODE_LENGTH, CodeInput } from '@/ui/controls/CodeInput';
import { getLogos } from '@/ui/media/logos';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { LoginForm } from '../hooks/useLoginForm';
import { isUserUnknown } from '../loginFormState';
import { isOtpLimit, RESEND_AFTER_SECONDS } from '../otpLimits';
import { CreditsText } from './CreditsText';
import { ResendCountdown } from './ResendCountdown';

interface Props {
  loginForm: LoginForm;
  /** What may open above this dialog: a phone shows a second modal only inside the first. */
  children?: ReactNode;
}

/** Takes the one-time code over the whole screen, as the partners' builds do. */
export function LoginOTPModal({ loginForm, children }: Props) {
  const { otpValue, codePhone, errorText, hideModel, OtpSubmitHandler } = loginForm;
  const styles = useStyles();
  const { secondsLeft, start } = useCountdown(RESEND_AFTER_SECONDS);
  // A limit holds until the dialog is opened anew, whatever else is reported meanwhile.
  const [isDisabled, setDisabled] = useState(false);
  const isLimit = isOtpLimit(errorText);
  if (isLimit && !isDisabled) setDisabled(true);

  const typeCode = (code: string) => {
    loginForm.setOtpValue(code);
    if (code.length === CODE_LENGTH) OtpSubmitHandler(code);
  };
  const resend = () => {
    start(RESEND_AFTER_SECONDS, RESEND_AFTER_SECONDS - 1);
    loginForm.sendOtpHandler();
  };

  return (
    <Modal
      // A link that is opened meanwhile opens below a modal.
      visible={useIsFocused()}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={hideModel}
    >
      <SafeAreaView style={styles.screen}>
        <LogoWithBackButton onBack={hideModel} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Typography size={16} style={styles.centred}>
            {`Verification code is sent to ${codePhone.callingCode} ${codePhone.number}`}
          </Typography>
          <CodeInput value={otpValue} onChange={typeCode} autoFocus />
          {secondsLeft > 0 ? <ResendCountdown secondsLeft={secondsLeft} /> : null}
          {errorText ? (
            <Typography accessibilityRole="alert" color="danger" style={styles.centred}>
              {isUserUnknown(loginForm) ? 'User does not exist.' : errorText}
            </Typography>
          ) : null}
          {secondsLeft === 0 && !isDisabled ? (
            <Typography
              accessibilityRole="button"
              size={15}
              color="primary"
              onPress={resend}
              style={styles.link}
            >
              Resend OTP
            </Typography>
          ) : null}
          {otpValue.length === CODE_LENGTH && !isDisabled ? (
            <View style={styles.action}>
              <ActionButton
                label="Verify OTP"
                loading={loginForm.isLoadingVisible}
                onPress={() => OtpSubmitHandler(otpValue)}
              />
            </View>
          ) : null}
        </ScrollView>
        <BottomGoBackView onBack={hideModel} />
      </SafeAreaView>
      {children}
    </Modal>
  );
}

function LogoWithBackButton({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <View style={styles.back}>
        <BarButton icon="arrow-left" label={t('back')} onPress={onBack} />
      </View>
      <Image source={getLogos().bigRequired} contentFit="contain" style={styles.logo} />
    </View>
  );
}

function BottomGoBackView({ onBack }: { onBack: () => void }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Typography accessibilityRole="button" size={15} color="primary" onPress={onBack} style={styles.link}>
        Go Back to Login Screen
      </Typography>
      <CreditsText style={{ color: colors.colorBlack }} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  header: { height: isZeltBuild ? 106 : 72, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 8 },
  logo: { width: 140, height: isZeltBuild ? 90 : 40 },
  content: { gap: 20, alignItems: 'center', padding: 24, paddingTop: 40 },
  centred: { textAlign: 'center' },
  link: { padding: 6 },
  action: { alignSelf: 'stretch' },
  footer: { alignItems: 'center', gap: 8, paddingBottom: 20 },
}));
