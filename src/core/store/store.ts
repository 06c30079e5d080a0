import { onSessionEnd } from '@/core/http/sessionEra';
import { reportError } from '@/platform/crashReporting';
import { createAppStore } from './createAppStore';
import { sessionEnded } from './sessionEnded';

/** The one store of the app. */
export const store = createAppStore(reportError);

onSessionEnd(() => store.dispatch(sessionEnded()));
