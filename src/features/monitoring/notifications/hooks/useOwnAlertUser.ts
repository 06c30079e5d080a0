import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import { getShowableString } from '@/core/format/text';
import type { UserRecord } from '@/core/records/user';
import type { AppState } from '@/core/store/appState';
import { type AlertUser, setAlertUser } from '@/features/data/users/state/user';
import { loadUsers } from '@/features/shared/filters/catalogue/optionLoaders';
import { editsForOthers } from '../access';
import { refreshAccounts } from '../refreshAccounts';
import { useOnFocus } from './useOnFocus';

const withLabel = (user: UserRecord): AlertUser => ({
  ...user,
  label: [user.firstName, user.lastName].map((name) => getShowableString(name ?? '', false)).join(' '),
});

/** The record of the sign-in may be days old, so the user list comes first. */
async function findAlertUser(user: UserRecord): Promise<AlertUser> {
  const { account, accountId } = getConfig();
  const options = await loadUsers(user.username ?? '', account?.accountId || accountId, {
    marsolvUsers: undefined,
  });
  return options.find(({ id }) => id === (user._id ?? user.id)) ?? withLabel(user);
}

/** Whenever the screen comes to the front, the signed-in user becomes the one whose preferences the settings show. */
export function useOwnAlertUser(): void {
  const store = useStore<AppState>();
  const navigation = useNavigation();

  useOnFocus(() => {
    const { user } = getConfig();
    if (!user || user.is_marsolv_user) return;
    // Should the search be slow or fail, a save would name nobody and still be reported as done.
    if (!store.getState().user?.currentAlertUser) store.dispatch(setAlertUser(withLabel(user)));
    findAlertUser(user).then(
      (found) => {
        // A late answer must not take the place of somebody whom a maker's staff have picked since.
        if (navigation.isFocused() || !editsForOthers(user)) store.dispatch(setAlertUser(found));
      },
      () => {},
    );
    void refreshAccounts(store);
  });
}
