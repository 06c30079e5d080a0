import type { DriverRecord } from '@/core/records/driver';
import { getVehicleListAPI } from '@/features/data/vehicle/api/getVehicleList';
import { getImageUrl, getOnBoardingDriverImages } from './api/artefacts';
import { getDriversByIdsAPI, getUnverifiedDriversByIdsAPI } from './api/driversByIds';

/** Whom a camera saw. */
interface DriverQuery {
  driverId?: string;
  driverType: string;
  /** Asked for the face that its camera sees now, when the alert names none. */
  vehicleId?: string;
  accountId?: string | null;
}

export async function findDriver(
  { driverId, driverType, vehicleId, accountId }: DriverQuery,
  signal: AbortSignal,
): Promise<DriverRecord | undefined> {
  const isUnverified = driverType.includes('unverified');
  // Whoever drives the vehicle now isn't named as the registered driver of an older alert.
  const vehicles =
    !driverId && vehicleId && isUnverified
      ? (await getVehicleListAPI({ vids: [vehicleId], accountId, signal })).v
      : [];
  const id = driverId || vehicles?.[0]?.detected_driver;
  if (!id) return undefined;
  const request = isUnverified ? getUnverifiedDriversByIdsAPI : getDriversByIdsAPI;
  return (await request({ driverIds: [String(id)], signal })).result?.[0];
}

/** The address of a driver's photo: the first of the face onboarding, or else the first that a camera took. */
export async function findPhoto(
  { id, onboarding, images }: DriverRecord,
  accountId: DriverQuery['accountId'],
  signal: AbortSignal,
) {
  if (onboarding !== 'success') return images?.[0] && getImageUrl(images[0], id, signal);
  const { result } = await getOnBoardingDriverImages({ driverId: id, accountId, signal });
  return Object.values(result?.img ?? {})[0];
}
