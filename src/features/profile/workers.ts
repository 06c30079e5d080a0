/*
 * Carries out the requests behind the user settings: changing a password, asking for and checking
 * a one-time code, and updating the user. Each worker takes a start action, calls the API with its
 * payload and dispatches the matching success or failure. Both refused answers and thrown errors
 * end as a failure action, which carries the reason to the screens. Only the user update also
 * writes to the config and calls back to whoever started it.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { setConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { isSuccess } from '@/core/http/envelope';
import { latest } from '@/core/store/workers';
import { changePassword, requestOtp, updateUser, verifyOtp } from './api/userSettings';
import {
  changePasswordFailure,
  changePasswordStart,
  changePasswordSuccess,
  requestOtpFailure,
  requestOtpStart,
  requestOtpSuccess,
  resetUserState,
  updateUserFailure,
  updateUserStart,
  updateUserSuccess,
  verifyOtpFailure,
  verifyOtpStart,
  verifyOtpSuccess,
  WRONG_CODE,
} from './state/userSettings';
import type { SettingsAnswer, UpdateUserAnswer } from './types';

/**
 * The code may come as text: "400" and 400 both count. A missing answer or code becomes NaN, which
 * equals nothing, so it isn't a refusal.
 */
const isRefused = (answer: SettingsAnswer | undefined) => Number(answer?.status?.code) === 400;
/**
 * An empty message becomes undefined, so that the `??` of the callers reaches their fallback; an
 * empty text would stop there.
 */
const messageOf = (thrown: unknown) => (thrown instanceof Error && thrown.message) || undefined;

/** Why a code was not sent or not accepted; a refusal without a reason stays silent. */
const getOtpError = (answer: SettingsAnswer | undefined, fallback: string) =>
  isRefused(answer) ? (answer?.error ?? null) : answer?.message || fallback;

/** The back end answers 200 even when it saved nothing; only the fields that it names are saved. */
const isSaved = ({ user }: UpdateUserAnswer) =>
  Boolean(user?.__updated_fields?.notify_phones || user?.__updated_fields?.phone_obj);

export const userSettingsWorkers = [
  latest(changePasswordStart, async ({ payload }, { dispatch }) => {
    try {
      const answer = await changePassword(payload);
      if (isSuccess(answer)) dispatch(changePasswordSuccess());
      else {
        // `||` also passes over empty texts: a `msg` of "" with a `message` of "Too short" gives
        // "Too short".
        dispatch(changePasswordFailure(answer?.status?.msg || answer?.message || 'Password change failed'));
      }
    } catch (error) {
      dispatch(changePasswordFailure(messageOf(error) ?? 'Failed to change password'));
    }
  }),

  latest(requestOtpStart, async ({ payload }, { dispatch }) => {
    const fallback = 'Failed to request OTP';
    try {
      const answer = await requestOtp(payload);
      dispatch(isSuccess(answer) ? requestOtpSuccess() : requestOtpFailure(getOtpError(answer, fallback)));
    } catch (error) {
      dispatch(requestOtpFailure(messageOf(error) ?? fallback));
    }
  }),

  // A reset drops the verification under way, or its success would vouch for the number that is typed next.
  latest({ match: isAnyOf(verifyOtpStart, resetUserState) }, async (action, { dispatch }) => {
    // The reset is matched only to displace a running verification; it has nothing to send itself.
    if (!verifyOtpStart.match(action)) return;
    const fallback = 'OTP verification failed';
    try {
      const answer = await verifyOtp(action.payload);
      // Stays undefined unless the call succeeded. Only a strict true verifies the number and only
      // a strict false means a wrong code; a success that says neither ends as a failure below.
      const verified = isSuccess(answer) ? answer.result?.verified : undefined;
      if (verified === true) dispatch(verifyOtpSuccess());
      else if (verified === false) dispatch(verifyOtpFailure(WRONG_CODE));
      else dispatch(verifyOtpFailure(getOtpError(answer, fallback)));
    } catch (error) {
      dispatch(verifyOtpFailure(messageOf(error) ?? fallback));
    }
  }),

  latest(updateUserStart, async ({ payload }, { dispatch }) => {
    const fallback = 'User update failed';
    // Tells the store and the caller the same reason. The callback is optional and hears of
    // failures only.
    const fail = (message: string) => {
      dispatch(updateUserFailure(message));
      payload.onFailure?.(message);
    };
    try {
      const answer = await updateUser(payload);
      if (isSuccess(answer) && isSaved(answer)) {
        // The config gets the new user before success is announced, so code that reacts to the
        // success already reads the saved data.
        setConfig({ user: answer.user });
        dispatch(updateUserSuccess());
      } else {
        // The reason in `err` is used only for a refusal with code 400; other answers, including a
        // success that saved nothing, fall back to `message` and then to the fixed text.
        fail((isRefused(answer) && answer?.status?.err) || answer?.message || fallback);
      }
    } catch (error) {
      // A logout cancels what is under way, and the next user isn't told of it.
      if (!isCancelled(error)) fail(messageOf(error) ?? fallback);
    }
  }),
];
