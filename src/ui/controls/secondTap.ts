import { isE2eTestRun } from '@/core/env/variants';

/** Milliseconds within which the second tap of a double tap comes. */
const DOUBLE_TAP = 400;

let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setTimer(next: typeof timer) {
  timer = next;
  for (const listener of [...listeners]) listener();
}

/** Takes the presses for a moment: what has just appeared, moved or been uncovered would get one meant for another. */
export function shieldFromSecondTap(): void {
  if (isE2eTestRun) return;
  clearTimeout(timer);
  setTimer(setTimeout(() => setTimer(undefined), DOUBLE_TAP));
}

/** For a button whose press moves others under the finger: what it removes would take the next one along. */
export const shielding =
  <Given extends unknown[]>(press: (...given: Given) => unknown) =>
  (...given: Given): void => {
    shieldFromSecondTap();
    press(...given);
  };

export const pressShield = {
  isUp: () => timer !== undefined,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
