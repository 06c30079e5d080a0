import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { partOf } from './readMessage';
import type { RealtimeMessage } from './types';

/** The demo vehicle that shows a real one's live data, by the id of the real one. Of several, the latest gets it. */
const demoIds = new Map<unknown, string>();

/** By vehicle, the one whose topics were subscribed for it. Its record, which tells it, may be gone at the end. */
const locationIds = new Map<string, string>();

/** The vehicle whose topics carry this vehicle's data. Notes a demo vehicle for `rewriteForDemo`, or forgets it. */
export function getLocationVehicleId(vehicleId: string, forget = false): string {
  const locationId = (forget && locationIds.get(vehicleId)) || getDemoAwareVehicleId(vehicleId, 'location');
  locationIds.set(vehicleId, locationId);
  if (locationId === vehicleId) return vehicleId;
  if (forget) demoIds.delete(locationId);
  else demoIds.set(locationId, vehicleId);
  return locationId;
}

/** Makes a real vehicle's message that of the demo vehicle which follows it. */
export function rewriteForDemo(received: RealtimeMessage): RealtimeMessage {
  const message = partOf(received.message);
  const tracker = partOf(message.tracker);
  const id = demoIds.get(tracker.vid);
  if (id === undefined) return received;
  return {
    ...received,
    message: { ...message, tracker: { ...tracker, vid: id }, vehicle: { ...partOf(message.vehicle), id } },
  };
}

export function forgetDemoVehicles(): void {
  demoIds.clear();
  locationIds.clear();
}
