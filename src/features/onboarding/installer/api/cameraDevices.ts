/*
 * Looks a camera up in the back end, registers it, and attaches it to a vehicle or detaches it.
 * The calls that change something share one POST helper, which acts for the session handed in and
 * not for a stored one, while the lookup goes through the device list of the monitoring feature.
 * All of them wait no longer than PATIENCE.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { postOwn } from '@/core/http/postOwn';
import { getIdeviceListAPI, type Idevice } from '@/features/monitoring/devices/api/getIdeviceList';
import { PATIENCE } from './patience';

interface Session {
  token?: string;
  baseUrl?: string;
  accountId: string;
}

interface DeviceOnVehicle extends Session {
  ideviceId: string;
  vehicleId: string;
}

async function post<Result>(path: string, session: Session, body?: object) {
  return postOwn<ResponseEnvelope<Result>>(path, body, { as: session, timeout: PATIENCE });
}

/** The list is a search, which also finds the cameras whose serial number merely contains this one. */
export async function findCamera(serialNo: string, accountId: string): Promise<Idevice | undefined> {
  // An empty search would find every device.
  if (!serialNo) return undefined;
  const { idevices } = await getIdeviceListAPI({ query: serialNo, accountId, timeout: PATIENCE });
  // Upper and lower case count as equal. In a search for CAM1 the device cam10 is longer and
  // contains it, so it is passed over, while cam1 is no longer than the serial number and is
  // taken.
  const isAnother = (imei: string) =>
    imei.length > serialNo.length && imei.toUpperCase().includes(serialNo.toUpperCase());
  // One that has digits alone may arrive as a number.
  return idevices?.find(({ imei }) => !isAnother(String(imei ?? '')));
}

export async function createCameraDevice({
  cameraSerialNo,
  ...session
}: Session & { cameraSerialNo: string }) {
  if (!cameraSerialNo) throw new Error('Invalid cameraSerialNo');
  // The rest pattern above has gathered token, base URL and account into `session`, so they travel
  // as credentials and stay out of the body.
  return post<Partial<Idevice> | null>('idevice/createV2?', session, {
    imei: cameraSerialNo,
    type: 'camera',
  });
}

export const attachIdevice = ({ ideviceId, vehicleId, ...session }: DeviceOnVehicle) =>
  post(pathOf`vehicle/${vehicleId}/attachideviceV2/${ideviceId}?is_auxiliary=true`, session);

export async function detachIdevice({
  ideviceId,
  vehicleId,
  ...session
}: Partial<DeviceOnVehicle> & Session) {
  // The ids are optional here, unlike in attachIdevice, so they are checked before a path is built
  // from them. The function is async, so the caller sees a rejected promise.
  if (!ideviceId || !vehicleId || !session.accountId) throw new Error('Invalid parameters');
  return post(pathOf`vehicle/${vehicleId}/detachideviceV2/${ideviceId}?is_auxiliary=true`, session);
}
