import { setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { getAppReleaseVersion } from '@/core/env/release';
import { redactSecrets } from '@/core/http/redactSecrets';
import { registerRoutes } from '@/core/navigation/routeRegistry';
import { appStorage } from '@/core/storage/appStorage';
import { sendSessionCheckAhead } from '@/features/user/auth/sessionCheck';
import { reportError, startCrashReporting } from '@/platform/crashReporting';
import { adaptToMouse } from '@/platform/desktop';
import { declareFonts } from '@/platform/fonts';
import { keepSplashScreen } from '@/platform/splashScreen';
import { startSupportChat } from '@/platform/supportChat';
import { silenceGlyphs } from '@/ui/icons/silenceGlyphs';
import { ROUTE_TABLE } from '../navigation/routeTable';
import { askForFirstCards } from './askForFirstCards';
import { restoreLanguage } from './restoreLanguage';

/** Never reported: nearly all of these are failures of the connection, which no release of the app can mend. */
const IGNORED_ERRORS = [
  'Non-Error exception captured',
  'Network request failed',
  'Network Error',
  'TypeError: Network request failed',
  'TypeError: Network Error',
];

/** Everything that must happen before the first screen, in this order. */
export function startUp(): void {
  // The store would load the inspector too, but only after the session check below, which it is to show.
  if (__DEV__) require('@/core/store/devInspector');
  startCrashReporting({
    dsn: buildConfig.SENTRY_DSN,
    release: getAppReleaseVersion(),
    ignoreErrors: IGNORED_ERRORS,
    redact: redactSecrets,
  });
  keepSplashScreen();
  adaptToMouse();
  silenceGlyphs();
  registerRoutes(ROUTE_TABLE);
  declareFonts();
  startSupportChat({
    appId: buildConfig.FRESHCHAT_APP_ID,
    appKey: buildConfig.FRESHCHAT_APP_KEY,
    domain: buildConfig.FRESHCHAT_DOMAIN,
  });
  // The session check below reads the saved login token from this storage.
  setConfig({ storage: appStorage, baseUrl: buildConfig.BASE_URL });
  // Every request names the language, so the check waits for the one that was chosen on this phone.
  sendSessionCheckAhead(restoreLanguage())
    .then((check) => {
      if (check?.valid) askForFirstCards(check.result.user);
    })
    .catch(reportError);
}
