import { getConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { isSessionExpired } from '@/core/http/envelope';
import { getUserByTokenAPI } from './getUserByToken';

/** For requests that end this phone's session, when their answer is lost: asks without the alert of an expired session. */
export async function askIfSessionEnded(): Promise<boolean> {
  try {
    await getUserByTokenAPI({ token: getConfig().token });
    return false;
  } catch (failure) {
    if (isCancelled(failure)) throw failure;
    return isSessionExpired(failure);
  }
}
