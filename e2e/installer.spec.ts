/*
 * Plays a fitter who pairs a camera with a vehicle, aims it at driver and road, and uploads photos
 * of the result. The vehicles are computed here with the sandbox's own generator, so plates, ids
 * and owners are known before the app starts. The helpers each cover a stretch of that path and
 * work only from the screen the previous one ends on: begin, connect, answer, the driver's
 * instructions, the road view, the heights. The sandbox makes requests fail and sets the camera's
 * pose. The checks look at the screen, at the device requests noted on the way, and at the
 * commands the camera received.
 */
import { resolve } from 'node:path';
import type { Page } from '@playwright/test';
import { createVehicles } from '../sandbox/world/fleet/vehicles';
import { button, heading } from './harness/controls';
import { test as base, expect } from './harness/journey';

/**
 * The tests type these plates into the app and compare these ids with its requests, so the call
 * must yield the same vehicles as the sandbox serves.
 */
const FLEET = createVehicles(1, 60);
/**
 * Takes the match at the given place, counted from 0. The constants below call this while the file
 * loads, so a fleet without such a vehicle stops the whole file at once with a clear message.
 */
const vehicleWhere = (fits: (vehicle: (typeof FLEET)[number]) => boolean, place = 0) => {
  const vehicle = FLEET.filter(fits)[place];
  if (!vehicle) throw new Error('The sample fleet has no such vehicle');
  return vehicle;
};
/**
 * Free means without a dash camera, so that pairing leads straight to success and not to a
 * question about detaching.
 */
const freeVehicle = (prefix: string, place = 0) =>
  vehicleWhere(({ id, hasDashCamera }) => id.startsWith(prefix) && !hasDashCamera, place);
const FREE = freeVehicle('in');
/**
 * The second match, so that it differs from FREE and can be paired after FREE has got its camera.
 */
const OTHER_FREE = freeVehicle('in', 1);
const FITTED = vehicleWhere(({ id, hasDashCamera }) => id.startsWith('in') && hasDashCamera);
/**
 * Built from the vehicle's id: an id of in7 would give DASHIN7. It must match the serial the
 * sandbox holds for this vehicle, or the conflicts below would not arise.
 */
const FITTED_SERIAL = `DASH${FITTED.id.toUpperCase()}`;
/**
 * A camera that is on no vehicle at the start of a test.
 */
const SPARE_SERIAL = 'CAM0000001';

/**
 * Written as rgb() because toHaveCSS compares the computed value, and browsers report colours in
 * that form.
 */
const LIME = 'rgb(132, 204, 22)';
const RED = 'rgb(239, 68, 68)';

const dialog = (page: Page) => page.getByRole('alertdialog');
/**
 * Hidden boxes are passed over and the last visible one is taken, so there is one element to check
 * even when several views are in the document.
 */
const faceBox = (page: Page) => page.getByTestId('face-box').filter({ visible: true }).last();
const streams = (page: Page) => page.getByAltText('Camera stream');
const serialField = (page: Page) => page.getByLabel('Enter Serial Number');

const test = base.extend<{
  /** Signs in and opens the pairing screen. */
  begin: (username?: string) => Promise<void>;
  /** What the app has asked the back end to change about devices. */
  deviceChanges: string[];
}>({
  // Hands the test a function instead of doing the work at once, so that the test chooses the user
  // and the moment.
  begin: async ({ page, signIn, standAt }, use) => {
    await use(async (username) => {
      // The location is set before the sign-in, because the calibration button stays disabled
      // while the location is not permitted.
      await standAt({ latitude: 18.52, longitude: 73.85 });
      await signIn(username);
      await button(page, 'Camera Calibration').click();
    });
  },
  // Listens from before the test body starts, so nothing is missed. The array is filled as
  // requests leave, and a test reads it at the end.
  deviceChanges: async ({ page }, use) => {
    const changes: string[] = [];
    page.on('request', (request) => {
      // Keeps the part that tells what changed: an address ending in
      // in7/detachideviceV2/camera-A?x=1 is noted as in7/detachideviceV2/camera-A. The method
      // check leaves out other requests to the same address, such as a preflight.
      const change = /(createV2|[^/]+\/(at|de)tachideviceV2\/[^?]+)/.exec(request.url())?.[0];
      if (change && request.method() === 'POST') changes.push(change);
    });
    await use(changes);
  },
});

test.use({ build: { INSTALLER_VARIANT: 'brismar' } });

async function pick(page: Page, what: 'Account' | 'Vehicle', label: string) {
  await page.getByRole('combobox', { name: `Select ${what}` }).click();
  await page.getByPlaceholder(`Search ${what}s`).fill(label);
  await page.getByRole('menuitem', { name: label }).click();
  // Waits until the menu has closed, so that the next press does not land on it.
  await expect(page.getByPlaceholder(`Search ${what}s`)).toBeHidden();
}

async function connect(page: Page, serial: string, plate: string) {
  await serialField(page).fill(serial);
  await pick(page, 'Vehicle', plate);
  await button(page, 'Connect Camera').click();
}

/**
 * Looks for the dialog by its question and waits for that one to go. Another dialog that opens
 * right after the choice therefore does not keep this waiting.
 */
async function answer(page: Page, question: string, choice = 'Continue') {
  const asking = dialog(page).filter({ hasText: question });
  await asking.getByRole('button', { name: choice, exact: true }).click();
  await expect(asking).toBeHidden();
}

const ATTACHED = 'Camera has been successfully added to the vehicle';

/**
 * Goes from the first instruction to the driver's view. The first two presses turn the pages, the
 * dialog about the level sensor must be closed before the last one.
 */
async function followDriverInstructions(page: Page) {
  await expect(page.getByText('Steps: 1/3')).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, 'Continue').click();
  await answer(page, 'Ensure to place the level sensor as shown in the image', 'Done');
  await button(page, 'Next').click();
}

async function openRoadView(page: Page) {
  await button(page, 'Configure Road Facing.').click();
  await expect(page.getByText('Steps: 1/1')).toBeVisible();
  await button(page, 'Next').click();
}

/**
 * An empty text clears its field, which is how a test leaves a height out. The defaults reach the
 * camera as 120-95-40, in the order H1, H2, D.
 */
async function confirmHeights(page: Page, heights = { H1: '120', H2: '95', D: '40' }) {
  for (const [name, height] of Object.entries(heights)) await page.getByLabel(`${name} (in cm)`).fill(height);
  await button(page, 'Confirm & Preview').click();
}

/** Waits until so many streams, and no more, have each shown a picture. */
async function expectVideo(page: Page, count: number) {
  // A picture's natural width is 0 until it has data, so a stream that is present but blank does
  // not count. The property is read by name because the elements are not typed as images.
  const widths = () =>
    streams(page).evaluateAll((pictures) => pictures.map((picture) => Reflect.get(picture, 'naturalWidth')));
  // Comparing whole lists checks number and content together: for a count of 2 it must be exactly
  // [640, 640], so a third stream fails as well.
  await expect.poll(widths).toEqual(Array(count).fill(640));
}

async function addPhoto(page: Page, file: string) {
  const count = await button(page, 'Photo').count();
  // The wait starts before the press and is awaited after it, since the chooser opens during the
  // press.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add Image').click();
  await (await chooser).setFiles(resolve(__dirname, '../assets', file));
  // Waits for the new photo to be listed. Without this, a second call could count too early and
  // expect the wrong total.
  await expect(button(page, 'Photo')).toHaveCount(count + 1);
}

test('a fitter installs a new camera, and then another', async ({ page, sandbox, begin, step, deliver }) => {
  await step('begin', async () => {
    await begin();
    // Nine characters are refused, while the same text with a tenth is accepted in the next step.
    await serialField(page).fill('new123456');
    await expect(page.getByText('Invalid Serial Number')).toBeVisible();
    await expect(button(page, 'Connect Camera')).toBeDisabled();
  });
  await step('pair, at the second press', async () => {
    // Fails one time only, so the second press, with the same entries still in place, goes
    // through.
    await sandbox.fail('idevice/listV2', { code: 500, times: 1 });
    await connect(page, 'new1234567', FREE.plate);
    await expect(page.getByText('Failed to attach camera to vehicle')).toBeVisible();
    await button(page, 'Connect Camera').click();
    await expect(dialog(page)).toContainText(ATTACHED);
  });
  await step('start the camera', async () => {
    await answer(page, ATTACHED);
    // The serial was typed in small letters, and the app shows it in capitals.
    await expect(page.getByText('Selected Camera: NEW1234567')).toBeVisible();
    await expect(page.getByLabel('Starting Deployment Mode: Done')).toBeVisible();
  });
  await step('read the instructions', async () => {
    await expect(page.getByText('Steps: 1/3')).toBeVisible();
    // On the first instruction the back key must leave the screen as it is, just as there is no
    // button to go back.
    await deliver('backKey', null);
    await expect(heading(page, 'Fix camera for Driver')).toBeVisible();
    await expect(button(page, 'Back')).toHaveCount(0);
  });
  await step('aim at the driver', async () => {
    await followDriverInstructions(page);
    await expect(faceBox(page)).toHaveCSS('border-color', LIME);
    await expectVideo(page, 1);
  });
  await step('aim at the road', async () => {
    await openRoadView(page);
    // H2 is empty and H1 starts with a zero, so the preview must not open.
    await confirmHeights(page, { H1: '050', H2: '', D: '1000' });
    await expect(page.getByLabel('H1 (in cm)')).toHaveAttribute('aria-invalid', 'true');
    // The list of one text also demands that there is just one such message: the other two fields
    // are filled.
    await expect(page.getByText(/ is required$/)).toHaveText(['H2 is required']);
    // Still a single stream, as the combined preview has not begun.
    await expectVideo(page, 1);
  });
  await step('preview', async () => {
    await confirmHeights(page);
    await expect(button(page, 'Finish')).toBeEnabled();
    await expectVideo(page, 2);
  });
  await step('take photos', async () => {
    await button(page, 'Finish').click();
    await expect(button(page, 'upload images')).toBeDisabled();
    await addPhoto(page, 'app-icon.png');
    await addPhoto(page, 'app-icon-foreground.png');
    await expect(page.getByText('No Internet Connection')).toBeHidden();
    // The whole log in order. The heights appear once, so the refused entry sent nothing to the
    // camera, and the stop comes after Finish.
    expect(await sandbox.listCameraCommands()).toEqual([
      'start_deployment',
      'change-stream-road',
      'set-camera-height-120-95-40',
      'change-stream-combined',
      'stop_deployment_mode',
    ]);
  });
  await step('upload', async () => {
    await button(page, 'upload images').click();
    await expect(page.getByText('Camera Calibration Complete')).toBeVisible();
    const stored = await sandbox.listObjects('field-installations/');
    // The photos are numbered from 0 under the vehicle's id, here images/0.jpg and images/1.jpg.
    expect(Object.keys(stored)).toEqual([0, 1].map((n) => `field-installations/${FREE.id}/images/${n}.jpg`));
    // A name in the store does not prove that a picture arrived, so the smallest value must also
    // exceed 1000.
    expect(Math.min(...Object.values(stored))).toBeGreaterThan(1000);
  });
  await step('go home', async () => {
    await button(page, 'Home').click();
    await expect(page.getByLabel('Location Permisson: Done')).toBeVisible();
    await expect(page.getByText('Camera Calibration Complete')).toHaveCount(0);
  });
  await step('install the next camera', async () => {
    await button(page, 'Camera Calibration').click();
    // The serial of the first camera must not be carried into the next installation.
    await expect(serialField(page)).toHaveValue('');
    await connect(page, SPARE_SERIAL, OTHER_FREE.plate);
    await answer(page, ATTACHED);
    await followDriverInstructions(page);
    await openRoadView(page);
  });
  await step('go back to the driver', async () => {
    await expect(heading(page, 'Road Facing View')).toBeVisible();
    // The first press leads from the road view back to its instructions, the second to the
    // driver's view. The camera then has to be told to change its stream back.
    await deliver('backKey', null);
    await expect(heading(page, 'Adjust Road Facing Camera')).toBeVisible();
    await deliver('backKey', null);
    await expect(heading(page, 'Driver Facing View')).toBeVisible();
    // The log runs on from the first camera, whose five commands were checked above, so slice(5)
    // leaves those of the second. It is polled because the last command may arrive after the
    // heading shows.
    await expect
      .poll(async () => (await sandbox.listCameraCommands()).slice(5))
      .toEqual(['start_deployment', 'change-stream-road', 'change-stream-driver']);
    await expectVideo(page, 1);
  });
});

test('a parent user picks the account and scans the serial number', async ({ page, begin, step }) => {
  // Belongs to another account than the vehicle tried first below, which is what makes the change
  // of account visible.
  const vehicle = freeVehicle('dn');
  await step('begin', async () => {
    await begin('leela@deccanfreight.example');
    // A user with several accounts must choose one before a vehicle can be picked.
    await expect(page.getByRole('combobox', { name: 'Select Vehicle' })).toBeDisabled();
  });
  await step('leave the scanner, and open it again', async () => {
    await button(page, 'Scan Barcode').click();
    await button(page, 'Cancel').click();
    await button(page, 'Scan Barcode').click();
    // The code holds three parts between semicolons. The middle one has to end up in the field, in
    // capitals, as NORTH000001.
    await page.getByLabel('What the code says').fill('x;north000001;y');
  });
  await step("another account keeps nothing of the first one's vehicle", async () => {
    const first = freeVehicle('de');
    await button(page, 'Read').click();
    await expect(serialField(page)).toHaveValue('NORTH000001');
    await pick(page, 'Account', first.owner.display_name);
    await pick(page, 'Vehicle', first.plate);
    // Choosing the same account again must keep the vehicle. Only the change to a different
    // account, three lines on, may empty it.
    await pick(page, 'Account', first.owner.display_name);
    await expect(page.getByRole('combobox', { name: 'Select Vehicle' })).toContainText(first.plate);
    await expect(button(page, 'Connect Camera')).toBeEnabled();
    await pick(page, 'Account', vehicle.owner.display_name);
    await expect(page.getByRole('combobox', { name: 'Select Vehicle' })).toContainText('Select Vehicle');
    await expect(button(page, 'Connect Camera')).toBeDisabled();
  });
  await step('choose', async () => {
    await pick(page, 'Vehicle', vehicle.plate);
  });
  await step('pair', async () => {
    const attach = page.waitForResponse(/attachideviceV2/);
    await button(page, 'Connect Camera').click();
    // Checks the pairing as the back end recorded it: camera, account and vehicle together.
    // Further fields in the answer are allowed.
    expect((await (await attach).json()).result).toMatchObject({
      imei: 'NORTH000001',
      account_id: vehicle.owner.id,
      vid: vehicle.id,
    });
    await expect(dialog(page)).toContainText(ATTACHED);
  });
});

test.describe('a conflict', () => {
  test('over the same camera needs no request', async ({ page, begin, step, deviceChanges }) => {
    // The full sentence is compared, because the conflicts differ in their wording and a part of
    // it could fit another one.
    const question = `Camera ${FITTED_SERIAL} is already attached to this vehicle ${FITTED.plate}. Continue with camera calibration?`;
    await begin();
    await step('ask', async () => {
      await connect(page, FITTED_SERIAL, FITTED.plate);
      await expect(dialog(page)).toContainText(question);
    });
    await answer(page, question);
    await expect(page.getByText('Steps: 1/3')).toBeVisible();
    // The camera is on this vehicle already, so going on must neither detach nor attach.
    expect(deviceChanges).toEqual([]);
  });

  test('over the vehicle’s other camera detaches that', async ({
    page,
    sandbox,
    begin,
    step,
    deviceChanges,
  }) => {
    const question = `Camera ${FITTED_SERIAL} is already attached to vehicle ${FITTED.plate}. Do you want to detach ${FITTED_SERIAL} and pair new camera?`;
    const detach = `${FITTED.id}/detachideviceV2/camera-${FITTED_SERIAL}`;
    await begin();
    await step('the detach fails', async () => {
      // Each failure in this test lasts for one request, so every new press gets one stage further
      // than the last.
      await sandbox.fail('detachideviceV2', { code: 500, times: 1 });
      await connect(page, SPARE_SERIAL, FITTED.plate);
      await answer(page, question);
      await expect(page.getByText('Failed to detach camera from vehicle')).toBeVisible();
    });
    // This time the detach succeeds and the attach fails, which leaves the vehicle without a
    // camera. That is why the next step meets no question.
    await step('the attach fails', async () => {
      await sandbox.fail('/attachideviceV2', { code: 500, times: 1 });
      await button(page, 'Connect Camera').click();
      await answer(page, question);
      await expect(page.getByText('Failed to attach camera to vehicle')).toBeVisible();
      await expect(serialField(page)).toHaveValue('');
    });
    await step('the vehicle is free now', async () => {
      await connect(page, SPARE_SERIAL, FITTED.plate);
      await expect(dialog(page)).toContainText(ATTACHED);
    });
    const attach = `${FITTED.id}/attachideviceV2/camera-${SPARE_SERIAL}`;
    // The first press sends a detach that fails, the second a detach that succeeds and an attach
    // that fails, the third just an attach. A repeated detach after the vehicle is free would show
    // up here.
    expect(deviceChanges).toEqual([detach, detach, attach, attach]);
  });

  test('over the camera’s other vehicle moves it', async ({ page, sandbox, begin, step, deviceChanges }) => {
    const question = `Camera ${FITTED_SERIAL} is already attached to vehicle ${FITTED.plate}. Do you want to detach camera from vehicle ${FITTED.plate} and attach to vehicle ${FREE.plate}?`;
    await begin();
    await step('ask', async () => {
      await connect(page, FITTED_SERIAL, FREE.plate);
      await expect(dialog(page)).toContainText(question);
    });
    await step('tap while the detach is slow', async () => {
      // Holds the detach for two seconds, which leaves time to press the button while it is under
      // way.
      await sandbox.fail('detachideviceV2', { delay: 2000 });
      await answer(page, question);
      await expect(page.getByText('Detaching existing camera')).toBeVisible();
      // Forced, since Playwright would otherwise wait until the button can be pressed, and by then
      // the detach would be over.
      await button(page, 'Connect Camera').click({ force: true });
    });
    await expect(dialog(page)).toContainText(ATTACHED);
    // One detach and one attach, in that order: the extra press must not have started a second
    // round.
    expect(deviceChanges).toEqual([
      `${FITTED.id}/detachideviceV2/camera-${FITTED_SERIAL}`,
      `${FREE.id}/attachideviceV2/camera-${FITTED_SERIAL}`,
    ]);
  });
});

test('a camera that is hard to reach leaves a way out', async ({
  page,
  sandbox,
  begin,
  step,
  passTime,
  expectErrors,
}) => {
  expectErrors(/503.*camera\//);
  const banner = page.getByText('No Internet Connection');
  await begin();
  await step('two connections fail', async () => {
    // Two failures are fewer than the app's tries over Bluetooth, so that step still succeeds. The
    // three failed joins use up the tries for the hotspot, which ends as Failed.
    await sandbox.fail('bluetooth/connect', { status: 503, times: 2 });
    await sandbox.fail('wifi/join', { status: 503, times: 3 });
    await connect(page, FITTED_SERIAL, FITTED.plate);
    await answer(page, 'Continue with camera calibration?');
    await expect(page.getByText('Camera not connected. Trying again')).toBeVisible();
    await expect(page.getByLabel('Starting Deployment Mode: In progress')).toBeVisible();
  });
  await step('three joins fail', async () => {
    await expect(page.getByLabel('Starting Deployment Mode: Done')).toBeVisible();
    await expect(page.getByLabel('Connecting to Camera Wifi Hotspot: Failed')).toBeVisible();
    await expect(page.getByText('Camera not connected. Trying again')).toBeVisible();
    // A failed join to the camera must not be reported as a lost internet connection.
    await expect(banner).toBeHidden();
  });
  // Leaves through Home and pairs the same camera with the same vehicle, so the question is the
  // one about going on and nothing is detached.
  const beginAgain = async () => {
    await button(page, 'Home').click();
    // The old connecting screen must be gone, or the checks that follow could read its steps.
    await expect(heading(page, 'Connecting Camera')).toHaveCount(0);
    await button(page, 'Camera Calibration').click();
    await connect(page, FITTED_SERIAL, FITTED.plate);
    await answer(page, 'Continue with camera calibration?');
  };
  await step('the second step hangs', async () => {
    // A single failed discovery leaves the step in progress. The way home is not offered at once,
    // but only after 30 seconds have passed.
    await sandbox.fail('bluetooth/discover', { status: 503, times: 1 });
    await beginAgain();
    await expect(page.getByLabel('Starting Deployment Mode: In progress')).toBeVisible();
    await expect(button(page, 'Home')).toBeHidden();
    await passTime(30_000);
    await expect(button(page, 'Home')).toBeVisible();
  });
  await step('on the hotspot at last', async () => {
    // The failures set above were limited in number and are used up, so this round reaches the
    // instructions.
    await beginAgain();
    await expect(page.getByText('Steps: 1/3')).toBeVisible();
    await expect(banner).toBeHidden();
  });
});

test('a calibration that never passes can be given up', async ({ page, sandbox, begin, step, passTime }) => {
  await begin();
  await connect(page, SPARE_SERIAL, FREE.plate);
  await answer(page, ATTACHED);
  await followDriverInstructions(page);
  await step('the camera is silent for long', async () => {
    await expect(faceBox(page)).toBeVisible();
    // The box was visible before, so its disappearance shows that the app noticed the silence.
    await sandbox.setCameraPose('silent');
    await expect(faceBox(page)).toBeHidden();
    await expect(button(page, 'Home')).toBeHidden();
    await passTime(30_000);
    // The picture keeps coming while the pose data stay away: the two are separate.
    await expectVideo(page, 1);
  });
  await step('go home', async () => {
    await button(page, 'Home').click();
    await expect(heading(page, 'Driver Facing View')).toHaveCount(0);
    // Leaving halfway must still take the camera out of deployment mode. No road command appears,
    // as that view was not reached.
    await expect
      .poll(() => sandbox.listCameraCommands())
      .toEqual(['start_deployment', 'stop_deployment_mode']);
    await expect(page.getByText('No Internet Connection')).toBeHidden();
  });
  // The first camera ended in silence. A lime box here shows that pose data arrive for the second
  // one and that the old connection is not reused.
  await step('the next camera gets a link of its own', async () => {
    await button(page, 'Camera Calibration').click();
    await connect(page, FITTED_SERIAL, FITTED.plate);
    await answer(page, 'Continue with camera calibration?');
    await followDriverInstructions(page);
    await expect(faceBox(page)).toHaveCSS('border-color', LIME);
  });
});

test.describe('on a small phone', () => {
  // The width matters below: half of 360 is 180, so a face box that starts beyond 180 lies in the
  // right half.
  test.use({ viewport: { width: 360, height: 640 } });

  test('a badly seen driver and a refused photo hold the fitter up', async ({
    page,
    sandbox,
    begin,
    step,
    expectErrors,
  }) => {
    // Announces the refusal of the photo in the step further down, which the browser reports as an
    // error.
    expectErrors(/403.*storage\//);
    await step('begin', () => begin());
    await connect(page, SPARE_SERIAL, FREE.plate);
    await answer(page, ATTACHED);
    await followDriverInstructions(page);
    await step('the driver sits outside the box', async () => {
      await sandbox.setCameraPose('away');
      await expect(faceBox(page)).toHaveCSS('border-color', RED);
      await expect(button(page, 'Configure Road Facing.')).toBeDisabled();
      await expectVideo(page, 1);
      // The camera sees the face on its left, and the picture is mirrored.
      expect((await faceBox(page).boundingBox())?.x).toBeGreaterThan(180);
    });
    await step('reload the picture', async () => {
      // The wait is set up before the press, since the new request for the stream leaves at once.
      // Seeing a picture alone would not prove a reload, as one was already there.
      const stream = page.waitForRequest(/camera\/9000/);
      await button(page, 'Reload').click();
      await stream;
      await expectVideo(page, 1);
    });
    await step('aim at the road', async () => {
      // The driver has to be seen well again, because the button to the road view is disabled
      // while the face is outside the box.
      await sandbox.setCameraPose('ahead');
      await openRoadView(page);
      await expectVideo(page, 1);
    });
    await confirmHeights(page);
    for (const pose of ['turned', 'eyesShut'] as const) {
      await step(`the driver's pose is ${pose}`, async () => {
        // Every round starts from a good pose with Finish enabled. Otherwise the red box and the
        // disabled button could be left from the round before.
        await sandbox.setCameraPose('ahead');
        await expect(button(page, 'Finish')).toBeEnabled();
        await sandbox.setCameraPose(pose);
        await expect(faceBox(page)).toHaveCSS('border-color', RED);
        await expect(button(page, 'Finish')).toBeDisabled();
        await expectVideo(page, 2);
      });
    }
    await step('the camera falls silent', async () => {
      await sandbox.setCameraPose('ahead');
      await expect(button(page, 'Finish')).toBeEnabled();
      await sandbox.setCameraPose('silent');
      // Counts the boxes in the whole document, hidden ones included: without pose data there must
      // be none.
      await expect(page.getByTestId('face-box')).toHaveCount(0);
      await expect(button(page, 'Finish')).toBeDisabled();
    });
    await step('review a photo', async () => {
      await sandbox.setCameraPose('ahead');
      await button(page, 'Finish').click();
      // Three photos, of which the review deletes one. Two remain, so the upload has a second
      // photo, images/1.jpg, that can be refused.
      for (const file of ['app-icon.png', 'app-icon.png', 'app-icon-foreground.png'])
        await addPhoto(page, file);
      await button(page, 'Photo').first().click();
      await expect(page.getByText('Captured Image')).toBeVisible();
    });
    await step('the second photo is refused', async () => {
      await button(page, 'Delete').click();
      // The delay keeps the upload running long enough to see that no photo can be added
      // meanwhile. It fails once, so the retry passes.
      await sandbox.fail('images/1.jpg?', { status: 403, delay: 1500, times: 1 });
      await button(page, 'upload images').click();
      await expect(button(page, 'Add Image')).toBeDisabled();
      await expect(dialog(page)).toContainText('Error uploading images to s3');
    });
    await step('try again', async () => {
      await answer(page, 'Error uploading', 'OK');
      // Both photos must still be there after the refusal, so the fitter need not take them again.
      await expect(button(page, 'Photo')).toHaveCount(2);
      await button(page, 'upload images').click();
      await expect(page.getByText('Camera Calibration Complete')).toBeVisible();
      expect(Object.keys(await sandbox.listObjects('field-installations/'))).toHaveLength(2);
    });
  });
});

test('without the location there is nothing to do but log out', async ({ page, signIn, step }) => {
  // Runs before the page's own scripts at each load, so the permission is blocked from the start
  // and also after the later page load by a link. It has to be added before the sign-in.
  await page.addInitScript(() => {
    globalThis.marsolvPlatform = { answers: { permissions: { location: 'blocked' } } };
  });
  await step('sign in', async () => {
    await signIn();
    await expect(page.getByText('Please enable permissions from Settings')).toBeVisible();
    await expect(button(page, 'Check Permissions')).toBeHidden();
    await expect(button(page, 'Camera Calibration')).toBeDisabled();
  });
  await step('look for the main app', async () => {
    // Set on the context because the store opens in a new page, which a route on this page would
    // not cover. The answer comes from here, so the test needs no outside network.
    await page.context().route(/play\.google\.com/, (route) => route.fulfill({ body: 'The store' }));
    const store = page.waitForEvent('popup');
    await page.getByRole('link', { name: 'Marsolv' }).click();
    await expect(await store).toHaveURL(/details\?id=zir\.uduvizedav$/);
    await (await store).close();
  });
  await step('start again, by a link that is meant for the main app', async () => {
    // Collects requests that carry the link's token. The page load itself has it in its address
    // and is left out, so what remains would be the app trying to use it.
    const exchanges: string[] = [];
    page.on('request', (request) => {
      if (request.url().includes('abc123') && !request.isNavigationRequest()) exchanges.push(request.url());
    });
    await page.goto(`/?link=${encodeURIComponent('http://app.localhost/alert?temp_token=abc123')}`);
    await expect(heading(page, 'Marsolv Installer')).toBeVisible();
    // Checked once the start screen stands: the installer must not have spent a token that is
    // meant for the other app.
    expect(exchanges).toEqual([]);
  });
  await step('log out', async () => {
    const logout = page.waitForResponse(/logout/i);
    await button(page, 'Logout').click();
    // The code is read from the answer's body, where the back end tells its own result, and not
    // from the HTTP status.
    expect((await (await logout).json()).status.code).toBe(200);
    await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
  });
});
