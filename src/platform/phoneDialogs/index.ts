import { AppState, Platform } from 'react-native';

/** Milliseconds that a share sheet or a checkout needs to leave after its answer. */
const LEAVES_WITHIN = 500;
const LOOKS_EVERY = 50;

const pause = (duration: number) => new Promise<void>((resolve) => setTimeout(resolve, duration));

let leavingModals = 0;
let openDialogs = 0;
let waiting: (() => void)[] = [];

/** Keeps phone dialogs waiting until the returned function is called, when the modal has left the screen. */
export function noteLeavingModal(): () => void {
  leavingModals += 1;
  return () => {
    leavingModals -= 1;
  };
}

/**
 * Opens something of the phone's own, such as its share sheet. An iPhone presents it by the topmost modal: whatever
 * closes that one takes it away instead, and leaves an empty modal that takes every touch. In the background it presents
 * nothing, and never answers.
 */
export async function openPhoneDialog<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  if (Platform.OS !== 'ios') return open();
  openDialogs += 1;
  try {
    while (leavingModals > 0 || AppState.currentState === 'background') await pause(LOOKS_EVERY);
    return await open();
  } finally {
    await pause(LEAVES_WITHIN);
    openDialogs -= 1;
    // Whoever opened it goes on first: a payment is verified before a push leads elsewhere.
    setTimeout(runWaiting);
  }
}

function runWaiting(): void {
  while (openDialogs === 0 && waiting.length > 0) waiting.shift()?.();
}

/** For what closes modals unasked: it waits, in its turn, while something of the phone's own is open above them. */
export function whenNoPhoneDialogIsOpen(action: () => void): void {
  waiting.push(action);
  runWaiting();
}

/** At a logout: what waits was meant for the person who leaves. */
export function forgetWaiting(): void {
  waiting = [];
}
