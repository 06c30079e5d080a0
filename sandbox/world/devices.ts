import { DAY } from './fleet/calendar';
import { draw } from './fleet/draw';
import type { Period } from './fleet/stretches';
import type { Vehicle } from './fleet/vehicles';

export interface Device {
  id: string;
  /** A camera's serial number stands here too. */
  imei: string;
  type: 'tracker' | 'camera';
  accountId: string;
  /** The vehicle that it is attached to. */
  vehicleId?: string;
}

/** Cameras on the shelf of the region's first fleet. A search for the second finds the first before it. */
const SPARE_CAMERAS = ['CAM00000012', 'CAM0000001'] as const;

/** The tracker that reports for a vehicle. */
export const trackerOf = ({ id, key }: Vehicle) => ({
  id: `${id}-tracker`,
  imei: `86${String(key).padStart(13, '0')}`,
});

/** The time for which a vehicle carried a tracker; it has no end while the tracker is there. */
export interface Fitting extends Period {
  vehicle: Vehicle;
  tracker: Pick<Device, 'id' | 'imei'>;
}

/** The oldest first. A tracker that was swapped lies on its owner's shelf since. */
export function fittingsOf(vehicle: Vehicle): Fitting[] {
  if (!vehicle.hasTracker) return [];
  const someTimeIn = (year: number) =>
    Date.UTC(year, 0, 1, 9) + Math.floor(draw(vehicle.key, 'fitted', year) * 365) * DAY;
  const [fitted, swapped] = [someTimeIn(2022), someTimeIn(2024)];
  const present = { vehicle, tracker: trackerOf(vehicle), from: fitted, to: Number.POSITIVE_INFINITY };
  if (!vehicle.hadTrackerSwapped) return [present];
  const former = { id: `${vehicle.id}-former-tracker`, imei: `35${present.tracker.imei.slice(2)}` };
  return [
    { vehicle, tracker: former, from: fitted, to: swapped },
    { ...present, from: swapped },
  ];
}

/** New firmware that a tracker was told to fetch. */
interface Upgrade {
  imei: string;
  controller_type: string;
  version: string;
  timestamp: number;
}

const cameraOf = (imei: string, accountId: string): Device => ({
  id: `camera-${imei}`,
  imei,
  type: 'camera',
  accountId,
});

function devicesOf(vehicle: Vehicle): Device[] {
  const { id: vehicleId, owner, hasDashCamera } = vehicle;
  const trackers = fittingsOf(vehicle).map(
    ({ tracker, to }): Device => ({
      ...tracker,
      type: 'tracker',
      accountId: owner.id,
      vehicleId: Number.isFinite(to) ? undefined : vehicleId,
    }),
  );
  if (!hasDashCamera) return trackers;
  return [...trackers, { ...cameraOf(`DASH${vehicleId.toUpperCase()}`, owner.id), vehicleId }];
}

/** The register of a region's trackers and cameras. What is fitted when changes no vehicle's past. */
export class Devices {
  readonly all: Device[];
  /** The newest first. */
  readonly upgrades: Upgrade[] = [];

  constructor(vehicles: readonly Vehicle[]) {
    const shelf = vehicles[0]?.owner.id;
    this.all = [
      ...vehicles.flatMap(devicesOf),
      ...(shelf ? SPARE_CAMERAS.map((serial) => cameraOf(serial, shelf)) : []),
    ];
  }

  get cameras(): Device[] {
    return this.all.filter(({ type }) => type === 'camera');
  }

  camerasOn(vehicleId: string): Device[] {
    return this.cameras.filter((camera) => camera.vehicleId === vehicleId);
  }

  addCamera(serial: string, accountId: string): Device {
    const camera = cameraOf(serial, accountId);
    this.all.push(camera);
    return camera;
  }
}
