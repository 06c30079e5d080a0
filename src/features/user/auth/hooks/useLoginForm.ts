import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { useDispatch } from 'react-redux';
import { useBaseUrlInConfig } from '@/core/config/ConfigProvider';
import { getConfig, setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { isNorthAmericanTimezone } from '@/core/env/timeZones';
import { isOrtexBuild } from '@/core/env/variants';
import type { PhoneParts } from '@/core/format/contacts';
import type { UserRecord } from '@/core/records/user';
import { pause } from '@/core/shared/pause';
import { useSmsCode } from '@/core/shared/useSmsCode';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import i18n from '@/i18n';
import { getReachability } from '@/platform/network';
import {
  chooseCountry,
  chooseRegion,
  closeCodeEntry,
  deselectUser,
  EMPTY_FORM,
  type LoginFormState,
  openCodeEntry,
  readsAsNumber,
  selectUser,
  showCodeFailure,
  showFailure,
  startCodeRequest,
  startSignIn,
  switchMode,
  tickOtp,
  typePassword,
  typeUsername,
} from '../loginFormState';
import { PARTNER_FLAGS } from '../partnerFlags';
import { planSubmission } from '../planSubmission';
import { getRegion, getRegionOfTimeZone, type RegionOption } from '../regionOptions';
import { loginStart, loginWithOtpStart, requestOtp } from '../state/login';
import type { LoginErrorMessage } from '../types';
import { useEnterApp } from './useEnterApp';

const SMS_CODE = /Marsolv OTP - (\d{4})/;

export type LoginForm = ReturnType<typeof useLoginForm>;

/** The controller behind every build's login form. */
export function useLoginForm() {
  const dispatch = useDispatch();
  const enterApp = useEnterApp();
  const passwordRef = useRef<TextInputInstance>(null);
  // After a logout the region of that session is still chosen.
  const [form, setForm] = useState(() => chooseRegion(EMPTY_FORM, getRegion(getConfig().baseUrl)));
  // A link over the form may bring a kept session back, and its region with it.
  const region = getRegion(useBaseUrlInConfig());
  const [lastRegion, setLastRegion] = useState(region);
  if (region !== lastRegion) {
    setLastRegion(region);
    setForm(chooseRegion(form, region));
  }
  const latestForm = useRef(form);
  useLayoutEffect(() => {
    latestForm.current = form;
  }, [form]);

  /** Puts a change of the form, with the rest of its arguments, into a handler's shape. */
  const handler =
    <Arguments extends unknown[]>(
      changeForm: (held: LoginFormState, ...given: Arguments) => LoginFormState,
    ) =>
    (...given: Arguments) =>
      setForm((held) => changeForm(held, ...given));
  const change = handler((held, changes: Partial<LoginFormState>) => ({ ...held, ...changes }));

  // One sign-in at a time: the answer to an abandoned one would still replace the session of the other.
  const isBusy = useRef(false);
  const callbacks = {
    onLoginSuccess(user: UserRecord) {
      isBusy.current = false;
      change({ isLoadingVisible: false });
      enterApp(user);
    },
    onLoginError(failure: LoginErrorMessage) {
      isBusy.current = false;
      setForm((held) => showFailure(held, failure));
    },
  };

  const askForCode = (phone: PhoneParts) => {
    setForm((held) => startCodeRequest(held, phone));
    dispatch(
      requestOtp({
        phone_number: phone.callingCode.replace('+', '') + phone.number,
        phone: phone.number,
        country_code: phone.callingCode,
        appName: `${buildConfig.ENV}Release`,
        ...PARTNER_FLAGS,
        onOTPSent: () => setForm(openCodeEntry),
        onLoginError: handler(showCodeFailure),
      }),
    );
  };

  const submitOtp = (otp: string) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setForm(startSignIn);
    const { callingCode, number } = latestForm.current.codePhone;
    dispatch(
      loginWithOtpStart({
        phone: number,
        countryCode: callingCode,
        otp,
        ...PARTNER_FLAGS,
        ...callbacks,
      }),
    );
  };

  const onLoginPress = async () => {
    // A code that is on its way is not asked for twice.
    if (isBusy.current || latestForm.current.awaitedSms !== null) return;
    isBusy.current = true;
    Keyboard.dismiss();
    // A closing keyboard may still hand over the word that it was completing.
    await pause(100);
    const isOnline = await getReachability().catch(() => null);
    const submission = planSubmission(latestForm.current);
    isBusy.current = isOnline === true && submission.kind === 'password';

    if (!isOnline) {
      change({ errorText: 'no internet connection' });
    } else if (submission.kind === 'incomplete') {
      change(submission.marks);
    } else if (submission.kind === 'code') {
      askForCode(submission.phone);
    } else {
      setForm(startSignIn);
      const { username, pwd } = submission;
      dispatch(loginStart({ username, pwd, ...PARTNER_FLAGS, ...callbacks }));
    }
  };

  const setBaseUrl = (region: RegionOption) => {
    storeRegion(region.baseUrl).catch(() => {});
    setConfig({ baseUrl: region.baseUrl });
    setForm((held) => chooseRegion(held, region));
  };
  useFirstRegion(setBaseUrl);

  useSmsCode(form.awaitedSms, SMS_CODE, (code) => {
    change({ otpValue: code });
    submitOtp(code);
  });

  return {
    ...form,
    /** The typed user name is a phone number that doesn't name its country, so that can be chosen. */
    showCountry: /\d/.test(form.username) && readsAsNumber(form.username) && !form.username.includes('+'),
    passwordRef,
    handleUsernameChange: handler(typeUsername),
    handlePwdChange: handler(typePassword),
    setCountry: handler(chooseCountry),
    setBaseUrl,
    setToggleOtpCheckBox: handler(tickOtp),
    setSelectedUser: handler(selectUser),
    clearSelectedUser: handler(deselectUser),
    setOtpValue: (otpValue: string) => change({ otpValue }),
    /** The code is going to be typed in. */
    ignoreSms: () => change({ awaitedSms: null }),
    onLoginPress,
    onPressOtpPassBttn: handler(switchMode),
    onSubmitUserName() {
      if (!form.toggleOtpCheckBox) passwordRef.current?.focus();
      else if (isOrtexBuild) void onLoginPress();
    },
    sendOtpHandler: () => askForCode(latestForm.current.codePhone),
    OtpSubmitHandler: submitOtp,
    hideModel: handler(closeCodeEntry),
  };
}

async function speakAmerican(): Promise<void> {
  if (await appStorage.getItem(STORAGE_KEYS.LANGUAGE)) return;
  await appStorage.setItem(STORAGE_KEYS.LANGUAGE, 'en_US');
  await i18n.changeLanguage('en_US');
}

/**
 * Keeps the chosen region for the next start. If the back end failed at this one, a session is still kept, and the next
 * start must look for it in its own region: that one stays stored until somebody signs in.
 */
async function storeRegion(chosen: string): Promise<void> {
  const { token, baseUrl } = getConfig();
  const isStored = token && (await appStorage.getItem(STORAGE_KEYS.BASE_URL));
  if (!isStored) await appStorage.setItem(STORAGE_KEYS.BASE_URL, token ? baseUrl : chosen);
}

/**
 * Where this phone last signed in or was told to. The time zone is only a guess, for a phone that hasn't been asked and
 * keeps no session.
 */
async function findFirstRegion(): Promise<RegionOption | undefined> {
  const stored = await appStorage.getItem(STORAGE_KEYS.BASE_URL).catch(() => null);
  if (stored) return getRegion(stored);
  return isOrtexBuild || getConfig().token ? undefined : getRegionOfTimeZone();
}

/**
 * Opens the form in its region: after a restart the configuration is back at the build's own. A phone in North America
 * speaks the English of there, unless a language has been chosen.
 */
function useFirstRegion(setRegion: (region: RegionOption) => void): void {
  const setFirstRegion = useEffectEvent(setRegion);
  useEffect(() => {
    void findFirstRegion().then((region) => region && setFirstRegion(region));
    if (!isOrtexBuild && isNorthAmericanTimezone()) speakAmerican().catch(() => {});
  }, []);
}
