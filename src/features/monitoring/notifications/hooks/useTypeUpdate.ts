import { getFencesOf } from '../geofenceSubscriptions';
import type { Subject } from '../typeSettings';
import type { UserNotificationUpdate } from '../types';
import { useAlertUser } from './useAlertUser';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';
import { useNotificationUpdate } from './useNotificationUpdate';

/** Saves a user's preferences for alert types, and tells whether it went well. */
export function useTypeUpdate() {
  const { update } = useNotificationUpdate();
  const { user } = useAlertUser();
  const { currentAccountId: accountId, readAccount } = useCurrentNotificationsAccount();

  return (types: readonly string[], makeBody: (subject: Subject) => UserNotificationUpdate) => {
    async function makeCurrentBody() {
      // An update names the user's geofences. Read them afresh, or it would undo what was changed since the screen opened.
      const account = types.includes('geofence') ? await readAccount(accountId) : null;
      return makeBody({ user, accountId, fences: getFencesOf(account, user?.id) });
    }
    return update({ accountId, body: makeCurrentBody() });
  };
}
