/**
 * One message of the broker. It comes from outside: all that is known of it is that it is a record. Its `message`
 * holds the `vehicle` and that vehicle's `tracker` record.
 */
export type RealtimeMessage = Record<string, unknown>;

export type MessageHandler = (message: RealtimeMessage) => void;
export type TopicHandler = (topic: string, message: RealtimeMessage) => void;

export interface RealtimeHandlers {
  onLiveLocation?: MessageHandler;
  onStateChange?: MessageHandler;
  onAccountStateChange?: MessageHandler;
  onObdData?: MessageHandler;
  onDTCChange?: MessageHandler;
  onVehicleHealthChange?: MessageHandler;
  onVehicleRealTimeCalcsChange?: MessageHandler;
}
