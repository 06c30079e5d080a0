import { asFailure, messageOf } from '@/core/http/failure';
import { isUnanswered } from '@/core/http/isUnanswered';
import i18n from '@/i18n';
import { FETCH_ACTIVE_SESSIONS_ERROR_MESSAGE } from './state/plainActions';
import type { ActiveSessionRecord, BlockedLogin, LoginErrorMessage } from './types';

interface SignInRefusal {
  error?: string;
  status?: { code?: number | string; msg?: string | (BlockedLogin & { code?: string }); ex?: string };
  result?: BlockedLogin;
}

const asRefusal = asFailure<SignInRefusal>;

/** The sessions that keep a person from signing in, with the token that may end them. */
interface BlockingSessions {
  sessionsData: ActiveSessionRecord[];
  tempToken: string;
}

const toBlockingSessions = (blocked: BlockedLogin | undefined): BlockingSessions => ({
  sessionsData: Array.isArray(blocked?.active_sessions) ? blocked.active_sessions.filter(Boolean) : [],
  tempToken: blocked?.temp_token ?? '',
});

export function getBlockingSessions(thrown: unknown): BlockingSessions | undefined {
  const { status, result } = asRefusal(thrown);
  return Number(status?.code) === 400 ? toBlockingSessions(result) : undefined;
}

/** A refused logout of other sessions comes back with those that are left and a fresh token; a lost one with nothing. */
export function getRemainingSessions(thrown: unknown): BlockingSessions | undefined {
  const msg = asRefusal(thrown).status?.msg;
  return typeof msg === 'object' ? toBlockingSessions(msg) : undefined;
}

/** What the session modal says of a refusal; a mistake of the app's own is not the person's business. */
export function getSessionLogoutNotice(thrown: unknown): string | undefined {
  const isOwnMistake = !isUnanswered(thrown) && thrown instanceof Error && thrown.message !== '';
  if (isOwnMistake) return undefined;
  const msg = asRefusal(thrown).status?.msg;
  const reason = (typeof msg === 'object' && msg?.msg) || messageOf(thrown);
  return reason ? i18n.t(reason) : 'error';
}

const PASSWORD_ERROR = 'Some error occurred';
const OTP_ERROR = 'Some error occured';
const OTP_REQUEST_ERROR = 'Some error occured in requesting OTP';

/** What the form is told; the text of a blocked login stands in the answer's result. */
export function getLoginError(thrown: unknown): LoginErrorMessage {
  const { status, result, message } = asRefusal(thrown);
  if (Number(status?.code) === 400) return result?.msg || PASSWORD_ERROR;
  return status?.msg || message || PASSWORD_ERROR;
}

export function getOtpLoginError(thrown: unknown): LoginErrorMessage {
  const { status, result, message } = asRefusal(thrown);
  if (Number(status?.code) === 400) return result?.msg || OTP_ERROR;
  return status?.msg || status?.ex || message || OTP_ERROR;
}

export function getOtpRequestError(thrown: unknown): string {
  const { error, message } = asRefusal(thrown);
  return error || message || OTP_REQUEST_ERROR;
}

/** For a list that could not be fetched or shortened. */
export const getSessionsError = (thrown: unknown) => messageOf(thrown) ?? FETCH_ACTIVE_SESSIONS_ERROR_MESSAGE;
