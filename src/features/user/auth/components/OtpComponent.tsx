/*
 * Shows the code cells, a resend line and, once the code is full length, a verify button. Code
 * text and requests live in the shared login form; this component keeps just the countdown, the
 * waiting flag and the flag for automatic submission. A typed code goes through typeCode into the
 * form and may be submitted at once. Pressing resend restarts the countdown and the wait together,
 * and the overlay leaves when the person chooses to type, the code is complete or the resend limit
 * is reported.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useCountdown } from '@/core/shared/useCountdown';
import { useTranslation } from '@/i18n';
import { ActionButton } from '@/ui/controls/ActionButton';
import { CODE_LENGTH, CodeInput } from '@/ui/controls/CodeInput';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { LoginForm } from '../hooks/useLoginForm';
import { isResendLimit, RESEND_AFTER_SECONDS } from '../otpLimits';
import { ResendCountdown } from './ResendCountdown';

/** Takes the one-time code within the form. It first waits for the text message to fill it in. */
export function OtpComponent({ loginForm }: { loginForm: LoginForm }) {
  const { otpValue, setOtpValue, OtpSubmitHandler, errorText } = loginForm;
  const styles = useStyles();
  const { secondsLeft, start } = useCountdown(RESEND_AFTER_SECONDS);
  // Decides the overlay and the key of the cells. When it flips, the changed key remounts
  // CodeInput, because autoFocus takes effect just on mounting.
  const [isAutoVerifying, setAutoVerifying] = useState(true);
  // The first complete code goes off by itself; a corrected one waits for the button.
  const [submitsOnComplete, setSubmitsOnComplete] = useState(true);
  // Tests length alone, so a full-length wrong code still counts as complete and keeps the verify
  // button available for another try.
  const isComplete = otpValue.length === CODE_LENGTH;

  const enterManually = () => {
    // Both steps are needed: the flag removes the overlay, and ignoreSms tells the form that the
    // message is no longer awaited.
    setAutoVerifying(false);
    loginForm.ignoreSms();
  };
  const typeCode = (code: string) => {
    setOtpValue(code);
    // Drops to false after the first full code. If that one is refused and a digit is corrected,
    // the second full code stops here and waits for the button.
    if (code.length < CODE_LENGTH || !submitsOnComplete) return;
    setSubmitsOnComplete(false);
    // The code is passed as an argument because otpValue in this render still holds the text from
    // before the keystroke.
    OtpSubmitHandler(code);
  };
  const resend = () => {
    // Restarting the countdown first swaps the resend link for the seconds, so the link can't be
    // pressed again until they run out.
    start(RESEND_AFTER_SECONDS);
    // Even if no code was submitted before, one typed after a resend waits for the button.
    setSubmitsOnComplete(false);
    setAutoVerifying(true);
    loginForm.sendOtpHandler();
  };

  return (
    <View style={styles.box}>
      <View style={styles.code}>
        <CodeInput
          // Takes the keyboard once the code is to be typed.
          key={isAutoVerifying ? 'waiting' : 'typing'}
          autoFocus={!isAutoVerifying}
          value={otpValue}
          onChange={typeCode}
        />
        {isAutoVerifying && !isComplete && !isResendLimit(errorText) && (
          <AutoVerifying onEnterManually={enterManually} />
        )}
      </View>
      <ResendLine secondsLeft={secondsLeft} onResend={resend} />
      {isComplete ? (
        <ActionButton
          label="Verify OTP"
          translatable
          capitalize
          loading={loginForm.isLoadingVisible}
          onPress={() => OtpSubmitHandler(otpValue)}
        />
      ) : null}
    </View>
  );
}

/** Lies over the code while a text message is awaited. */
function AutoVerifying({ onEnterManually }: { onEnterManually: () => void }) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <View style={styles.overlay}>
      <View style={styles.notice}>
        <ActivityIndicator size={30} color={colors.link} />
        <View>
          <Typography translate semiBold>
            Auto verifying
          </Typography>
          <Typography
            translate
            accessibilityRole="button"
            color="link"
            onPress={onEnterManually}
            style={styles.link}
          >
            Enter OTP manually
          </Typography>
        </View>
      </View>
    </View>
  );
}

function ResendLine({ secondsLeft, onResend }: { secondsLeft: number; onResend: () => void }) {
  const { language } = useTranslation();
  const styles = useStyles();
  // The link needs exactly zero; any other number is shown as a countdown.
  if (secondsLeft === 0) {
    return (
      <Typography
        translate
        accessibilityRole="button"
        size={15}
        color="link"
        onPress={onResend}
        style={styles.resend}
      >
        Resend OTP
      </Typography>
    );
  }
  // The Turkish sentence has the number in its middle and is written out here; every other
  // language goes through the translation key in ResendCountdown.
  if (language !== 'tr-TR') return <ResendCountdown secondsLeft={secondsLeft} />;
  return (
    <Typography size={15} color="muted_text" style={styles.countdown}>
      OTP'yi <Typography semiBold>{secondsLeft}</Typography> saniyede yeniden gönder
    </Typography>
  );
}

const useStyles = makeThemedStyles(() => ({
  box: { gap: 12 },
  code: { paddingVertical: 8 },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  /** Covers the cells, or their outer edges would stick out. */
  notice: {
    minWidth: 248,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  link: { paddingVertical: 4 },
  resend: { alignSelf: 'center', paddingVertical: 4 },
  countdown: { textAlign: 'center' },
}));
