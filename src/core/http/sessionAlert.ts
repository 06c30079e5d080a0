import { showNativeAlert } from '@/platform/alert';
import { restartApp } from '@/platform/restart';

const QUIET_TIME = 10_000;
let lastShownAt = 0;

/** Several requests learn of an expired session at once; one alert says it. */
export function showAlert(): void {
  const now = Date.now();
  if (now - lastShownAt <= QUIET_TIME) return;
  lastShownAt = now;
  showNativeAlert('Your session has expired.', 'Please login again.', [{ text: 'OK', onPress: restartApp }]);
}
