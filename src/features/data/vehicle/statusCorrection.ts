import type { LiveLocationMessage, VehicleRecord } from '@/core/records/vehicle';
import { WALKING_PACE } from './zeroSpeed';

/** Messages without speed that are counted before the next one stops the vehicle. */
const COUNTED_BEFORE_STOPPING = 3;
/** A vehicle moves when fewer than this share of its speed channels are slow. */
const SLOW_SHARE = 0.4;

const channelsOf = (tracker: LiveLocationMessage['tracker']) =>
  Array.isArray(tracker?.multi_sp) ? tracker.multi_sp : [];

export function statusSanitationForMoving(
  { tracker }: LiveLocationMessage,
  counterName: string,
  vehicle: VehicleRecord,
) {
  const hasSpeed = [tracker, ...channelsOf(tracker)].some((reading) => (reading?.sp ?? 0) > 0);
  const counted = vehicle.sanityCounter?.[counterName] ?? 0;
  const changeRequired = !hasSpeed && counted >= COUNTED_BEFORE_STOPPING;
  return { changeRequired, counterValue: hasSpeed || changeRequired ? 0 : counted + 1 };
}

/** Whether a vehicle that is shown as standing has begun to move. */
export function statusSanitationForIdlingAndStopped({ tracker }: LiveLocationMessage): boolean {
  if ((tracker?.sp ?? 0) > WALKING_PACE) return true;
  const channels = channelsOf(tracker);
  const slow = channels.filter((channel) => (channel?.sp ?? WALKING_PACE) < WALKING_PACE);
  return slow.length < Math.floor(SLOW_SHARE * channels.length);
}
