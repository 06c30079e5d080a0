import { useStore } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import { getShowableString } from '@/core/format/text';
import type { UserRecord } from '@/core/records/user';
import type { AppState } from '@/core/store/appState';
import { getUsersByIds } from '@/features/data/users/api/getUsersByIds';
import { type AlertUser, setAlertUser } from '@/features/data/users/state/user';
import { loadUsers } from '@/features/shared/filters/catalogue/optionLoaders';
import { refreshAccounts } from '../refreshAccounts';
import { useOnFocus } from './useOnFocus';

const withLabel = (user: UserRecord): AlertUser => ({
  ...user,
  label: [user.firstName, user.lastName].map((name) => getShowableString(name ?? '', false)).join(' '),
});

/** As the back end has them now. Its list names only the account's own people, and so not a parent customer. */
async function findAlertUser(user: UserRecord): Promise<AlertUser | undefined> {
  const { account, accountId } = getConfig();
  const ownId = String(user._id ?? user.id);
  const options = await loadUsers(user.username ?? '', account?.accountId || accountId, {
    marsolvUsers: undefined,
  });
  const listed = options.find(({ id }) => id === ownId);
  if (listed) return listed;
  const [record] = await getUsersByIds([ownId]);
  return record && withLabel(record);
}

/** Whenever the screen comes to the front, the signed-in user becomes the one whose preferences the settings show. */
export function useOwnAlertUser(): void {
  const store = useStore<AppState>();

  useOnFocus(() => {
    const { user } = getConfig();
    if (!user || user.is_marsolv_user) return;
    const readHeld = () => store.getState().user?.currentAlertUser;
    // Until the search answers, the app's own record serves: a save without a user would change nothing and seem done.
    if (!readHeld()) store.dispatch(setAlertUser(withLabel(user)));
    const held = readHeld();
    findAlertUser(user).then(
      (found) => {
        // A save, or the choice of somebody else, is newer than this answer.
        if (found && readHeld() === held) store.dispatch(setAlertUser(found));
      },
      () => {},
    );
    void refreshAccounts(store);
  });
}
