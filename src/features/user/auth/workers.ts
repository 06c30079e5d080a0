import { isCancelled } from '@/core/http/client';
import { isUnanswered } from '@/core/http/isUnanswered';
import { every, latest, type Run } from '@/core/store/workers';
import { askIfSessionEnded } from '@/features/services/session/api/askIfSessionEnded';
import { showSnackbar } from '@/ui/controls/snackbar';
import { loginAPI, loginUsingOtp } from './api/login';
import { logoutAPI } from './api/logout';
import { requestOtp as requestOtpAPI } from './api/requestOtp';
import { resetPassword as resetPasswordAPI } from './api/resetPassword';
import {
  getActiveSessionsAPI,
  logoutSessionsAfterLoginAPI,
  logoutSessionsBeforeLoginAPI,
} from './api/sessions';
import {
  getBlockingSessions,
  getLoginError,
  getOtpLoginError,
  getOtpRequestError,
  getRemainingSessions,
  getSessionLogoutNotice,
  getSessionsError,
} from './failures';
import { CODE_USED_UP } from './otpLimits';
import {
  fetchActiveSessions,
  logoutActiveSession,
  toggleActiveSessionModal,
  updateActiveSessionsData,
} from './state/activeSession';
import {
  clearResetPassword,
  loginFailed,
  loginStart,
  loginSuccess,
  loginWithOtpStart,
  logoutStart,
  requestOtp,
  resetPassword,
  resetPasswordFailed,
  resetPasswordSuccess,
} from './state/login';
import {
  logoutWithTempTokenFailed,
  logoutWithTempTokenStart,
  logoutWithTempTokenSuccess,
} from './state/logoutWithTempToken';
import type { LoginAnswer, LoginCallbacks, LoginErrorMessage } from './types';

/** The action flips the modal, so it must not come when the modal already is as it should be. */
function showSessionModal(isOpen: boolean, { dispatch, getState }: Run) {
  if (getState().activeSession?.activeSessionModal !== isOpen) dispatch(toggleActiveSessionModal());
}

/** The way in that password and one-time code share; each has its own words for what goes wrong. */
async function signIn(
  request: Promise<LoginAnswer>,
  getErrorMessage: (failure: unknown) => LoginErrorMessage,
  { onLoginSuccess, onLoginError }: LoginCallbacks,
  run: Run,
) {
  const outcome = await request.then(
    ({ user }) => ({ user }),
    (failure: unknown) => ({ failure }),
  );
  if ('user' in outcome) {
    run.dispatch(loginSuccess(outcome.user));
    if (!run.isOver()) onLoginSuccess?.(outcome.user);
    return;
  }
  run.dispatch(loginFailed(outcome.failure));
  const blocking = getBlockingSessions(outcome.failure);
  if (blocking) {
    run.dispatch(updateActiveSessionsData(blocking));
    showSessionModal(true, run);
  }
  if (!run.isOver()) onLoginError?.(getErrorMessage(outcome.failure));
}

/** The last code whose check got no answer, with its phone. */
let unclearCode: string | undefined;

export const loginWorkers = [
  latest(loginStart, ({ payload }, run) => {
    run.dispatch(clearResetPassword());
    return signIn(loginAPI(payload), getLoginError, payload, run);
  }),

  latest(loginWithOtpStart, ({ payload }, run) => {
    const code = payload.countryCode + payload.phone + payload.otp;
    const getErrorMessage = (failure: unknown) => {
      if (isUnanswered(failure)) unclearCode = code;
      const message = getOtpLoginError(failure);
      const isCalledWrong = typeof message === 'string' && /otp is incorrect/i.test(message);
      return isCalledWrong && code === unclearCode ? CODE_USED_UP : message;
    };
    return signIn(loginUsingOtp(payload), getErrorMessage, payload, run);
  }),

  latest(requestOtp, async ({ payload }, { dispatch, isOver }) => {
    dispatch(clearResetPassword());
    try {
      await requestOtpAPI(payload);
      if (!isOver()) payload.onOTPSent?.();
    } catch (failure) {
      if (!isOver()) payload.onLoginError?.(getOtpRequestError(failure));
    }
  }),

  latest(resetPassword, async ({ payload }, { dispatch }) => {
    try {
      await resetPasswordAPI(payload);
      dispatch(resetPasswordSuccess('Reset password link has been sent to registered email!'));
    } catch (failure) {
      dispatch(resetPasswordFailed(failure));
    }
  }),

  // The logout takes this module's screens away, which ends the run: so the answer is told without a look at `isOver`.
  every(logoutStart, async ({ payload: { isLogoutAll, onLogoutSuccess } }, { dispatch }) => {
    dispatch(clearResetPassword());
    try {
      if (await logoutAPI({ isLogoutAll })) onLogoutSuccess?.();
    } catch (failure) {
      dispatch({ type: 'error/logError', payload: failure });
      // Nobody listens to that action; thrown on, the failure reaches the crash reports.
      throw failure;
    }
  }),
];

/** Without an answer the sessions may have ended all the same, this phone's own among them. */
async function endSessions(sessionIds: string[], isOwnAmongThem: boolean): Promise<void> {
  try {
    await logoutSessionsAfterLoginAPI({ sessionIds });
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    const haveEnded = isOwnAmongThem
      ? await askIfSessionEnded()
      : !(await getActiveSessionsAPI()).some(({ id }) => sessionIds.includes(id));
    if (!haveEnded) throw failure;
  }
}

export const sessionWorkers = [
  latest(fetchActiveSessions, async (_, { dispatch, signal }) => {
    try {
      dispatch(updateActiveSessionsData({ sessionsData: await getActiveSessionsAPI(signal) }));
    } catch (failure) {
      if (!isCancelled(failure))
        dispatch(updateActiveSessionsData({ errorMessage: getSessionsError(failure) }));
    }
  }),

  // Not `latest`: several sessions may be ended in quick succession, and each must leave the list.
  every(logoutActiveSession, async ({ payload: sessionIds, meta }, { dispatch, getState, isOver }) => {
    const getSessions = () => getState().activeSession?.activeSessions.sessionsData ?? [];
    try {
      await endSessions(sessionIds, Boolean(meta.onEnded));
      const sessionsData = getSessions().filter(({ id }) => !sessionIds.includes(id));
      dispatch(updateActiveSessionsData({ sessionsData }));
      if (!isOver()) meta.onEnded?.();
    } catch (failure) {
      // The list may be the next person's by now.
      if (isCancelled(failure)) return;
      const errorMessage = getSessionsError(failure);
      dispatch(updateActiveSessionsData({ errorMessage, sessionsData: getSessions() }));
    }
  }),

  latest(logoutWithTempTokenStart, async ({ payload }, run) => {
    const { dispatch, isOver } = run;
    try {
      const login = await logoutSessionsBeforeLoginAPI(payload);
      dispatch(logoutWithTempTokenSuccess(login));
      dispatch(loginSuccess(login.user));
      if (!isOver()) payload.onLoginSuccess?.(login.user);
      showSessionModal(false, run);
      showSnackbar(login.msg || 'success', { color: 'good' });
    } catch (failure) {
      const remaining = getRemainingSessions(failure);
      if (remaining?.tempToken) dispatch(updateActiveSessionsData(remaining));
      dispatch(logoutWithTempTokenFailed(failure));
      // The token is used up, perhaps by a try whose answer was lost. The next sign-in brings another.
      if (remaining?.tempToken === '') showSessionModal(false, run);
      const notice = getSessionLogoutNotice(failure);
      if (notice && !isOver()) showSnackbar(notice, { color: 'error' });
    }
  }),
];
