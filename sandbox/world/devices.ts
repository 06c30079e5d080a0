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
export const SPARE_CAMERAS = ['CAM00000012', 'CAM0000001'] as const;

/** The tracker that reports for a vehicle. */
export const trackerOf = ({ id, key }: Vehicle) => ({
  id: `${id}-tracker`,
  imei: `86${String(key).padStart(13, '0')}`,
});

const cameraOf = (imei: string, accountId: string): Device => ({
  id: `camera-${imei}`,
  imei,
  type: 'camera',
  accountId,
});

function devicesOf(vehicle: Vehicle): Device[] {
  const { id: vehicleId, owner, hasDashCamera } = vehicle;
  const tracker: Device = { ...trackerOf(vehicle), type: 'tracker', accountId: owner.id, vehicleId };
  if (!hasDashCamera) return [tracker];
  return [tracker, { ...cameraOf(`DASH${vehicleId.toUpperCase()}`, owner.id), vehicleId }];
}

/** The register of a region's trackers and cameras. What is fitted when changes no vehicle's past. */
export class Devices {
  readonly all: Device[];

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
