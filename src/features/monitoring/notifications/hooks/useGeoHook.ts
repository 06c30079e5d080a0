import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { toGeofenceOption } from '../geofenceSubscriptions';
import { postData } from '../state/alertGeofence';

/** Searches the account's geofences, beginning with all of them. */
export function useGeoHook() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const {
    list = [],
    loading = false,
    loaded = false,
    hasFailed = false,
  } = useStateAtPath('alertGeofence') ?? {};

  const searched = useRef('');

  useEffect(() => {
    dispatch(postData({ accountId, query: '' }));
  }, [dispatch, accountId]);

  const toAPi = (query: string) => {
    searched.current = query;
    dispatch(postData({ accountId, query }));
  };
  return {
    listOfHub: list.map(toGeofenceOption),
    toAPi,
    loading,
    loaded,
    /** Given after a failed search only. */
    onTryAgain: hasFailed ? () => toAPi(searched.current) : undefined,
  };
}
