import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import { getShowableString } from '@/core/format/text';
import type { UserRecord } from '@/core/records/user';
import { accountList } from '@/features/data/accountList/state/accountList';
import { type AlertUser, setAlertUser } from '@/features/data/users/state/user';
import { loadUsers } from '@/features/shared/filters/catalogue/optionLoaders';
import { editsForOthers } from '../access';
import { useOnFocus } from './useOnFocus';

/** The record of the sign-in may be days old, so it serves only where the user list doesn't hold the user. */
async function findAlertUser(user: UserRecord): Promise<AlertUser> {
  const { account, accountId } = getConfig();
  const options = await loadUsers(user.username ?? '', account?.accountId || accountId, {
    marsolvUsers: undefined,
  });
  const label = [user.firstName, user.lastName].map((name) => getShowableString(name ?? '', false)).join(' ');
  return options.find(({ id }) => id === (user._id ?? user.id)) ?? { ...user, label };
}

/** Whenever the screen comes to the front, the signed-in user becomes the one whose preferences the settings show. */
export function useOwnAlertUser(): void {
  const dispatch = useDispatch();
  const navigation = useNavigation();

  useOnFocus(() => {
    const { user } = getConfig();
    if (!user || user.is_marsolv_user) return;
    findAlertUser(user).then(
      (found) => {
        // A late answer must not take the place of somebody whom a maker's staff have picked since.
        if (navigation.isFocused() || !editsForOthers(user)) dispatch(setAlertUser(found));
      },
      () => {},
    );
    dispatch(accountList());
  });
}
