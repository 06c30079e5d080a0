import type { OpenedHandler } from './types';

let handler: OpenedHandler | undefined;
/** A tap that came before there were screens to follow it, such as the one that started the app. */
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
  // The screens are still mounting, and one of them is to be opened.
  if (waiting) setTimeout(passWaitingTap);
}

function passWaitingTap(): void {
  const tap = waiting;
  waiting = undefined;
  if (tap) reportTap(tap.additionalData);
}

/** For a logout: a push of the last person's opens nothing for the next one. Ends when a handler is set again. */
export function ignoreTaps(): void {
  handler = undefined;
  waiting = undefined;
  isSignedOut = true;
}
