import { getVehicleByIdFromStore } from '@/core/store/accessors';
import { partOf } from './readMessage';
import type { RealtimeMessage } from './types';

/** A demo vehicle shows the live data of a real one. By the id of the real one; the latest demo vehicle holds it. */
const demoIds = new Map<unknown, string>();

/** The vehicle whose topics carry this vehicle's data. Notes a demo vehicle for `rewriteForDemo`, or forgets it. */
export function getLocationVehicleId(vehicleId: string, forget = false): string {
  const vehicle = getVehicleByIdFromStore(vehicleId);
  const locationId = vehicle?.demo_vehicle ? vehicle.location_vehicle_id : undefined;
  if (typeof locationId !== 'string' || !locationId || locationId === vehicleId) return vehicleId;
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

export const forgetDemoVehicles = () => demoIds.clear();
