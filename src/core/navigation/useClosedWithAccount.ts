import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

/**
 * A tapped push can change the account under an open screen, which would then send one account's estimate, billing
 * details or cancellation in the name of another. Such a screen closes as soon as it is on top.
 */
export function useClosedWithAccount(): void {
  const navigation = useNavigation();
  const accountId = useCurrentAccountIdInConfig();
  const [openedFor] = useState(accountId);
  useFocusEffect(
    useCallback(() => {
      if (accountId !== openedFor && navigation.canGoBack()) navigation.goBack();
    }, [accountId, openedFor, navigation]),
  );
}
