import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

/**
 * The drawer's history outlives a change of account, so "back" can lead to a vehicle of the account before. Such an
 * entry is passed over. `openedIn` comes with the route, since the screen itself is built anew for another account.
 */
export function useLeaveWithAccount(openedIn: string | null | undefined): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const accountId = useCurrentAccountIdInConfig();
  const mustLeave = isFocused && openedIn !== undefined && openedIn !== accountId;

  useLayoutEffect(() => {
    // What changed the account may have left this screen too, before a render: "back" would then leave the next one.
    if (mustLeave && navigation.isFocused()) navigation.goBack();
  }, [mustLeave, navigation]);
}
