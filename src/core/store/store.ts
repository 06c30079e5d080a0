import { onConfigUpdate } from '@/core/config/configStore';
import { onSessionEnd } from '@/core/http/sessionEra';
import { reportError } from '@/platform/crashReporting';
import { accountChanged } from './accountChanged';
import { createAppStore } from './createAppStore';
import { sessionEnded } from './sessionEnded';

// An import would put the inspector into releases too.
if (__DEV__) require('./devInspector');

/** The one store of the app. */
export const store = createAppStore(reportError);

onSessionEnd(() => {
  store.dispatch(sessionEnded());
  store.endRetention();
});

onConfigUpdate((_, { oldConfig, newConfig: { accountId } }) => {
  if (accountId !== oldConfig.accountId) store.dispatch(accountChanged({ accountId }));
});
