import { reportError } from '@/platform/crashReporting';

/** Each end of a session, by whatever way, closes an era. What was begun in one is not finished in the next. */
let era = 0;
const listeners = new Set<() => void>();

/** Gives a function that tells whether the session of this moment has ended since. */
export function watchSession(): () => boolean {
  const watched = era;
  return () => era !== watched;
}

/** How a feature forgets its person: connections, caches, timers. Gives the function that ends the listening. */
export function onSessionEnd(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function closeEra(): void {
  era += 1;
  for (const listener of [...listeners]) {
    try {
      listener();
    } catch (error) {
      reportError(error);
    }
  }
}
