/*
 * Sends a batch of background fetches once both the go-ahead and an account id are there.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getGeofenceType } from '@/features/data/geofenceList/state/geofence';
import { catalogueFetches } from '@/features/data/specifications/module';
import { getIdeviceList } from '@/features/monitoring/devices/state/idevice';
import { getUptimeFilters } from '@/features/shared/filters/state/filters';

/** Fetches the catalogues and the list of devices, once. No card shows them, so they can wait. */
export function useCatalogues(isDue: boolean): void {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  // A ref, since changing it needs no render. It is set only when the fetches go out, so early
  // runs don't use up the one chance, and a later change of account doesn't send them again.
  const wasSent = useRef(false);
  useEffect(() => {
    if (!isDue || !accountId || wasSent.current) return;
    wasSent.current = true;
    for (const action of [...catalogueFetches(), getGeofenceType({}), getUptimeFilters(), getIdeviceList()])
      dispatch(action);
  }, [dispatch, isDue, accountId]);
}
