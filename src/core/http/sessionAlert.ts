import i18n from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { whenNoPhoneDialogIsOpen } from '@/platform/phoneDialogs';
import { restartApp } from '@/platform/restart';

const QUIET_TIME = 10_000;
let lastShownAt = 0;
let cleanUp: (() => Promise<void>) | undefined;

/** Sets what clears an expired session away before the app starts anew. */
export function setExpiryCleanUp(next: typeof cleanUp): void {
  cleanUp = next;
}

async function startAnew(): Promise<void> {
  try {
    await cleanUp?.();
  } finally {
    restartApp();
  }
}

/** Several requests learn of an expired session at once; one alert says it. */
export function showAlert(): void {
  const now = Date.now();
  if (now - lastShownAt <= QUIET_TIME) return;
  lastShownAt = now;
  showNativeAlert(i18n.t('Your session has expired.'), i18n.t('Please login again.'), [
    // The alert shows above a share sheet too, and an iPhone would start anew under what is left of it.
    { text: 'OK', onPress: () => whenNoPhoneDialogIsOpen(startAnew) },
  ]);
}
