import { Refusal } from '../server/refusal';
import { DAY } from '../world/fleet/calendar';
import type { Period } from '../world/fleet/stretches';

const LONGEST = 800 * DAY;

/** The period between two times of an address, in milliseconds, as far as it has happened by now. */
export function periodOf({ from = '', to = '' }: { from?: string; to?: string }, now: number): Period {
  if (!/^\d+$/.test(from) || !/^\d+$/.test(to)) throw new Refusal(400, 'not a period');
  const end = Math.min(Number(to), now);
  return { from: Math.min(end, Math.max(Number(from), end - LONGEST)), to: end };
}
