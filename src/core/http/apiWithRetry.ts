import { isCancelled } from './client';
import { pauseInSession } from './pauseInSession';

const TRIES = 5;
const PAUSE = 2000;

/**
 * Tries a request five times, two seconds apart. A cancellation ends the tries and is passed on; so is the last
 * failure once `isOver` says that nobody waits any more.
 */
export async function apiWithRetry<Answer>(
  request: () => Promise<Answer>,
  isOver: () => boolean = () => false,
): Promise<Answer> {
  for (let tries = 1; ; tries += 1) {
    try {
      return await request();
    } catch (failure) {
      if (isCancelled(failure) || isOver()) throw failure;
      if (tries === TRIES) throw new Error('API request failed');
      await pauseInSession(PAUSE);
      if (isOver()) throw failure;
    }
  }
}
