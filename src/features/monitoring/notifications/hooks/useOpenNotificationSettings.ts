import { useUserInConfig } from '@/core/config/ConfigProvider';
import { navigate } from '@/core/navigation/navigation';
import { useOwnAccountValue } from '@/core/store/selectors';
import { editsForOthers } from '../access';
import { useCurrentNotificationsAccount } from './useCurrentNotificationsAccount';

export function useOpenNotificationSettings() {
  const user = useUserInConfig();
  const chosenName = useOwnAccountValue('displayName');
  const listedName = useOwnAccountValue('display_name');
  const { setCurrentAccount, setCurrentAccountId } = useCurrentNotificationsAccount();

  const openNotificationSettings = () => {
    // Whoever edits their own does so in the account that they work in now, not in that of the last visit.
    setCurrentAccount(null);
    setCurrentAccountId('');
    if (editsForOthers(user)) navigate('NotificationSettingsScreen');
    else navigate('NotificationSettingsFiltersScreen', { currentAccountLabel: chosenName || listedName });
  };
  return { openNotificationSettings };
}
