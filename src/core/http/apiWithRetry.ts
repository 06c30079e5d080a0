import { isCancelled, loggedOutError } from './client';
import { watchSession } from './sessionEra';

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
  const hasSessionEnded = watchSession();
  for (let tries = 1; ; tries += 1) {
    try {
      return await request();
    } catch (failure) {
      if (isCancelled(failure) || isOver()) throw failure;
      if (tries === TRIES) throw new Error('API request failed');
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      // A logout during the pause finds no request to cancel.
      if (hasSessionEnded()) throw loggedOutError();
      if (isOver()) throw failure;
    }
  }
}
