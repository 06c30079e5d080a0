import { sendOnce } from '@/core/http/sendOnce';
import { save } from '@/core/store/workers';
import { attachIdevice, createCameraDevice, detachIdevice, findCamera } from './api/cameraDevices';
import {
  attachCameraToVehicleError,
  attachCameraToVehicleStart,
  attachCameraToVehicleSuccess,
  type CameraOnVehicle,
  detachCameraFromVehicleError,
  detachCameraFromVehicleStart,
  detachCameraFromVehicleSuccess,
} from './state/visionInstaller';

export const ATTACH_FAILED = 'Failed to attach camera to vehicle';
export const DETACH_FAILED = 'Failed to detach camera from vehicle';

/** The camera, if it stands on the vehicle, or off it, as was asked. */
async function findChanged({ cameraSerialNo, vehicleId, accountId }: CameraOnVehicle, isOn: boolean) {
  const camera = await findCamera(cameraSerialNo, accountId);
  return (camera?.vid === vehicleId) === isOn && camera;
}

async function sendAttach({ cameraSerialNo, vehicleId, accountId }: CameraOnVehicle): Promise<unknown> {
  const camera =
    (await findCamera(cameraSerialNo, accountId)) ??
    (await createCameraDevice({ cameraSerialNo, accountId })).result;
  if (!camera?.id) throw new Error('The camera has no id.');
  return (await attachIdevice({ ideviceId: camera.id, vehicleId, accountId })).result;
}

async function sendDetach({ cameraSerialNo, vehicleId, accountId }: CameraOnVehicle): Promise<unknown> {
  const camera = await findCamera(cameraSerialNo, accountId);
  return (await detachIdevice({ ideviceId: camera?.id, vehicleId, accountId })).result;
}

const attach = sendOnce(sendAttach, (order) => findChanged(order, true));
/** Another try would be refused, as the camera is off already. */
const detach = sendOnce(sendDetach, (order) => findChanged(order, false));

export const attachCamera = save(
  attachCameraToVehicleStart,
  {
    failureText: ({ payload }) => `Failed to attach camera ${payload.cameraSerialNo} to vehicle`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      dispatch(attachCameraToVehicleSuccess(await attach(payload)));
    } catch (failure) {
      dispatch(attachCameraToVehicleError(ATTACH_FAILED));
      throw failure;
    }
  },
);

export const detachCamera = save(
  detachCameraFromVehicleStart,
  {
    failureText: ({ payload }) => `Failed to detach camera ${payload.cameraSerialNo} from vehicle`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      dispatch(detachCameraFromVehicleSuccess(await detach(payload)));
    } catch (failure) {
      dispatch(detachCameraFromVehicleError(DETACH_FAILED));
      throw failure;
    }
  },
);

export const installerWorkers = [attachCamera, detachCamera];
