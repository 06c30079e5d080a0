import { onDelivery } from '@/platform/browser/platformDouble';
import type { BackButton } from './types';

/** In the order in which they are asked. */
let listeners: (() => unknown)[] = [];

const remover = (listener: () => unknown) => () => {
  listeners = listeners.filter((other) => other !== listener);
};

export const onBackButton: BackButton['onBackButton'] = (listener) => {
  listeners = [listener, ...listeners];
  return remover(listener);
};

const topDialog = () => [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);
const hasModal = () => document.querySelector('[aria-modal="true"][role="dialog"]') !== null;

/** As on a phone, a dialog or a modal gets the key before any screen. Tells whether anybody took it. */
function press(): boolean {
  const dialog = topDialog();
  if (dialog) {
    if (dialog.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close();
    return true;
  }
  if (hasModal()) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    return true;
  }
  return listeners.some((listener) => listener() !== false);
}

onDelivery('backKey', press);

// Dialogs close on Escape by themselves as it goes down, modals as it comes up. So whose the key is, is decided as it
// goes down, and it acts as it comes up: else it would close the modal that it has just opened.
let isEscapeOurs = false;

function onKeyDown({ key, repeat, isComposing }: KeyboardEvent): void {
  if (key !== 'Escape') keepSpareEntry();
  else if (!repeat) isEscapeOurs = !isComposing && !topDialog() && !hasModal();
}

function onKeyUp(event: KeyboardEvent): void {
  if (event.key !== 'Escape' || !isEscapeOurs) return;
  isEscapeOurs = false;
  event.stopPropagation();
  press();
}

const isOnSpareEntry = () => history.state?.isSpare === true;

/** The browser's Back takes this entry instead of the page. Browsers skip entries that were made without a gesture. */
function keepSpareEntry(): void {
  if (!isOnSpareEntry()) history.pushState({ isSpare: true }, '');
}

/** Returns to the spare entry for the next press, or leaves the page when there was nothing to go back to. */
function onHistoryMove(): void {
  if (!isOnSpareEntry()) history.go(press() ? 1 : -1);
}

/** From here on the browser's Back and Escape are the back key. */
export const onDeclinedBackButton: BackButton['onDeclinedBackButton'] = (goBack) => {
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  addEventListener('keydown', onKeyDown, options);
  addEventListener('keyup', onKeyUp, options);
  addEventListener('pointerup', keepSpareEntry, options);
  addEventListener('popstate', onHistoryMove, options);
  listeners = [...listeners, goBack];
  return () => {
    listening.abort();
    remover(goBack)();
  };
};
