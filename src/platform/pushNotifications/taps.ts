import type { OpenedHandler } from './types';

let handler: OpenedHandler | undefined;
/** The tap that started the app, or brought its screens back: it comes before they stand. */
let waiting: { additionalData: unknown } | undefined;
let isSignedOut = false;

export function reportTap(additionalData: unknown): void {
  if (handler) handler(additionalData);
  else if (!isSignedOut) waiting = { additionalData };
}

export function setTapHandler(next: OpenedHandler | undefined): void {
  handler = next;
  if (!next) return;
  isSignedOut = false;
  // The caller is still mounting, and the screens beside it with it.
  if (waiting) setTimeout(passWaitingTap);
}

function passWaitingTap(): void {
  const tap = waiting;
  waiting = undefined;
  if (tap) reportTap(tap.additionalData);
}

/** Until the next handler is set: one person's push opens nothing for whoever signs in after them. */
export function ignoreTaps(): void {
  handler = undefined;
  waiting = undefined;
  isSignedOut = true;
}
