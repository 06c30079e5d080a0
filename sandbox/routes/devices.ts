/*
 * Lists devices, registers cameras, and attaches cameras to vehicles or detaches them. Listing
 * filters the region's devices by the query and by what the caller may use. Attaching and
 * detaching share cameraChange, which finds the vehicle and camera and refuses early, so that the
 * two callbacks only judge the state of the pair. The link is held on the camera, in its
 * `vehicleId`, which these callbacks write in place.
 */
import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { yes, yesOrNo } from '../requests/vehicleScope';
import { type Answer, get, noBody, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse, vehiclesOpenTo } from '../world/access';
import type { Device } from '../world/devices';
import type { Vehicle } from '../world/fleet/vehicles';

type AnyCall = SignedInCall<unknown, unknown>;

/**
 * A key of this kind is mandatory: a request that leaves it out is refused, as is one with any
 * other value.
 */
const always = z.literal('true');
/**
 * May be left out, but an empty value such as `vid=` is refused and doesn't count as absent.
 */
const text = z.string().min(1).optional();

export const deviceListQuery = z.strictObject({
  ...pageQuery,
  query: text,
  vid: text,
  account_id: text,
  showall: yes,
  otv_tab: yesOrNo,
  getUserInfo: always,
  valid_marsolv_device: always,
  get_connected_entity_info: always,
  activation_info: always,
  lastloc: always,
  getvehicleInfo: always,
  get_spec_info: always,
  lang: z.literal('en'),
});

export const deviceRecordOf = ({ id, imei, type, accountId, vehicleId }: Device) => ({
  id,
  imei,
  type,
  account_id: accountId,
  vid: vehicleId,
});

export function devicesAsked({
  region,
  person,
  accountId,
  query,
}: SignedInCall<z.output<typeof deviceListQuery>, unknown>): Device[] {
  // The account named in the query wins, then the one of the call, then the person's own.
  const asked = query.account_id ?? accountId ?? person.record.accountId;
  // `showall` lifts only the match on the asked account. mayUse still applies to every device, so
  // it widens the list no further than the caller's access.
  return region.devices.all.filter(
    (device) =>
      (query.showall || device.accountId === asked) &&
      (!query.vid || device.vehicleId === query.vid) &&
      matchesSearch(query.query ?? '*', device.imei) &&
      mayUse(person, device.accountId),
  );
}

function accountNamedIn({ accountId }: AnyCall): string {
  // Throws instead of returning an answer, so callers get a plain string and need no branch of
  // their own.
  if (!accountId) throw new Refusal(400, 'no account');
  return accountId;
}

/** "vehicle/:vid/…/:id", about a vehicle and a camera that are both open to the caller. */
const cameraChange = (step: string, change: (camera: Device, vehicle: Vehicle, call: AnyCall) => Answer) =>
  post(
    `vehicle/:vid/${step}/:id`,
    z.strictObject({ is_auxiliary: always }),
    noBody,
    signedIn((call) => {
      const { region, person, params } = call;
      const accountId = accountNamedIn(call);
      const vehicle = vehiclesOpenTo(person, region.vehicles).find(({ id }) => id === params.vid);
      const camera = region.devices.cameras.find(({ id }) => id === params.id);
      // The optional chain covers an unknown vehicle too, so that case and a vehicle which the
      // account has no access to give the same 404.
      if (!vehicle?.accountsWithAccess.includes(accountId)) return fail(404, 'No such vehicle');
      // `accountId` is never empty here, so a camera that wasn't found also differs from it and is
      // refused. After this line the compiler knows that `camera` exists.
      if (camera?.accountId !== accountId) return fail(404, 'No such device');
      return change(camera, vehicle, call);
    }),
  );

export const deviceEndpoints = [
  get(
    'idevice/listV2',
    deviceListQuery,
    signedIn((call) => {
      const { page, paging } = pageOf(devicesAsked(call), call.query);
      return ok({ idevices: page.map(deviceRecordOf), paging });
    }),
  ),

  post(
    'idevice/createV2',
    noQuery,
    z.strictObject({ imei: z.string().min(1), type: z.literal('camera') }),
    signedIn((call) => {
      const { devices } = call.region;
      // Looks through all devices of the region, whatever their type or account, so an IMEI stays
      // unique there.
      if (devices.all.some(({ imei }) => imei === call.body.imei)) return fail(409, 'The device exists');
      return ok({ result: deviceRecordOf(devices.addCamera(call.body.imei, accountNamedIn(call))) });
    }),
  ),

  cameraChange('attachideviceV2', (camera, vehicle, { region }) => {
    // Both ends are checked before the write, which keeps one camera to a vehicle and one vehicle
    // to a camera. Attaching a camera again to the vehicle it is on is a 409 too.
    if (camera.vehicleId) return fail(409, 'The device is attached to a vehicle');
    if (region.devices.camerasOn(vehicle.id).length > 0) return fail(409, 'The vehicle has a camera');
    camera.vehicleId = vehicle.id;
    return ok({ result: deviceRecordOf(camera) });
  }),

  cameraChange('detachideviceV2', (camera, vehicle) => {
    // Catches a free camera as well as one that is on another vehicle.
    if (camera.vehicleId !== vehicle.id) return fail(409, 'The device is not attached to this vehicle');
    camera.vehicleId = undefined;
    return ok({ result: deviceRecordOf(camera) });
  }),
];
