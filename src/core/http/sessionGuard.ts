import { getConfig } from '@/core/config/configStore';
import { loggedOutError } from './client';
import { isSessionExpired } from './envelope';
import { showAlert } from './sessionAlert';

/** That the session has expired is an answer to these: one asks for it, the other ends what has ended. */
const EXPECTS_EXPIRY = /v2\/user\/(getbytoken|logout)\b/;

/**
 * Stands around a request to the back end, which would call a missing token an expired session. A caller who hands
 * over the token of a session that has ended, which is none, is cancelled before anything is sent. Gives the check of
 * the answer.
 */
export function guardSession(url: string, token: string | null | undefined): (answer: unknown) => void {
  const hasToken = Boolean(token || getConfig().token);
  if (token !== undefined && !hasToken) throw loggedOutError();
  return (answer) => {
    if (hasToken && isSessionExpired(answer) && !EXPECTS_EXPIRY.test(url)) showAlert();
  };
}
