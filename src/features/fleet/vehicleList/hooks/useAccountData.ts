import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { isParentUser } from '@/core/access/users';
import {
  useAccountInConfig,
  useCurrentAccountIdInConfig,
  useUserInConfig,
} from '@/core/config/ConfigProvider';
import { fetchAccountConfig } from '@/features/customers/accounts/state/accountConfig';
import { accountList } from '@/features/data/accountList/state/accountList';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { useListRouteParams } from './useListRouteParams';

/** Stays as it was when a later visit's params don't name it. */
function useCancelFlag(): boolean {
  const given = useListRouteParams()?.cancelFetchAccounts;
  const [flag, setFlag] = useState(given ?? false);
  if (given !== undefined && given !== flag) setFlag(given);
  return given ?? flag;
}

/** Fetches what the screens of an account rely on, and empties the list when another person or account takes it over. */
export function useAccountData(isRestDue: boolean): void {
  const dispatch = useDispatch();
  const user = useUserInConfig();
  // The record itself is replaced whenever the person saves a setting.
  const userId = user?.id;
  const isParent = isParentUser(user);
  const chosenAccountId = useAccountInConfig()?.accountId;
  const accountId = useCurrentAccountIdInConfig();
  const isCancelled = useCancelFlag();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another account is a reason to begin anew
  useEffect(() => {
    if (isCancelled) return;
    if (userId && !isParent) dispatch(accountList({ refreshAccountState: true }));
    dispatch(resetVehicleList());
  }, [dispatch, userId, isParent, isCancelled, chosenAccountId]);

  useEffect(() => {
    if (!userId || !accountId) return;
    // A card names its vehicle's make and model.
    dispatch(getSpecsList({}));
    dispatch(fetchAccountConfig());
  }, [dispatch, userId, accountId]);

  useEffect(() => {
    if (isRestDue && userId && accountId) dispatch(getGeofenceList());
  }, [dispatch, isRestDue, userId, accountId]);
}
