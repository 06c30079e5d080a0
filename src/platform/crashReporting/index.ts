import * as Sentry from '@sentry/react-native';
import { redactTexts } from './redactTexts';
import type { CrashReporting } from './types';

export const startCrashReporting: CrashReporting['startCrashReporting'] = ({ redact, ...options }) => {
  if (!options.dsn) return;
  Sentry.init({
    ...options,
    beforeSend: (event) => redactTexts(event, redact),
    beforeBreadcrumb: (breadcrumb) => redactTexts(breadcrumb, redact),
  });
};

export const setCrashUser: CrashReporting['setCrashUser'] = (user) => Sentry.setUser(user);
export const setCrashTags: CrashReporting['setCrashTags'] = (tags) => Sentry.setTags(tags);
export const reportError: CrashReporting['reportError'] = (error) => void Sentry.captureException(error);
