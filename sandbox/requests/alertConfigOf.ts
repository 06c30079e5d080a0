import type { SignedInCall } from '../server/endpoint';
import { ALL_FENCES } from '../world/notificationPreferences';

/** An account's alert rules, together with who gets each type of alert. Deleted geofences have no subscribers. */
export function alertConfigOf(accountId: string, { region, person }: SignedInCall<unknown, unknown>) {
  const { byType, byFence } = region.preferences.recipientsIn(accountId);
  const config = { ...region.alertRules.get(accountId) };
  for (const [type, users] of Object.entries(byType)) config[type] = Object.assign({ users }, config[type]);
  const fences = Object.entries(byFence)
    .filter(([id]) => id === ALL_FENCES || region.geofences.of({ person, accountId }).has(id))
    .map(([id, users]) => [id, { users }]);
  return { ...config, geofence: Object.fromEntries(fences) };
}
