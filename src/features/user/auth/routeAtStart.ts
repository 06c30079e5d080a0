import { isSessionExpired } from '@/core/http/envelope';
import { navigationRef, resetTo } from '@/core/navigation/navigation';
import { validateStoredToken } from '@/features/services/session/api/validateStoredToken';
import i18n from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { getReachability } from '@/platform/network';
import { hideSplashScreen } from '@/platform/splashScreen';
import { forgetExpiredSession } from './forgetPerson';
import { resumeSession } from './resumeSession';
import { takeSessionCheck } from './sessionCheck';

/** Milliseconds. A check that took longer to fail had a network, and would only take as long again. */
const QUICK_FAILURE = 5000;

/** Goes on where the saved session left off, or to the login when there is none that still stands. */
export async function routeAtStart(analytics: AnalyticsClient | undefined): Promise<void> {
  const sentAhead = takeSessionCheck();
  if ((await getReachability().catch(() => null)) !== true) {
    // Android draws no dialog over its splash screen.
    hideSplashScreen();
    showNativeAlert(i18n.t('No Internet'), i18n.t('Please check your internet connection and try again'), [
      { text: i18n.t('Retry'), onPress: () => void routeAtStart(analytics) },
    ]);
    return;
  }
  const reachableSince = Date.now();
  const early = await sentAhead;
  // A check that was sent before the phone had its network says nothing about the session.
  const wasTooEarly = early?.valid === null && Date.now() - reachableSince < QUICK_FAILURE;
  const check = early && !wasTooEarly ? early : await validateStoredToken();
  // Any other refusal is the back end's own trouble, and the next start may find the session as it was.
  if (check.valid === false && isSessionExpired(check.error)) await forgetExpiredSession(analytics);
  // A link that came meanwhile leads elsewhere.
  if (navigationRef.getCurrentRoute()?.name !== 'SplashScreen') return;
  const user = check.valid ? check.result.user : undefined;
  if (user) resumeSession(user, analytics);
  else resetTo('LoginScreen');
  hideSplashScreen();
}
