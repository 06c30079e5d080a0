import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { isParentUser } from '@/core/access/users';
import { useAccountInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { selectOwnAccount } from '@/features/data/accountList/state/accountList';

/**
 * What dealers, makers and parent customers see depends on their account's place among the others, which a login
 * doesn't tell. Selects their own account, and says whether the fleet can be asked for. Needs the account module.
 */
export function useOwnAccount(): { isAccountReady: boolean } {
  const dispatch = useDispatch();
  const user = useUserInConfig();
  const account = useAccountInConfig();
  const needsAccount = isParentUser(user) && Boolean(user?.accountId);
  // After a failed request only the id is known, and each return to the screen asks again.
  const isMissing = needsAccount && !account?.type;

  useFocusEffect(
    useCallback(() => {
      if (isMissing) dispatch(selectOwnAccount());
    }, [isMissing, dispatch]),
  );

  return { isAccountReady: !needsAccount || Boolean(account) };
}
