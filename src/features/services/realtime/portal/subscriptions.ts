/*
 * Makes pairs of functions that start and stop one kind of vehicle or account stream, each pair
 * from a topic builder handed to pairFor. Ids that can't stand in a topic give no topic, so a call
 * with one does nothing. Two functions at the end start and stop a device's live position together
 * with its state changes.
 */
import { MQTT_EVENTS } from '@/core/env/constants';
import {
  generateTopic,
  isPlainId,
  pairFor,
  subscribeToLiveLoc,
  topicOfId,
  topicOfLocationVehicle,
  unsubscribeFromLiveLoc,
} from '../realtimeSocket';

export const [subscribeToStateChange, unsubscribeFromStateChange] = pairFor(
  topicOfLocationVehicle('vehicle', MQTT_EVENTS.STATE_CHANGE),
);

export const [subscribeToAccountState, unsubscribeToAccountState] = pairFor(
  topicOfId('account', MQTT_EVENTS.STATE_CHANGE),
);

export const [subscribeToObdData, unsubscribeFromObdData] = pairFor(
  topicOfId('live', MQTT_EVENTS.VEHICLE_OBD_DATA),
);

export const [subscribeToLiveVehicleHealthChange, unsubscribeToLiveVehicleHealthChange] = pairFor(
  topicOfId('vehicle', MQTT_EVENTS.VEHICLE_HEALTH_CHANGE),
);

export const [subscribeToLiveVehicleRealTimeCalcs, unsubscribeToLiveVehicleRealTimeCalcs] = pairFor(
  topicOfId('live', MQTT_EVENTS.VEHICLE_REAL_TIME_CALCS),
);

/**
 * Each id becomes a level of its own in the topic, so both must be plain; one bad id is enough to
 * give no topic.
 */
export const [subscribeToLiveDTCChange, unsubscribeFromLiveDTCChange] = pairFor(
  (_isLeaving, firstId: string, secondId: string) =>
    isPlainId(firstId) && isPlainId(secondId)
      ? `${generateTopic('dtc_raise', firstId, MQTT_EVENTS.DTC_CHANGE)}/${secondId}`
      : undefined,
);

export function connectToDevice(vehicleId: string): void {
  subscribeToLiveLoc(vehicleId);
  subscribeToStateChange(vehicleId);
}

/**
 * State changes are counted, so they stream until this has been called as often as
 * connectToDevice, while the live position ends at the first call.
 */
export function disconnectDevice(vehicleId: string): void {
  unsubscribeFromLiveLoc(vehicleId);
  unsubscribeFromStateChange(vehicleId);
}
