import { setConfig } from '@/core/config/configStore';
import { applyRegionMqttUrl } from '@/core/env/regions';
import type { UserRecord } from '@/core/records/user';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { identifyUser } from './identifyUser';
import { navigateOnLoginBasedOnUserType } from './navigateOnLogin';

/** Goes on in a saved session that the back end has confirmed. */
export function resumeSession(user: UserRecord, analytics: AnalyticsClient | undefined): void {
  if (user.id) identifyUser(user, analytics);
  applyRegionMqttUrl();
  if (user.accountId) setConfig({ accountId: user.accountId });
  navigateOnLoginBasedOnUserType(user);
}
