import { getConfig } from '@/core/config/configStore';
import { loggedOutError } from './client';
import { isSessionExpired } from './envelope';
import { showAlert } from './sessionAlert';

/** These may learn that the session has expired without an alert: one asks just that, and a logout ends it anyway. */
const EXPECTS_EXPIRY = /v2\/user\/(getbytoken|logout)\b/;

/**
 * Call it before a request to the back end, and the function that it gives with the answer: that alerts the person once
 * the session has expired. A request that has outlived its session has no token left, which the back end would call an
 * expired session too; it is cancelled here, before it is sent.
 */
export function guardSession(url: string, token: string | null | undefined): (answer: unknown) => void {
  const hasToken = Boolean(token || getConfig().token);
  if (token !== undefined && !hasToken) throw loggedOutError();
  return (answer) => {
    if (hasToken && isSessionExpired(answer) && !EXPECTS_EXPIRY.test(url)) showAlert();
  };
}
