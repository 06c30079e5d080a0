/*
 * Runs two independent lookups for the vehicle list. The one for hubs follows the listed ids, and
 * the one for groups waits until the rest is due.
 */
import { useDeferredValue, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getGroupList } from '@/features/data/groups/state/groups';
import { getNearbyGeofencesToVehicles } from '@/features/maps/geofences/state/nearbyGeofences';
import { useGeofenceVids } from './useGeofenceVids';
import { useIsRestDue } from './useIsRestDue';

/** Fetches what belongs to the listed vehicles: their nearest hubs, and the groups of their tab. */
export function useListLookups(isOtvTab: boolean): void {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const isRestDue = useIsRestDue();
  const listed = useGeofenceVids();
  // The cards are painted first.
  const geoVids = useDeferredValue(listed.geoVids);
  // Deferred together with the ids, so that a new flag isn't paired with the previous page's
  // vehicles.
  const append = useDeferredValue(listed.append);

  useEffect(() => {
    if (geoVids.length > 0)
      dispatch(getNearbyGeofencesToVehicles({ vehicleIds: geoVids, lastloc: true, append }));
  }, [dispatch, geoVids, append]);

  // A change of tab or account fetches the groups anew, either those tagged `otv` or those without
  // that tag.
  useEffect(() => {
    if (isRestDue && accountId)
      dispatch(getGroupList({ ...(isOtvTab ? { tags: 'otv' } : { tags_nin: 'otv' }), psize: 500 }));
  }, [dispatch, isRestDue, isOtvTab, accountId]);
}
