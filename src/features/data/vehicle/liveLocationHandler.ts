import type { Dispatch } from '@reduxjs/toolkit';
import type { LiveLocationMessage } from '@/core/records/vehicle';
import { partOf } from '@/features/services/realtime/readMessage';
import type { RealtimeMessage } from '@/features/services/realtime/types';
import { isDatedAhead } from './isDatedAhead';
import { vehicleLiveLocationReceived } from './state/actions/records';

const numberIn = (value: unknown) => (typeof value === 'number' ? value : undefined);
const textIn = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A field of the wrong kind reads as missing: a position in words would reach the map. */
function readFix(message: Record<string, unknown>): LiveLocationMessage {
  const tracker = partOf(message.tracker);
  const { lat, lng, fix } = partOf(tracker.geocode);
  const samples: unknown[] | undefined = Array.isArray(tracker.multi_sp) ? tracker.multi_sp : undefined;
  return {
    vehicle: { id: textIn(partOf(message.vehicle).id) },
    tracker: {
      ...tracker,
      vid: textIn(tracker.vid),
      timestamp: numberIn(tracker.timestamp),
      geocode: { lat: numberIn(lat), lng: numberIn(lng), fix: numberIn(fix) },
      sp: numberIn(tracker.sp),
      hd: numberIn(tracker.hd),
      multi_sp: samples?.map((sample) => ({ sp: numberIn(partOf(sample).sp) })),
    },
  };
}

function isPlausible({ tracker }: LiveLocationMessage): boolean {
  const { lat, lng } = tracker?.geocode ?? {};
  return !isDatedAhead(tracker?.timestamp) && Math.abs(lat ?? 0) <= 90 && Math.abs(lng ?? 0) <= 180;
}

/** Milliseconds. Nobody reads a speed more often, and redrawing the cards in every frame keeps a slow phone busy. */
const BETWEEN_UPDATES = 100;

/** An app in the background may get no time, and its positions must not pile up. */
const MOST_WAITING = 500;

let waiting: LiveLocationMessage[] = [];

function storeWaiting(dispatch: Dispatch): void {
  const fixes = waiting;
  waiting = [];
  if (fixes.length > 0) dispatch(vehicleLiveLocationReceived(...fixes));
}

/** Positions that come close together pass the reducers, the workers and the screens' selectors together. */
export function handleVehicleLiveLocation({ message }: RealtimeMessage, dispatch: Dispatch): void {
  const fix = readFix(partOf(message));
  if (!isPlausible(fix)) return;
  waiting.push(fix);
  if (waiting.length === 1) setTimeout(() => storeWaiting(dispatch), BETWEEN_UPDATES);
  else if (waiting.length === MOST_WAITING) storeWaiting(dispatch);
}
