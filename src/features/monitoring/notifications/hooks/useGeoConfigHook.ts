import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getData, initialGeofenceConfig } from '../state/geofenceCofig';

const NO_GEOFENCES = {};

/** Reads who gets the account's geofence alerts, once for each mount of its caller. */
export function useGeoConfigHook() {
  const dispatch = useDispatch();
  const { users, configList, userIds, loading, loaded } =
    useStateAtPath('geofenceCofig') ?? initialGeofenceConfig;
  const geofences = useStateAtPath('geofence.hashedGeofence') ?? NO_GEOFENCES;

  // Before the paint, which would show the subscribers of the last visit.
  useLayoutEffect(() => {
    dispatch(getData());
  }, [dispatch]);

  return {
    USERS: users,
    USERSWITHCONGIF: configList,
    GEOFENCESLIST: geofences,
    userIds,
    LOADING: loading,
    hasFailed: !loading && !loaded,
  };
}
