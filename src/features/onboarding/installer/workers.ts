import type { Action } from '@reduxjs/toolkit';
import { atOnce, every, type Run } from '@/core/store/workers';
import { attachIdevice, createCameraDevice, detachIdevice, findCamera } from './api/cameraDevices';
import {
  attachCameraToVehicleError,
  attachCameraToVehicleStart,
  attachCameraToVehicleSuccess,
  type CameraOnVehicle,
  clearAllInstallerState,
  detachCameraFromVehicleError,
  detachCameraFromVehicleStart,
  detachCameraFromVehicleSuccess,
} from './state/visionInstaller';

async function attach({ cameraSerialNo, vehicleId, accountId }: CameraOnVehicle) {
  const camera =
    (await findCamera(cameraSerialNo, accountId)) ??
    (await createCameraDevice({ cameraSerialNo, accountId })).result;
  if (!camera?.id) throw new Error('The camera has no id.');
  return (await attachIdevice({ ideviceId: camera.id, vehicleId, accountId })).result;
}

async function detach({ cameraSerialNo, vehicleId, accountId }: CameraOnVehicle) {
  const camera = await findCamera(cameraSerialNo, accountId);
  return (await detachIdevice({ ideviceId: camera?.id, vehicleId, accountId })).result;
}

/** Counts the clearings of the state. The outcome of an installation that was left would pass for the next one's. */
let installation = 0;

async function tell(request: Promise<Action>, { dispatch }: Run): Promise<void> {
  const own = installation;
  const outcome = await request;
  if (own === installation) dispatch(outcome);
}

const attachFailed = () => attachCameraToVehicleError('Failed to attach camera to vehicle');
const detachFailed = () => detachCameraFromVehicleError('Failed to detach camera from vehicle');

export const installerWorkers = [
  every(attachCameraToVehicleStart, ({ payload }, run) =>
    tell(attach(payload).then(attachCameraToVehicleSuccess, attachFailed), run),
  ),
  every(detachCameraFromVehicleStart, ({ payload }, run) =>
    tell(detach(payload).then(detachCameraFromVehicleSuccess, detachFailed), run),
  ),
  atOnce(clearAllInstallerState, () => {
    installation += 1;
  }),
];
