import { watchSession } from '@/core/http/sessionEra';

const PAUSE = 5000;

/**
 * Reads at once and then after each pause, until a read says that it has found what is awaited. One that fails only
 * uses up a turn. "abandoned" means that the run or the session has ended meanwhile.
 */
export async function poll(reads: number, isOver: () => boolean, read: () => Promise<boolean>) {
  const hasSessionEnded = watchSession();
  const isAbandoned = () => isOver() || hasSessionEnded();
  for (let turn = 1; !isAbandoned(); turn += 1) {
    if (await read().catch(() => false)) return 'found';
    if (turn === reads) break;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  return isAbandoned() ? 'abandoned' : 'exhausted';
}
