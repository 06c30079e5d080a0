/*
 * Runs the change of a login phone through three requests: ask for a code, check it, save the
 * number. requestCode opens the code step once its request succeeds. enterCode, fed by typing and
 * by text messages, marks a whole code as waiting, and an effect sends it when nothing else is
 * under way. An accepted code leads to save; a failed check shows an error and empties the field
 * for another try.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { isUnanswered } from '@/core/http/isUnanswered';
import type { RouteParams } from '@/core/navigation/routeParams';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { useCountdown } from '@/core/shared/useCountdown';
import { useSmsCode } from '@/core/shared/useSmsCode';
import { CODE_USED_UP } from '@/features/user/auth/otpLimits';
import { useTranslation } from '@/i18n';
import { CODE_LENGTH } from '@/ui/controls/CodeInput';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useSave } from '@/ui/controls/useSave';
import type { PickedCountry } from '@/ui/countryPicker/CountryPicker';
import { getRequestError, getUpdateError, getVerificationError } from '../failures';
import { getAccountId } from '../getAccountId';
import { isPhoneNumber } from '../phoneNumbers';
import {
  requestOtpStart,
  resetUserState,
  updateUserStart,
  verifyOtpStart,
  WRONG_CODE,
} from '../state/userSettings';
import { requestOtpWorker, updateUser, verifyOtpWorker } from '../workers';

/**
 * In seconds, unlike CLOSE_AFTER, which is in milliseconds.
 */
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
  const leave = useLeaveScreen();
  const user = useUserInConfig();
  const request = useSave(requestOtpWorker);
  const verification = useSave(verifyOtpWorker);
  const update = useSave(updateUser);
  // While this is true no code is sent; one that is waiting goes off when it turns false.
  const loading = request.mustWait || verification.isSending;

  const [isCodeStep, setCodeStep] = useState(false);
  const [number, setNumber] = useState(mobileNumber);
  const [picked, setPicked] = useState<PickedCountry>({ country, callingCode: countryCode });
  const [code, setCode] = useState('');
  /** It fills the field and has not been sent yet. */
  const [isCodeWaiting, setCodeWaiting] = useState(false);
  // The last code found wrong and the text shown for it, so that entering it again brings the text
  // back without another check.
  const [refusal, setRefusal] = useState<{ code: string; text: string }>();
  /** Its check got no answer. It may have been accepted, and counts once: that it is refused then doesn't make it wrong. */
  const [unclearCode, setUnclearCode] = useState<string>();
  const [errorText, setErrorText] = useState('');
  const [requestCount, setRequestCount] = useState(0);
  const countdown = useCountdown();
  // "+91" becomes "91", as the requests carry the calling code without its plus.
  const callingDigits = picked.callingCode.replace('+', '');

  // Whoever leaves gives up what is under way.
  useEffect(() => () => void dispatch(resetUserState()), [dispatch]);

  // Queues a code of full length, unless it is the refused one.
  const enterCode = (text: string) => {
    // A text message may bring what has just been typed.
    if (text === code) return;
    const isRefused = text === refusal?.code;
    setCode(text);
    setErrorText(isRefused ? refusal.text : '');
    setCodeWaiting(text.length === CODE_LENGTH && !isRefused);
  };
  // The pattern takes four digits, and enterCode queues them only if CODE_LENGTH is four as well,
  // so the two must change together.
  useSmsCode(`${requestCount} ${errorText}`, /(\d{4})/, enterCode, { ignoresOthers: true });

  // Drops all that is known of the last code, since a refusal or an unclear check says nothing
  // about the next one. The countdown starts with the request, not with its answer. On failure the
  // step stays as it is, and a refusal without a reason shows no text.
  const requestCode = () => {
    Keyboard.dismiss();
    setCode('');
    setCodeWaiting(false);
    setRefusal(undefined);
    setUnclearCode(undefined);
    setErrorText('');
    setRequestCount(requestCount + 1);
    countdown.start(RESEND_AFTER);
    request.send(requestOtpStart(callingDigits + number)).then(
      () => setCodeStep(true),
      (failure) => setErrorText(getRequestError(failure) ?? ''),
    );
  };

  // The number and the country are kept, so that they can be corrected rather than entered anew.
  const editNumber = () => {
    dispatch(resetUserState());
    setCodeStep(false);
    setErrorText('');
  };

  // Runs only after the code was accepted, which is why is_verified is set here.
  const save = () => {
    if (user?.id) {
      const phone_obj = { country_code: callingDigits, phone: number, is_verified: true };
      update
        .send(updateUserStart({ userData: { phone_obj }, acc_id: getAccountId(user), lang: 'en' }))
        .catch((failure) => showSnackbar(t(getUpdateError(failure)), { color: 'error' }));
    }
    showSnackbar(t('mobile number verified successfully'), { color: 'snackbarGreen', duration: 'long' });
    setTimeout(leave, CLOSE_AFTER);
  };

  // As an effect event it reads the code and number of the latest render without being a
  // dependency of the effect below. The waiting mark is cleared first, or the same code would go
  // off again as soon as loading ends.
  const sendCode = useEffectEvent(() => {
    setCodeWaiting(false);
    setErrorText('');
    const refuse = (failure: unknown) => {
      const reason = getVerificationError(failure);
      if (!reason) return;
      const isWrong = reason === WRONG_CODE;
      // Say the check of 4821 gets no answer: it is noted as unclear. If it is entered again and
      // now called wrong, the first check may have used it up, so the text is CODE_USED_UP and not
      // that it was wrong.
      const isUnclear = isUnanswered(failure) || (isWrong && code === unclearCode);
      const text = isUnclear ? CODE_USED_UP : reason;
      setErrorText(text);
      // Only a wrong code is blocked from being sent again. After another failure, such as a lost
      // connection, the same one may be retried.
      if (isWrong) setRefusal({ code, text });
      if (isUnclear) {
        setUnclearCode(code);
        // Ends the wait, so that a new code can be asked for at once in place of one that may be
        // spent.
        countdown.start(0);
      }
      // A text message may have brought the next one, which waits for its turn.
      setCode((current) => (current === code ? '' : current));
    };
    // The calling code and the number go separately here, while requestOtpStart gets them joined,
    // as in 919822012345.
    const sent = verifyOtpStart({ phone: number, countryCode: callingDigits, otp: code, userId });
    verification.send(sent).then(save, refuse);
  });
  // A code that arrives during a request waits here. sendCode clears the mark, so this turns false
  // after each sending and the next code makes it true again, which is the change the effect
  // needs.
  const canSendCode = isCodeStep && isCodeWaiting && !loading;
  useEffect(() => {
    if (canSendCode) sendCode();
  }, [canSendCode]);

  // picked is spread into country and callingCode. A code can be requested only for ten digits
  // that differ from the number the form was opened with.
  return {
    isCodeStep,
    number,
    setNumber,
    ...picked,
    setPicked,
    code,
    enterCode,
    errorText: t(errorText),
    loading,
    canRequestCode: isPhoneNumber(number) && number !== mobileNumber,
    requestCode,
    editNumber,
    secondsLeft: countdown.secondsLeft,
  };
}
