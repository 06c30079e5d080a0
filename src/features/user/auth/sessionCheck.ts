import { type TokenCheck, validateStoredToken } from '@/features/services/session/api/validateStoredToken';
import { getLaunchLink } from '@/features/user/deepLinking/getLaunchLink';

let sentAhead: Promise<TokenCheck | undefined> | undefined;

async function checkUnlessLinked(ready: Promise<void>): Promise<TokenCheck | undefined> {
  await ready;
  // A start by link looks into the session by itself.
  return (await getLaunchLink()) ? undefined : validateStoredToken();
}

/** Lets the answer travel while the first screen is still being drawn. */
export function sendSessionCheckAhead(ready: Promise<void>): Promise<TokenCheck | undefined> {
  sentAhead = checkUnlessLinked(ready);
  return sentAhead;
}

/** The check that was sent ahead counts only once: sessions change. */
export function takeSessionCheck(): Promise<TokenCheck | undefined> | undefined {
  const check = sentAhead;
  sentAhead = undefined;
  return check;
}
