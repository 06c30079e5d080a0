/*
 * Takes a driver's face through onboarding: signed URLs for uploading three pictures and a video,
 * a job that checks them, and URLs for viewing the pictures. The object store links the steps,
 * since objectsOf derives the same names for a driver each time. Start marks the driver as
 * started, and the job's effect later settles that to success or failed.
 */
import { z } from 'zod';
import { portrait } from '../pictures/camera';
import { aboutDriver } from '../requests/aboutDriver';
import { get, noQuery, post } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { mayUse } from '../world/access';
import type { RegisteredDriver } from '../world/driverRegister';
import { draw } from '../world/fleet/draw';
import type { ObjectStore } from '../world/objectStore';

const LEARNING_TIME = 4000;

/** Clients name them by the account that they work in, which may lie above the driver's own. */
function objectsOf({ account_id, id }: RegisteredDriver, accountId = account_id) {
  // For account A and driver D the names run from `onboarding/A/D/D_img_1.jpeg` to `_img_3.jpeg`,
  // plus `D_vid_1.mp4`. The video keeps the .mp4 name even if its content is WebM.
  const prefix = `onboarding/${accountId}/${id}/${id}`;
  return { images: [1, 2, 3].map((number) => `${prefix}_img_${number}.jpeg`), video: `${prefix}_vid_1.mp4` };
}

/** How the files begin, in hexadecimal. Some browsers can record only WebM. */
const JPEG = /^ffd8ff/;
/**
 * An MP4 has `ftyp` (66747970) after four bytes of box size, hence the eight free hex digits;
 * 1a45dfa3 opens a WebM. The eight bytes that findFlaw reads are just enough for the longer
 * pattern.
 */
const MP4_OR_WEBM = /^(.{8}66747970|1a45dfa3)/;

/** Why the face can't be learnt from what was uploaded, if it can't. */
function findFlaw(driver: RegisteredDriver, objects: ObjectStore): string | undefined {
  const { images, video } = objectsOf(driver);
  // A missing object turns into an empty string, which matches neither format, so missing and
  // unreadable files are treated alike.
  const isA = (format: RegExp, name: string) =>
    format.test(Buffer.from(objects.get(name)?.body.subarray(0, 8) ?? []).toString('hex'));
  if (!images.every((name) => isA(JPEG, name))) return 'A picture of the face is missing or unreadable';
  if (!isA(MP4_OR_WEBM, video)) return 'The video is missing or unreadable';
}

export const driverOnboardingEndpoints = [
  get(
    'driver/:id/onboarding/urls',
    noQuery,
    aboutDriver((driver, { region, origin, accountId }) => {
      const stored = objectsOf(driver);
      const named = objectsOf(driver, accountId);
      const sign = (name: string) => origin + region.objects.presign('PUT', name);
      // Keys use the caller's account, but the URLs sign the path under the driver's own account,
      // where findFlaw will look. The two lists are paired by index, so they must keep the same
      // order.
      const img = Object.fromEntries(stored.images.map((name, index) => [named.images[index], sign(name)]));
      return ok({ result: { img, vid: { [named.video]: sign(stored.video) } } });
    }),
  ),

  post(
    'driver/:id/onboarding/start',
    noQuery,
    z.strictObject({ acc_id: z.string() }),
    aboutDriver((driver, { region: { drivers, jobs, objects }, person, body }) => {
      if (!mayUse(person, body.acc_id)) return fail(403, 'No access to this account');
      // Remarks from an earlier failure are cleared here, before the new attempt is judged.
      drivers.change(driver, { onboarding: 'started', onboarding_remarks: undefined });
      const conclude = () => {
        // The files are examined when the job takes effect, not when it is requested, so uploads
        // that arrive in between still count.
        const flaw = findFlaw(driver, objects);
        drivers.change(driver, { onboarding: flaw ? 'failed' : 'success', onboarding_remarks: flaw });
      };
      jobs.start(person.record.id, [{ after: LEARNING_TIME, tell: () => ({}), effect: conclude }]);
      return ok({});
    }),
  ),

  get(
    'driver/:id/onboarding/artefacts',
    noQuery,
    aboutDriver((driver, { region: { objects }, origin }) => {
      const names = objectsOf(driver).images.filter((name) => objects.get(name));
      // The samples were onboarded before the sandbox began. Their portraits must not pass for uploads.
      if (names.length === 0 && driver.onboarding === 'success') {
        const name = `portraits/${driver.id}.svg`;
        // Stored under `portraits/`, apart from the onboarding names, so neither the filter above
        // nor findFlaw ever finds it. A later request simply writes it again.
        objects.put(name, { contentType: 'image/svg+xml', body: Buffer.from(portrait(draw(0, driver.id))) });
        names.push(name);
      }
      // Numbered by position among the pictures found: if only the second and third exist, they
      // are answered as `img_1` and `img_2`.
      const entries = names.map((name, index) => [`img_${index + 1}`, origin + objects.presign('GET', name)]);
      return ok({ result: { img: Object.fromEntries(entries) } });
    }),
  ),
];
