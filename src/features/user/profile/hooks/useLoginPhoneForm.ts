import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useCountdown } from '@/core/shared/useCountdown';
import { useSmsCode } from '@/core/shared/useSmsCode';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { CODE_LENGTH } from '@/ui/controls/CodeInput';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';
import type { PickedCountry } from '@/ui/countryPicker/CountryPicker';
import { getUpdateError } from '../failures';
import { getAccountId } from '../getAccountId';
import { isPhoneNumber } from '../phoneNumbers';
import {
  requestOtpStart,
  resetUserState,
  updateUserStart,
  verifyOtpStart,
  WRONG_CODE,
} from '../state/userSettings';
import { updateUser } from '../workers';

const RESEND_AFTER = 60;
/** Long enough to see that it worked. */
const CLOSE_AFTER = 800;

/** A new login phone: its number, the code that was sent to it, and the record that is saved with it. */
export function useLoginPhoneForm({
  mobileNumber,
  country,
  countryCode,
  userId,
}: RouteParams['ProfileMobileOtpVerification']) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const user = useUserInConfig();
  const { send } = useSave(updateUser);
  const loading = useStateAtPath('userSettings.loading') ?? false;
  const error = useStateAtPath('userSettings.error');
  const otpRequested = useStateAtPath('userSettings.otpRequested');
  const otpVerified = useStateAtPath('userSettings.otpVerified');
  const phoneNumber = useStateAtPath('userSettings.phoneNumber');

  const [isCodeStep, setCodeStep] = useState(false);
  const [number, setNumber] = useState(mobileNumber);
  const [picked, setPicked] = useState<PickedCountry>({ country, callingCode: countryCode });
  const [code, setCode] = useState('');
  /** It fills the field and has not been sent yet. */
  const [isCodeWaiting, setCodeWaiting] = useState(false);
  const [refusedCode, setRefusedCode] = useState('');
  const [errorText, setErrorText] = useState('');
  const [requestCount, setRequestCount] = useState(0);
  const countdown = useCountdown();
  const callingDigits = picked.callingCode.replace('+', '');

  // Not for a number that was changed after its code had been asked for. Once there, a refused resend or a wrong code
  // doesn't lead back.
  const isCodeSent = otpRequested && !otpVerified && phoneNumber === callingDigits + number;
  if (!isCodeStep && isCodeSent) setCodeStep(true);

  const enterCode = (text: string) => {
    // A text message may bring what has just been typed.
    if (text === code) return;
    const isRefused = text !== '' && text === refusedCode;
    setCode(text);
    setErrorText(isRefused ? WRONG_CODE : '');
    setCodeWaiting(text.length === CODE_LENGTH && !isRefused);
  };
  useSmsCode(`${requestCount} ${errorText}`, /(\d{4})/, enterCode, { ignoresOthers: true });

  const requestCode = () => {
    Keyboard.dismiss();
    setCode('');
    setCodeWaiting(false);
    setRefusedCode('');
    setErrorText('');
    setRequestCount(requestCount + 1);
    countdown.start(RESEND_AFTER);
    dispatch(requestOtpStart(callingDigits + number));
  };

  const editNumber = () => {
    dispatch(resetUserState());
    setCodeStep(false);
    setErrorText('');
  };

  const showError = useEffectEvent((text: string) => {
    setErrorText(text);
    // Said of an earlier code, while the next one waits for its turn.
    if (isCodeWaiting) return;
    if (text === WRONG_CODE) setRefusedCode(code);
    setCode('');
  });
  useEffect(() => {
    if (error) showError(error);
  }, [error]);

  const sendCode = useEffectEvent(() => {
    setCodeWaiting(false);
    setErrorText('');
    dispatch(verifyOtpStart({ phone: number, countryCode: callingDigits, otp: code, userId }));
  });
  const canSendCode = isCodeStep && isCodeWaiting && !loading;
  useEffect(() => {
    if (canSendCode) sendCode();
  }, [canSendCode]);

  const save = useEffectEvent(() => {
    if (user?.id) {
      const phone_obj = { country_code: callingDigits, phone: number, is_verified: true };
      send(updateUserStart({ userData: { phone_obj }, acc_id: getAccountId(user), lang: 'en' })).catch(
        (failure) => showSnackbar(getUpdateError(failure), { color: 'error' }),
      );
    }
    showSnackbar(t('mobile number verified successfully'), { color: 'snackbarGreen', duration: 'long' });
    dispatch(resetUserState());
    setTimeout(() => {
      if (navigation.isFocused()) navigation.goBack();
    }, CLOSE_AFTER);
  });
  useEffect(() => {
    if (otpVerified && isCodeStep) save();
  }, [otpVerified, isCodeStep]);

  return {
    isCodeStep,
    number,
    setNumber,
    ...picked,
    setPicked,
    code,
    enterCode,
    errorText,
    loading,
    canRequestCode: isPhoneNumber(number) && number !== mobileNumber,
    requestCode,
    editNumber,
    secondsLeft: countdown.secondsLeft,
  };
}
