import { useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { isOrtexBuild } from '@/core/env/variants';
import { messageOf } from '@/core/http/failure';
import { isUnanswered } from '@/core/http/isUnanswered';
import { sendOnce } from '@/core/http/sendOnce';
import type { DriverRecord } from '@/core/records/driver';
import { useCountdown } from '@/core/shared/useCountdown';
import type { AppState } from '@/core/store/appState';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getDriversByIdsAPI } from '@/features/data/drivers/api/driversByIds';
import { requestOtp, verifyOtp } from '@/features/data/drivers/api/phoneVerification';
import { appendDriverToDriverList, storeDriver } from '@/features/data/drivers/state/visionDriver';
import { isResendLimit } from '@/features/user/auth/otpLimits';
import { useTranslation } from '@/i18n';
import { CODE_LENGTH } from '@/ui/controls/CodeInput';
import { showSnackbar } from '@/ui/controls/snackbar';

const RESEND_AFTER_SECONDS = 60;
const RESEND_LIMIT = 'Resend requests limit reached';
const INVALID_CODE = 'invalid_otp_entered';

/** Gives the driver's new record. A code counts once: where only the answer was lost, another try would be refused. */
const checkCode = sendOnce(
  async (order: Parameters<typeof verifyOtp>[0]) => (await verifyOtp(order)).result?.result?.[0],
  async ({ driverId, phoneNumber }) => {
    const drivers = driverId ? (await getDriversByIdsAPI({ driverIds: [driverId] })).result : null;
    return drivers?.find(({ verified_phone }) =>
      verified_phone?.some((number) => String(number) === phoneNumber),
    );
  },
);

/** Sends a code to a number of the current driver, and checks the one that is typed. */
export function usePhoneVerification(phoneNumber: string, onVerified: () => void) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const driverId = useStateAtPath('visionDriver.currentDriver');
  const countryCode = useIsAmericanApi() ? '+1' : '+91';
  const countdown = useCountdown();
  const [isSent, setSent] = useState(false);
  /** A request for a code is under way, or the last one was refused for their number. */
  const [isResendBarred, setResendBarred] = useState(false);
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const phone = { phoneNumber, countryCode, driverId };

  const send = () => {
    setError(undefined);
    setResendBarred(true);
    requestOtp({ ...phone, appName: isOrtexBuild ? 'ortex_app' : 'marsolv_app' }).then(
      () => {
        countdown.start(RESEND_AFTER_SECONDS);
        setResendBarred(false);
        setSent(true);
        setCode('');
      },
      (failure: unknown) => {
        if (isResendLimit(messageOf(failure) ?? '')) return setError(RESEND_LIMIT);
        setResendBarred(false);
        showSnackbar(t('Error sending OTP'));
      },
    );
  };

  const keep = (driver: DriverRecord | undefined) => {
    // A slow answer may find another driver open.
    if (driver && driver.id === store.getState().visionDriver?.currentDriver) {
      dispatch(storeDriver(driver));
      dispatch(appendDriverToDriverList(driver));
    }
    onVerified();
  };

  const verify = () => {
    const otp = code.trim();
    if (otp.length !== CODE_LENGTH) return setError(INVALID_CODE);
    setError(undefined);
    checkCode({ ...phone, otp }).then(keep, (failure: unknown) => {
      if (/incorrect otp/i.test(messageOf(failure) ?? '')) setCode('');
      setError(isUnanswered(failure) ? 'something went wrong, try again' : INVALID_CODE);
    });
  };

  return {
    countryCode,
    isSent,
    code,
    setCode,
    error,
    canResend: !isResendBarred && countdown.secondsLeft === 0,
    secondsLeft: countdown.secondsLeft || RESEND_AFTER_SECONDS,
    send,
    verify,
  };
}
