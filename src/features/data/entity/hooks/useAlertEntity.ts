import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import type { AppState } from '@/core/store/appState';
import { getEntityDetails } from '../state/entity';
import { useEntity } from './useEntity';

/** Fetches the details of an alert. Without an id they stay empty, and are not those of the alert fetched last. */
export function useAlertEntity(entityId = '') {
  const dispatch = useDispatch();
  // A link opens its alert for anybody, and brings all that such a person gets to see.
  const isSignedIn = Boolean(useTokenInConfig());
  // Before the screen is painted, or it would for a moment take what isn't there yet for what the alert lacks.
  useLayoutEffect(() => {
    if (entityId && isSignedIn) dispatch(getEntityDetails(entityId, 'alert_log'));
  }, [dispatch, entityId, isSignedIn]);
  return useEntity({ entityId, key: 'entity_details' });
}

/** Gives a way to ask again while an alert's details are missing because their request failed, and else nothing. */
export function useAlertEntityRetry(entityId = ''): (() => void) | undefined {
  const dispatch = useDispatch();
  const hasFailed = useSelector(
    ({ entity }: AppState) =>
      entity?.requestedEntityId === entityId && Boolean(entity.error) && !entity.hashedEntities[entityId],
  );
  return hasFailed ? () => void dispatch(getEntityDetails(entityId, 'alert_log')) : undefined;
}
