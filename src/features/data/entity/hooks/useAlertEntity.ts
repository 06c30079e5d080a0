import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { getEntityDetails } from '../state/entity';
import { useEntity } from './useEntity';

/** Fetches the details of an alert. Without an id they stay empty, and are not those of the alert fetched last. */
export function useAlertEntity(entityId = '') {
  const dispatch = useDispatch();
  // A link opens its alert for anybody, and brings all that such a person gets to see.
  const isSignedIn = Boolean(useTokenInConfig());
  useEffect(() => {
    if (entityId && isSignedIn) dispatch(getEntityDetails(entityId, 'alert_log'));
  }, [dispatch, entityId, isSignedIn]);
  return useEntity({ entityId, key: 'entity_details' });
}
