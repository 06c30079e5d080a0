import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import type { AppState } from '@/core/store/appState';
import { useEntity } from '@/features/entity/hooks/useEntity';
import { getEntityDetails } from '@/features/entity/state/entity';
import { composeAlertId, getAlertRecord, getEntityId, mergeWithDetails } from '../details/alertRecord';
import { getAlertLocation } from '../details/getAlertLocation';
import { selectNotificationById } from '../state/notifications';
import type { AlertDetailsParams } from '../types';
import { useAlertAddress } from './useAlertAddress';

/** Puts one alert together from what its opener passed, its notification and what the back end tells of it. */
export function useOpenedAlert(params: AlertDetailsParams) {
  const dispatch = useDispatch();
  const { notificationId, loc } = params;
  const pushed = useSelector((state: AppState) =>
    notificationId ? selectNotificationById(state, notificationId) : undefined,
  );
  const record = getAlertRecord(params.data, pushed);
  const notifiedVehicleId = pushed?.vehicle_id || params.notification?.vehicle_id;
  const entityId = getEntityId(record, notifiedVehicleId);
  // Without an id the hook would give the entity that was fetched last.
  const details = useEntity({ entityId: entityId ?? '', key: 'entity_details' });

  // A link opens its alert for anybody, and brings all that such a person gets to see.
  const isSignedIn = Boolean(useTokenInConfig());
  useEffect(() => {
    if (entityId && isSignedIn) dispatch(getEntityDetails(entityId, 'alert_log'));
  }, [dispatch, entityId, isSignedIn]);

  const data = mergeWithDetails(record, details);
  const location = getAlertLocation(record.timestamp ? record : { loc });
  return {
    record,
    details,
    data,
    notification: pushed ?? params.notification,
    shareId: isSignedIn ? data.id || composeAlertId(data, notifiedVehicleId) : undefined,
    place: getAlertLocation({ location: details.location }) ?? location,
    ...useAlertAddress(record.address ? undefined : location),
  };
}

export type OpenedAlert = ReturnType<typeof useOpenedAlert>;
