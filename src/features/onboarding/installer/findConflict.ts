import type { ReceivedVehicle } from '@/core/records/vehicle';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { findCamera } from './api/cameraDevices';
import { PATIENCE } from './api/patience';
import type { RichText } from './richText';
import type { CameraOnVehicle } from './state/visionInstaller';

export interface Conflict {
  question: RichText;
  /** What must come off first; nothing when the camera is where it is wanted. */
  detach?: CameraOnVehicle;
}

const stressed = (text: string | null | undefined) => ({ semiBold: text ?? '' });

/** The vehicle list has no time-out of its own, and retries for more than a minute. */
async function findVehicle(vehicleId: string, accountId: string) {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), PATIENCE);
  try {
    return (await getVehicleListAPI({ accountId, vids: [vehicleId], signal: request.signal })).v?.[0];
  } finally {
    clearTimeout(timer);
  }
}

/** What stands in the way of attaching a camera to a vehicle. Rejects when that can't be found out. */
export async function findConflict(
  serialNo: string,
  vehicle: ReceivedVehicle,
  accountId: string,
): Promise<Conflict | undefined> {
  const tag = stressed(vehicle.tag);
  const fitted = String(vehicle.auxiliary_devices?.[0] ?? '');
  if (fitted === serialNo) {
    return {
      question: [
        ...['Camera ', stressed(fitted), ' is already attached to this vehicle ', tag],
        '. Continue with camera calibration?',
      ],
    };
  }
  if (fitted) {
    return {
      question: [
        ...['Camera ', stressed(fitted), ' is already attached to vehicle ', tag],
        ...['. Do you want to detach ', stressed(fitted), ' and pair new camera?'],
      ],
      detach: { accountId, cameraSerialNo: fitted, vehicleId: vehicle.id },
    };
  }

  const vehicleId = (await findCamera(serialNo, accountId))?.vid;
  if (!vehicleId) return undefined;
  const other = await findVehicle(vehicleId, accountId);
  const name = stressed(other?.plate || other?.tag);
  return {
    question: [
      ...['Camera ', stressed(serialNo), ' is already attached to vehicle ', name],
      ...['. Do you want to detach camera from vehicle ', name, ' and attach to vehicle ', tag, '?'],
    ],
    detach: { accountId, cameraSerialNo: serialNo, vehicleId },
  };
}
