import * as Sentry from '@sentry/react-native';
import { redactTexts } from './redactTexts';
import type { CrashReporting } from './types';

/** iOS's own notes of requests would reach the reports of native crashes unredacted. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

export const startCrashReporting: CrashReporting['startCrashReporting'] = ({ redact, ...options }) => {
  if (!options.dsn) return;
  Sentry.init({
    ...options,
    ...NATIVE_OPTIONS,
    beforeSend: (event) => redactTexts(event, redact),
    beforeBreadcrumb: (breadcrumb) => redactTexts(breadcrumb, redact),
  });
};

export const setCrashUser: CrashReporting['setCrashUser'] = (user) => Sentry.setUser(user);
export const setCrashTags: CrashReporting['setCrashTags'] = (tags) => Sentry.setTags(tags);
export const reportError: CrashReporting['reportError'] = (error) => void Sentry.captureException(error);
