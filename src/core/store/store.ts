import { reportError } from '@/platform/crashReporting';
import { createAppStore } from './createAppStore';

/** The one store of the app. */
export const store = createAppStore(reportError);
