import { recordCall } from '@/platform/browser/platformDouble';
import type { CrashReporting } from './types';

export const startCrashReporting: CrashReporting['startCrashReporting'] = ({ dsn, release, ignoreErrors }) =>
  recordCall('crashReporting', 'startCrashReporting', { dsn, release, ignoreErrors });

export const setCrashUser: CrashReporting['setCrashUser'] = (user) =>
  recordCall('crashReporting', 'setCrashUser', user);

export const setCrashTags: CrashReporting['setCrashTags'] = (tags) =>
  recordCall('crashReporting', 'setCrashTags', tags);

/** Goes to the browser's console as an uncaught error does. */
export const reportError: CrashReporting['reportError'] = (error) => {
  recordCall('crashReporting', 'reportError', error);
  globalThis.reportError?.(error);
};
