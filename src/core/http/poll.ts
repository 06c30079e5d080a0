import { pause } from '@/core/shared/pause';
import { watchSession } from './sessionEra';

interface Rhythm {
  /** Milliseconds between two reads. */
  every: number;
  /** Without a limit when absent. */
  reads?: number;
  /** Whether nobody waits any more. */
  isOver?: () => boolean;
}

/**
 * Reads at once and then after each pause, until a read gives what is awaited. Gives nothing after the last read, nor
 * once nobody waits or the session has ended. A read that fails ends it.
 */
export async function poll<Found>(
  read: () => Promise<Found | undefined>,
  { every, reads = Number.POSITIVE_INFINITY, isOver = () => false }: Rhythm,
): Promise<Found | undefined> {
  const hasSessionEnded = watchSession();
  for (let turn = 1; !isOver() && !hasSessionEnded(); turn += 1) {
    const found = await read();
    if (found !== undefined || turn === reads) return found;
    await pause(every);
  }
  return undefined;
}
