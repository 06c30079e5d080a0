import { isOrtexBuild } from '@/core/env/variants';
import type { UserRecord } from '@/core/records/user';
import { identifySentryUser } from '@/features/services/session/identifySentryUser';
import type { AnalyticsClient } from '@/platform/analytics/types';
import type { DeviceFacts } from './deviceFacts';

const describeUser = ({ firstName, lastName, email, accountId, type }: UserRecord) => ({
  $first_name: firstName,
  $last_name: lastName,
  $email: email,
  account_id: accountId || '',
  user_type: type,
  'marsolv-client': isOrtexBuild ? 'ortex_app' : 'marsolv_app',
});

const describeDevice = ({ displaySize, ...facts }: DeviceFacts) => ({
  device_name: facts.deviceName,
  device_model: facts.deviceModel,
  cpu: facts.cpu,
  Ram: facts.totalMemory,
  free_storage: facts.freeStorage,
  total_storage: facts.totalROM,
  display: displaySize.physicalSize,
  display_size: `${displaySize.width}x${displaySize.height}`,
  display_Resolution: `${displaySize.resolutionWidth}x${displaySize.resolutionHeight}`,
});

/** Crash reports and analytics name this person from here on; a login also tells of the phone. */
export function identifyUser(
  user: UserRecord,
  analytics: AnalyticsClient | undefined,
  loginDevice?: DeviceFacts,
): void {
  identifySentryUser(user);
  if (!analytics) return;
  analytics.identify(user.id);
  if (loginDevice) analytics.track('AppV2: Login');

  const properties = { ...describeUser(user), ...(loginDevice && describeDevice(loginDevice)) };
  const people = analytics.getPeople();
  for (const [name, value] of Object.entries(properties)) people.set(name, value);
}
