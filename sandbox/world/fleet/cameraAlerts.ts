import type { RegionId } from '../regions';
import type { Facts } from './alertRules';
import { drawFrom } from './draw';
import { driverAt } from './drivers';
import type { Vehicle } from './vehicles';

export const bucketOf = (region: RegionId) => (region === 'us' ? 'quelmar-us' : 'quelmar');

/** A face that a vehicle's camera has seen and that matches none of its drivers. Alerts name the first. */
export function strangerOf({ id, owner }: Vehicle, serial = 1) {
  const images = [1, 2, 3].map((shot) => `${bucketOf(owner.region)}|${id}/stranger${serial}/${shot}.jpg`);
  return { id: `${id}u${serial}`, images, account_id: owner.id, vehicle_id: id };
}

/** Null is a review that nobody has made yet. */
const REVIEWS = [
  null,
  null,
  'approve',
  'approve',
  'approve',
  'decline',
  'merge',
  'technicalError',
  'cameraUnmounted',
];

function driverSeen(type: string, vehicle: Vehicle, time: number) {
  if (type === 'no_driver_detected') return {};
  const driver = type === 'unverified_driver' ? undefined : driverAt(vehicle, time);
  return driver
    ? { driver: driver.id, detected_driver: driver.id, detected_driver_type: 'drivers' }
    : { detected_driver: strangerOf(vehicle).id, driver_type: 'unverified_drivers' };
}

/** A camera without its card records nothing. */
function recordingOf(type: string, vehicle: Vehicle, time: number) {
  if (type === 'unverified_driver') return { images: strangerOf(vehicle).images };
  const artefacts =
    type === 'sd_card_tampered'
      ? []
      : ['driver', 'road'].map((camera) => `${vehicle.id}/${time}/${camera}.mp4`);
  return { artefacts, artefacts_available: artefacts.length > 0 };
}

function measured(type: string, luck: number) {
  if (type === 'fcw') return { value: 0.4 + luck * 1.4, alert_class: 'road_object_heavy_vehicle' };
  return type === 'tailgating' ? { distance: Math.round(6 + luck * 12), alert_class: 'road_object_car' } : {};
}

/** The alert tables tell these one by one; an alert's own record has them under `alert_values` too. */
export function cameraFacts(type: string, vehicle: Vehicle, time: number, luck: number): Facts {
  const duration = Math.round(3 + luck * 7);
  const seen = { duration, ...driverSeen(type, vehicle, time), ...recordingOf(type, vehicle, time) };
  return {
    ...seen,
    start_time: time,
    end_time: time + duration * 1000,
    approval_status: drawFrom(REVIEWS, vehicle.key ^ Math.floor(time / 1000), 'review'),
    alert_values: { ...seen, ...measured(type, luck) },
  };
}
