import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { useAlertEntity, useAlertEntityRetry } from '@/features/data/entity/hooks/useAlertEntity';
import { composeAlertId, getAlertRecord, getEntityId, mergeWithDetails } from '../details/alertRecord';
import { getAlertLocation } from '../details/getAlertLocation';
import type { AlertDetailsParams } from '../types';
import { useAlertAddress } from './useAlertAddress';
import { usePushedNotification } from './usePushedNotification';

/** Puts one alert together from what its opener passed, its notification and what the back end tells of it. */
export function useOpenedAlert(params: AlertDetailsParams) {
  const { notificationId, loc } = params;
  const { notification: pushed, isFetching, tryAgain } = usePushedNotification(notificationId);
  const record = getAlertRecord(params.data, pushed);
  const notifiedVehicleId = pushed?.vehicle_id || params.notification?.vehicle_id;
  const entityId = getEntityId(record, notifiedVehicleId);
  const details = useAlertEntity(entityId);
  const retryDetails = useAlertEntityRetry(entityId);
  const isSignedIn = Boolean(useTokenInConfig());

  const data = mergeWithDetails(record, details);
  const location = getAlertLocation(record.timestamp ? record : { loc });
  return {
    record,
    details,
    /** Only after the request for the details has failed. */
    retryDetails,
    data,
    notification: pushed ?? params.notification,
    isNotificationFetching: isFetching,
    /** Only after the request for the notification has failed. */
    retryNotification: tryAgain,
    // Whoever came through a link without a session can't ask for another.
    shareId: isSignedIn ? data.id || composeAlertId(data, notifiedVehicleId) : undefined,
    place: getAlertLocation({ location: details.location }) ?? location,
    ...useAlertAddress(record.address ? undefined : location),
  };
}

export type OpenedAlert = ReturnType<typeof useOpenedAlert>;
