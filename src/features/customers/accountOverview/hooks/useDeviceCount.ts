import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getDeviceCount } from '@/features/customers/visits/state/amCheckin';

/** The size of the current account's fleet, and its devices, which it fetches. */
export function useDeviceCount() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const count = useStateAtPath('amCheckin.deviceCount');
  const fleetSize = useOwnAccountValue('fleet_size');

  const load = useCallback(() => {
    if (accountId) dispatch(getDeviceCount({ accountId }));
  }, [dispatch, accountId]);
  useEffect(load, [load]);

  // Until the request is out, the stored count is that of the account before.
  const devicesLoading = Boolean(accountId) && (count?.accountId !== accountId || Boolean(count?.loading));
  return {
    fleetSize,
    devices: count?.data,
    devicesLoading,
    /** Given after a failed request only. */
    onTryAgain: count?.hasFailed ? load : undefined,
  };
}
