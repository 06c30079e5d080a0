/*
 * Serves the files behind an unverified driver's alerts, a video clip or a still of the face, by
 * their bucket and key. The key decides everything: its start must match a vehicle open to the
 * caller, and its form selects the file. The file is then put in the region's object store and the
 * answer is a signed URL to it, not the content.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { z } from 'zod';
import { cabView } from '../pictures/camera';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { bucketOf } from '../world/fleet/cameraAlerts';
import { draw } from '../world/fleet/draw';
import type { Vehicle } from '../world/fleet/vehicles';
import type { StoredObject } from '../world/objectStore';

type AnyCall = SignedInCall<unknown, unknown>;

/** The keys of a camera's files begin with their vehicle's id. */
const vehiclesBehind = (names: readonly string[], { person, region }: AnyCall) =>
  vehiclesOpenTo(person, region.vehicles).filter(({ id }) => names.some((name) => name.startsWith(id)));

const drawing = (picture: string): StoredObject => ({
  contentType: 'image/svg+xml',
  body: Buffer.from(picture),
});

/**
 * Filled on demand and kept for the life of the process, so each clip is read from disk once.
 */
const clips = new Map<string, StoredObject>();

/** All alerts share one pair of clips, in the format that the asking device can play. */
function clipOf(camera: string, { client }: AnyCall): StoredObject {
  // A client that sends no user agent gets MP4.
  const format = /Chrome|Firefox/.test(client.userAgent ?? '') ? 'webm' : 'mp4';
  const name = `${camera}.${format}`;
  const clip = clips.get(name) ?? {
    contentType: `video/${format}`,
    body: readFileSync(join(__dirname, '../media', name)),
  };
  clips.set(name, clip);
  return clip;
}

function artefactOf(key: string, vehicle: Vehicle, call: AnyCall): StoredObject | undefined {
  // `V1/17/road.mp4` gives the camera `road`; `V1/stranger2/3.jpg` gives the face `stranger2` and
  // the shot `3`. For any other key the empty array leaves camera and shot undefined, and the
  // result is undefined.
  const [, camera, face = '', shot] =
    /^\w+\/(?:\d+\/(driver|road)\.mp4|(stranger\d)\/([1-3])\.jpg)$/.exec(key) ?? [];
  if (camera) return clipOf(camera, call);
  // The shot number sets the first argument, so shot 3 is drawn with 4.5, while vehicle and face
  // feed the draw.
  return shot ? drawing(cabView(1.5 * Number(shot), draw(vehicle.key, face))) : undefined;
}

function publish(name: string, file: StoredObject, { region: { objects }, origin }: AnyCall): string {
  objects.put(name, file);
  return origin + objects.presign('GET', name);
}

export const driverEndpoints = [
  get(
    'unverified_driver/:id/artifact',
    z.strictObject({ bucket: z.string().min(1), artefact_key: z.string().min(1) }),
    signedIn((call) => {
      const { bucket, artefact_key: key } = call.query;
      const [vehicle] = vehiclesBehind([key], call);
      // Stops at the first failed condition, so a vehicle that isn't open, a bucket of another
      // region and an unknown key all end in the same 404.
      const file = vehicle && bucket === bucketOf(call.region.id) && artefactOf(key, vehicle, call);
      return file ? ok({ result: publish(`${bucket}/${key}`, file, call) }) : fail(404, 'No such artefact');
    }),
  ),
];
