import { useEffect, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getVehicleCount } from '../api/getVehicleCount';

/** The size of the current account's fleet; 0 until it is known. */
export function useVehicleCount(): number {
  const accountId = useCurrentAccountIdInConfig();
  const [counted, setCounted] = useState<{ accountId: string; count: number }>();

  useEffect(() => {
    if (!accountId) return;
    const request = new AbortController();
    getVehicleCount(accountId, request.signal)
      .then((count) => !request.signal.aborted && setCounted({ accountId, count }))
      // Without a number the fleet counts as an ordinary one.
      .catch(() => {});
    return () => request.abort();
  }, [accountId]);

  return counted && counted.accountId === accountId ? counted.count : 0;
}
