import { shallowEqual } from 'react-redux';
import { getConfig, setConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { isSuccess } from '@/core/http/envelope';
import { isUnanswered } from '@/core/http/isUnanswered';
import { showAlert } from '@/core/http/sessionAlert';
import { save } from '@/core/store/workers';
import { readOwnUser, type UpdateUserAnswer, updateUserAPI } from '@/features/data/users/api/updateUser';
import { askIfSessionEnded } from '@/features/services/session/api/askIfSessionEnded';
import i18n from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { changePassword, requestOtp, verifyOtp } from './api/userSettings';
import { getPasswordError, getRequestError, getUpdateError, getVerificationError } from './failures';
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
import type { UpdateUserRequest } from './types';

/** The back end answers 200 even when it saved nothing; only the fields that it names are saved. */
const isSaved = ({ user }: UpdateUserAnswer) =>
  Boolean(user?.__updated_fields?.notify_phones || user?.__updated_fields?.phone_obj);

/** For where no answer names the saved fields. */
function isInRecord({ notify_phones, phone_obj }: UpdateUserRequest['userData']): boolean {
  const { user } = getConfig();
  return (
    (!notify_phones || shallowEqual(notify_phones, user?.notify_phones)) &&
    (!phone_obj || shallowEqual(phone_obj, user?.phone_obj))
  );
}

/** The record tells what was saved, if it can be read. */
async function refreshOwnUser(): Promise<void> {
  try {
    setConfig({ user: await readOwnUser() });
  } catch (failure) {
    if (isCancelled(failure)) throw failure;
  }
}

function tellOfNewPassword(): void {
  showSnackbar(i18n.t('Password Updated'), { color: 'snackbarGreen' });
  showAlert();
}

export const changePasswordWorker = save(
  changePasswordStart,
  { failureText: (_, failure) => getPasswordError(failure), oneAtATime: true },
  async ({ payload }, { dispatch, getState }) => {
    try {
      await changePassword(payload);
    } catch (failure) {
      // A changed password ends all sessions. If this one has ended, only the answer was lost.
      if (!isUnanswered(failure) || !(await askIfSessionEnded())) {
        dispatch(changePasswordFailure(getPasswordError(failure)));
        throw failure;
      }
    }
    dispatch(changePasswordSuccess());
    // Whoever has left the form must hear it too: their session has ended. Only a logout, also one that is still under way,
    // makes it pointless.
    if (!getState().appUtils?.isSessionExpired) tellOfNewPassword();
  },
);

export const updateUser = save(
  updateUserStart,
  { failureText: (_, failure) => getUpdateError(failure) },
  async ({ payload: { userData, acc_id, lang } }, { dispatch }) => {
    try {
      const answer = await updateUserAPI({
        body: (user) => ({ ...user, ...userData }),
        profile: { acc_id, lang },
      });
      if (!isSaved(answer)) throw answer;
      setConfig({ user: answer.user });
    } catch (failure) {
      if (isCancelled(failure)) throw failure;
      // A yes that names nothing as saved: the record may have had these values already, from another phone.
      if (isUnanswered(failure) || isSuccess(failure)) await refreshOwnUser();
      if (!isInRecord(userData)) {
        dispatch(updateUserFailure(getUpdateError(failure)));
        throw failure;
      }
    }
    dispatch(updateUserSuccess());
  },
);

export const requestOtpWorker = save(
  requestOtpStart,
  { failureText: (_, failure) => getRequestError(failure) ?? '', oneAtATime: true, endedBy: resetUserState },
  async ({ payload }, { dispatch }) => {
    try {
      await requestOtp(payload);
      dispatch(requestOtpSuccess());
    } catch (failure) {
      dispatch(requestOtpFailure(getRequestError(failure)));
      throw failure;
    }
  },
);

/** A reset drops the verification under way, or its success would vouch for the number that is typed next. */
export const verifyOtpWorker = save(
  verifyOtpStart,
  { failureText: (_, failure) => getVerificationError(failure) ?? '', endedBy: resetUserState },
  async ({ payload }, { dispatch }) => {
    try {
      const answer = await verifyOtp(payload);
      if (answer.result?.verified === false) throw new Error(WRONG_CODE);
      if (!answer.result?.verified) throw answer;
      dispatch(verifyOtpSuccess());
    } catch (failure) {
      dispatch(verifyOtpFailure(getVerificationError(failure)));
      throw failure;
    }
  },
);

export const userSettingsWorkers = [changePasswordWorker, updateUser, requestOtpWorker, verifyOtpWorker];
