import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { catalogueFetches } from '@/features/data/specifications/module';
import { getIdeviceList } from '@/features/monitoring/devices/state/idevice';

/** Fetches the catalogues of specifications and the list of devices, once. No card shows them, so they can wait. */
export function useCatalogues(isDue: boolean): void {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const wasSent = useRef(false);
  useEffect(() => {
    if (!isDue || !accountId || wasSent.current) return;
    wasSent.current = true;
    for (const action of [...catalogueFetches(), getIdeviceList()]) dispatch(action);
  }, [dispatch, isDue, accountId]);
}
