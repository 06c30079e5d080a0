/*
 * Lets the user verify a mobile number in a sheet that opens from a link. VerifyMobilePopup holds
 * the visibility and counts the openings; Panel draws the content from the state that
 * usePhoneVerification returns. The panel first offers to send a code, and once isSent is true it
 * takes the code and offers to verify it or send another.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { CodeInput } from '@/ui/controls/CodeInput';
import { CustomModal } from '@/ui/controls/CustomModal';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { usePhoneVerification } from '../hooks/usePhoneVerification';

/**
 * The state of one verification lives in the hook called here, so it lasts as long as this
 * component stays mounted under the same key.
 */
function Panel({ mobileNumber, onClose }: { mobileNumber: string; onClose: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Added to the panel's own bottom padding to keep the buttons clear of the system's area: an
  // inset of 34 gives 54.
  const { bottom } = useSafeAreaInsets();
  // isSent switches the title, the input, the resend row and the main button together. The same
  // send serves the first request and each resend, which stays disabled and shows secondsLeft
  // until canResend is true.
  const { countryCode, isSent, code, setCode, error, canResend, secondsLeft, send, verify } =
    usePhoneVerification(mobileNumber, onClose);

  return (
    <View
      role="dialog"
      aria-label={t('verify mobile number')}
      style={[styles.panel, { paddingBottom: 20 + bottom }]}
    >
      <Typography semiBold size={18} style={styles.centred}>
        {isSent
          ? `${t('otp_sent_on_mobile')} \n ${countryCode}-${mobileNumber}`
          : `${t('verify mobile number')} ${mobileNumber}`}
      </Typography>
      {isSent ? (
        <CodeInput value={code} onChange={setCode} autoFocus />
      ) : (
        <Typography translate color="muted_text" style={styles.centred}>
          OTP_sent_text
        </Typography>
      )}
      <AlertBox type="error" text={error} />
      {isSent && (
        <View style={styles.resend}>
          <Typography translate color="muted_text">
            not_receive_OTP
          </Typography>
          <Pressable role="button" disabled={!canResend} hitSlop={12} onPress={send}>
            <Typography semiBold={canResend} color={canResend ? 'primary' : 'muted_text'}>
              {canResend ? t('resend OTP') : `${t('resend OTP')} (${secondsLeft}s)`}
            </Typography>
          </Pressable>
        </View>
      )}
      <View style={styles.buttons}>
        <Button mode="outlined" onPress={onClose} style={styles.button}>
          {t('cancel')}
        </Button>
        <Button mode="contained" onPress={isSent ? verify : send} style={styles.button}>
          {isSent ? t('verify') : t('send otp')}
        </Button>
      </View>
    </View>
  );
}

/** A link, and the sheet in which the current driver's number is verified by a one-time code. */
export function VerifyMobilePopup({
  mobileNumber,
  disabled = false,
}: {
  /**
   * Once a code is sent, the panel shows countryCode and a hyphen in front of this.
   */
  mobileNumber: string;
  disabled?: boolean;
}) {
  const styles = useStyles();
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  // Each opening starts afresh, also one that comes while the sheet is still sliding out.
  const [openings, setOpenings] = useState(0);
  // The counter is the key of Panel. When it goes from 1 to 2, React drops the old panel with its
  // state and mounts a new one; without a new key, a panel still mounted would come back with the
  // code and error of last time.
  const open = () => {
    setOpenings(openings + 1);
    showAlert();
  };

  return (
    <>
      <Pressable role="button" disabled={disabled} onPress={open} style={styles.link}>
        <Typography translate semiBold color={disabled ? 'disabled' : 'primary'}>
          verify mobile number
        </Typography>
      </Pressable>
      <CustomModal isVisible={alertVisible} animation="slide" onBackButtonPress={hideAlert}>
        <Panel key={openings} mobileNumber={mobileNumber} onClose={hideAlert} />
      </CustomModal>
    </>
  );
}

/**
 * The link's minimum height gives a single line of text a larger area to press.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  link: { minHeight: 40, justifyContent: 'center' },
  panel: {
    gap: 16,
    padding: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.background,
  },
  centred: { textAlign: 'center' },
  resend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
}));
