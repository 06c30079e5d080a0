import { pause } from '@/core/shared/pause';
import { loggedOutError } from './client';
import { watchSession } from './sessionEra';

/** A logout meanwhile finds no request to cancel, so the pause fails in its place. */
export async function pauseInSession(milliseconds: number): Promise<void> {
  const hasSessionEnded = watchSession();
  await pause(milliseconds);
  if (hasSessionEnded()) throw loggedOutError();
}
