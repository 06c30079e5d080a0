/*
 * Hands out presigned upload addresses for installation photos. The whole list of paths is checked
 * before the first address is signed, so one bad path refuses the lot.
 */
import { z } from 'zod';
import { idList } from '../requests/vehiclesAsked';
import { post, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { vehiclesOpenTo } from '../world/access';

const PHOTO_PATH = /^field-installations\/([^/]+)\/images\/\d+\.jpg$/;
/** Where the catalogue's story uploads; that vehicle is nobody's. */
const TRIAL_PATH = /^installation-test\/[\w-]+\/\d+\.jpg$/;

export const installationPhotoEndpoints = [
  post(
    'file/upload',
    z.strictObject({
      device_type: z.literal('camera'),
      artifacts: idList.pipe(z.array(z.string().regex(PHOTO_PATH).or(z.string().regex(TRIAL_PATH))).min(1)),
      artifact_type: z.literal('jpg'),
    }),
    z.strictObject({}),
    signedIn(({ region, person, accountId, origin, query: { artifacts } }) => {
      if (accountId) throw new Refusal(400, 'an upload names no account');
      const open = new Set(vehiclesOpenTo(person, region.vehicles).map(({ id }) => id));
      // A trial path passes without a vehicle. For the others the captured part is a vehicle's id:
      // field-installations/v7/images/12.jpg needs v7 to be open to the caller.
      if (!artifacts.every((path) => TRIAL_PATH.test(path) || open.has(PHOTO_PATH.exec(path)?.[1] ?? ''))) {
        return fail(404, 'No such vehicle');
      }
      // The answer is keyed by path, so a path sent twice appears once, with the address signed
      // last.
      const addresses = artifacts.map((path) => [path, origin + region.objects.presign('PUT', path)]);
      return ok({ result: Object.fromEntries(addresses) });
    }),
  ),
];
