import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

/**
 * The drawer's history outlives a change of account, so "back" can lead to a vehicle of the account before. Such an
 * entry is passed over.
 */
export function useLeaveWithAccount(enteredAt: number | undefined): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const accountId = useCurrentAccountIdInConfig();
  const [entry, setEntry] = useState({ enteredAt, accountId });
  if (entry.enteredAt !== enteredAt) setEntry({ enteredAt, accountId });
  const mustLeave = isFocused && entry.accountId !== accountId;

  useLayoutEffect(() => {
    if (mustLeave) navigation.goBack();
  }, [mustLeave, navigation]);
}
