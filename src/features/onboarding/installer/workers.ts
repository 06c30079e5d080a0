import type { Action } from '@reduxjs/toolkit';
import { every, type Run } from '@/core/store/workers';
import { attachIdevice, createCameraDevice, detachIdevice, findCamera } from './api/cameraDevices';
import {
  attachCameraToVehicleError,
  attachCameraToVehicleStart,
  attachCameraToVehicleSuccess,
  type CameraOnVehicle,
  detachCameraFromVehicleError,
  detachCameraFromVehicleStart,
  detachCameraFromVehicleSuccess,
  NOT_REQUESTED,
  type RequestName,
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

/** An installation that was left meanwhile has been cleared, and its outcome would pass for the next one's. */
function tell(name: RequestName, outcome: Action, { dispatch, getState }: Run): void {
  if (getState().visionInstaller?.[name] !== NOT_REQUESTED) dispatch(outcome);
}

export const installerWorkers = [
  every(attachCameraToVehicleStart, async ({ payload }, run) => {
    const outcome = await attach(payload).then(attachCameraToVehicleSuccess, () =>
      attachCameraToVehicleError('Failed to attach camera to vehicle'),
    );
    tell('attachVehicle', outcome, run);
  }),
  every(detachCameraFromVehicleStart, async ({ payload }, run) => {
    const outcome = await detach(payload).then(detachCameraFromVehicleSuccess, () =>
      detachCameraFromVehicleError('Failed to detach camera from vehicle'),
    );
    tell('detachVehicle', outcome, run);
  }),
];
