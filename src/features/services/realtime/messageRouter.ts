import { MQTT_EVENTS } from '@/core/env/constants';
import { rewriteForDemo } from './demoVehicles';
import { partOf, readMessage } from './readMessage';
import type { MessageHandler, RealtimeHandlers, TopicHandler } from './types';

interface Route {
  /** Each stands somewhere in the topic. */
  texts: string[];
  handler: keyof RealtimeHandlers;
  servesDemo?: boolean;
}

/** The first that matches decides. */
const ROUTES: readonly Route[] = [
  { texts: [MQTT_EVENTS.STATE_CHANGE, 'account'], handler: 'onAccountStateChange' },
  { texts: [MQTT_EVENTS.STATE_CHANGE], handler: 'onStateChange', servesDemo: true },
  { texts: [MQTT_EVENTS.VEHICLE_LOC_DATA], handler: 'onLiveLocation', servesDemo: true },
  { texts: [MQTT_EVENTS.VEHICLE_OBD_DATA], handler: 'onObdData' },
  { texts: [MQTT_EVENTS.DTC_CHANGE], handler: 'onDTCChange' },
  { texts: [MQTT_EVENTS.VEHICLE_HEALTH_CHANGE], handler: 'onVehicleHealthChange' },
  { texts: [MQTT_EVENTS.VEHICLE_REAL_TIME_CALCS], handler: 'onVehicleRealTimeCalcsChange' },
];

const handlers: RealtimeHandlers = {};
const generalHandlers = new Map<string, TopicHandler>();
const obdListeners = new Map<unknown, MessageHandler>();

/** Lays the given handlers over those that are set. */
export function setEvents(changes: RealtimeHandlers): void {
  Object.assign(handlers, changes);
}

/** A general handler hears every message, after the handler of its kind. */
export function setGeneralHandlers(name: string, handler: TopicHandler): void {
  generalHandlers.set(name, handler);
}

export function setVehicleMappedObdListeners(vehicleId: string, listener: MessageHandler): void {
  obdListeners.set(vehicleId, listener);
}

export function removeVehicleMappedObdListeners(vehicleId: string): void {
  obdListeners.delete(vehicleId);
}

export function routeMessage(topic: string, payload: string): void {
  const received = readMessage(payload);
  if (!received) return;
  const route = ROUTES.find(({ texts }) => texts.every((text) => topic.includes(text)));
  const message = route?.servesDemo ? rewriteForDemo(received) : received;

  if (route) handlers[route.handler]?.(message);
  if (route?.handler === 'onObdData') obdListeners.get(partOf(partOf(message.message).vehicle).id)?.(message);
  for (const handler of generalHandlers.values()) handler(topic, message);
}
