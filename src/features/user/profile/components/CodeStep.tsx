/*
 * Draws the code step of a phone change: the number with a pencil to edit it, the code field, and
 * a line to ask for another code. It keeps no state of its own: code, error and seconds come in as
 * props, and typing and taps go back out through callbacks. There is no submit button, so the
 * owner has to send the code when onChangeCode brings a whole one.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { CodeInput } from '@/ui/controls/CodeInput';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /** With its calling code. */
  phone: string;
  code: string;
  onChangeCode: (code: string) => void;
  /**
   * An empty string draws no alert.
   */
  error: string;
  /**
   * Disables the code field alone. The pencil stays usable, and the resend link depends on
   * secondsLeft.
   */
  loading: boolean;
  /** Until another code may be asked for. */
  secondsLeft: number;
  onResend: () => void;
  onEditNumber: () => void;
}

/** Takes the code that was sent to a phone; it goes off by itself once it is whole. */
export function CodeStep({
  phone,
  code,
  onChangeCode,
  error,
  loading,
  secondsLeft,
  onResend,
  onEditNumber,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // With 12 seconds left the link is muted, disabled and ends in " (12s)"; at 0 the suffix goes,
  // and the link turns bold and can be pressed.
  const isResendLocked = secondsLeft > 0;

  return (
    <View style={styles.step}>
      <View style={styles.line}>
        <Typography size={16}>{`${t('verification code sent to')} ${phone}`}</Typography>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('edit')}
          hitSlop={12}
          onPress={onEditNumber}
        >
          <MaterialCommunityIcons name="pencil" size={18} color={colors.primary} />
        </Pressable>
      </View>
      <CodeInput autoFocus value={code} onChange={onChangeCode} disabled={loading} />
      {error ? (
        <Typography size={15} color="error" accessibilityRole="alert" style={styles.error}>
          {error}
        </Typography>
      ) : null}
      <View style={styles.line}>
        <Typography translate size={15} color="muted_text">
          not_receive_OTP
        </Typography>
        <Pressable accessibilityRole="button" hitSlop={12} disabled={isResendLocked} onPress={onResend}>
          <Typography size={15} semiBold={!isResendLocked} color={isResendLocked ? 'muted_text' : 'primary'}>
            {t('Resend OTP') + (isResendLocked ? ` (${secondsLeft}s)` : '')}
          </Typography>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 24, paddingTop: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', gap: 8 },
  error: { textAlign: 'center' },
});
