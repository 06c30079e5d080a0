import { MQTT_EVENTS } from '@/core/env/constants';
import { onSessionEnd } from '@/core/http/sessionEra';
import { addTopicBook, getConnectedClient } from './connection';
import { forgetDemoVehicles, getLocationVehicleId } from './demoVehicles';

/** How often each topic has been asked for. It changes at once, connected or not; only the broker may hear later. */
const references = new Map<string, number>();
addTopicBook(() => references.keys());

export const generateTopic = (kind: string, id: string, event: string) => `${kind}/${id}/${event}`;

export function subscribeToTopic(topic: string): void {
  references.set(topic, (references.get(topic) ?? 0) + 1);
  getConnectedClient()?.subscribe(topic);
}

function dropTopic(topic: string): void {
  references.delete(topic);
  getConnectedClient()?.unsubscribe(topic);
}

export function unsubscribeFromTopic(topic: string): void {
  const left = (references.get(topic) ?? 0) - 1;
  if (left > 0) references.set(topic, left);
  else dropTopic(topic);
}

/** Ids can arrive in a link, and "+" in a topic would ask for every vehicle that the broker has. */
export const isPlainId = (id: string) => /^[^/+#]+$/.test(id);

/** Gives nothing for ids that can't stand in a topic. */
type TopicBuilder<Ids extends string[]> = (isLeaving: boolean, ...ids: Ids) => string | undefined;

export const topicOfId =
  (kind: string, event: string): TopicBuilder<[id: string]> =>
  (_isLeaving, id) =>
    isPlainId(id) ? generateTopic(kind, id, event) : undefined;

/** For a demo vehicle, the topic of the real one that it follows. */
export const topicOfLocationVehicle =
  (kind: string, event: string): TopicBuilder<[vehicleId: string]> =>
  (isLeaving, vehicleId) =>
    topicOfId(kind, event)(isLeaving, getLocationVehicleId(vehicleId, isLeaving));

/** The functions that subscribe and unsubscribe one kind of topic. */
export function pairFor<Ids extends string[]>(
  topicOf: TopicBuilder<Ids>,
  subscribe = subscribeToTopic,
  unsubscribe = unsubscribeFromTopic,
) {
  const call =
    (isLeaving: boolean, change: (topic: string) => void) =>
    (...ids: Ids): void => {
      const topic = topicOf(isLeaving, ...ids);
      if (topic) change(topic);
    };
  return [call(false, subscribe), call(true, unsubscribe)] as const;
}

/** Unlike the others this topic isn't counted: asked for twice, it still ends with one call. */
export const [subscribeToLiveLoc, unsubscribeFromLiveLoc] = pairFor(
  topicOfLocationVehicle('live', MQTT_EVENTS.VEHICLE_LOC_DATA),
  (topic) => {
    if (!references.has(topic)) subscribeToTopic(topic);
  },
  dropTopic,
);

// Nothing of one person's vehicles may stream on for the next.
onSessionEnd(() => {
  references.clear();
  forgetDemoVehicles();
});
