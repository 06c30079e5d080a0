/*
 * Plays the whole face onboarding of a driver in a real browser: poses in front of the camera, a
 * recording of blinks, a confirmation and the final status. The helpers at the top work a drawn
 * driver and the page's platform double in place of a person and a device. Refusals, delays and
 * lost answers come from the sandbox fixture or from page routes, and device events such as the
 * back key go through deliver. The steps of a test share one page and build on what the step
 * before left behind, so they can't be reordered or run alone.
 */
import type { Page } from '@playwright/test';
import type { MarsolvPlatform } from '../src/platform/browser/platformDouble';
import type { PermissionStatus } from '../src/platform/permissions/types';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';

/**
 * The visible filter skips hidden elements with the same text. Two visible matches still fail,
 * because Playwright's assertion wants a single element. For a RegExp the exact option has no
 * effect, so anchors do that work.
 */
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();

/** Presses one of the buttons that work the drawn driver. */
const haveDriver = (page: Page, action: 'Left' | 'Ahead' | 'Right' | 'Blink' | 'Leave') =>
  page.getByRole('group', { name: 'The drawn driver' }).getByRole('button', { name: action }).click();

/**
 * Changes the stored answer and presses nothing, so a test sets it before the press that asks for
 * the camera. The status is handed over as an argument because the callback runs in the browser,
 * where variables of the test don't exist.
 */
const answerCamera = (page: Page, status: PermissionStatus) =>
  page.evaluate((status) => {
    (globalThis.marsolvPlatform as MarsolvPlatform).answers.permissions.camera = status;
  }, status);

async function openDashboard(page: Page) {
  await openFromMenu(page, 'Driver Management');
  await see(page, 'Onboarded Drivers');
}

/**
 * The bar holds a rounded percentage: 1 pose gives 33, 2 give 67 and 3 give 100.
 */
const seePosesTaken = (page: Page, count: number) =>
  expect(page.getByRole('progressbar').filter({ visible: true })).toHaveAttribute(
    'aria-valuenow',
    String(Math.round((count / 3) * 100)),
  );

/**
 * Returns while the recording is still running; the caller has to let it end, by waiting or by
 * moving the clock. REC is awaited first so that the blinks fall inside the recording.
 */
async function recordBlinks(page: Page, times: number) {
  await button(page, 'Start Recording').click();
  await see(page, 'REC');
  for (let blink = 0; blink < times; blink += 1) await haveDriver(page, 'Blink');
  // The number and its label are separate texts under one parent, so the parent reads "3blinks
  // detected", without a space.
  await expect(page.getByText('blinks detected').locator('..')).toHaveText(`${times}blinks detected`);
}

/** The addresses of the stored pictures, as the app hears them in the course of an action. */
async function picturesListedBy(page: Page, action: () => Promise<unknown>): Promise<string[]> {
  // The wait is set up before the action starts, so an answer that comes during the action isn't
  // missed. The long timeout leaves room for a recording in real time.
  const [answer] = await Promise.all([
    page.waitForResponse(/onboarding\/artefacts/, { timeout: 40_000 }),
    action(),
  ]);
  // The order of the addresses follows the keys of the answer, and the check of the yaws further
  // down relies on it.
  return Object.values((await answer.json()).result.img);
}

const measure = (page: Page, urls: string[]) =>
  page.evaluate(
    (urls) =>
      Promise.all(
        urls.map(async (url) => {
          // Decodes the stored bytes instead of trusting what the app displays. A square picture
          // would count as sideways.
          const { width, height } = await createImageBitmap(await (await fetch(url)).blob());
          return width < height ? 'upright' : 'sideways';
        }),
      ),
    urls,
  );

// Countdowns, recordings and the wait for the status run in real time.
test.slow();

test('a new driver is onboarded', async ({ page, signIn, sandbox, step, deliver, expectErrors }) => {
  // Covers the confirmation step below, where the answer to the start request is lost on purpose.
  expectErrors(/net::ERR_.*onboarding\/start/);
  const phone = '9822055555';
  const onboarded = page.getByTestId('driver-count-onboarded');
  const field = (name: RegExp) => page.getByRole('textbox', { name });
  const uploads: string[] = [];
  page.on('request', (request) => {
    // Keeps the last part of the path of each PUT in the order sent, so a path ending in
    // /7_img_1.jpeg is noted as 7_img_1.jpeg. It listens from before the sign-in, and an
    // unexpected PUT would break the comparison below.
    if (request.method() === 'PUT') uploads.push(new URL(request.url()).pathname.split('/').at(-1) ?? '');
  });

  await signIn();
  await openDashboard(page);
  // textContent reads once without retrying, so a digit has to be there first; an empty text would
  // turn into 0 and spoil the comparison at the end.
  await expect(onboarded).toHaveText(/\d/);
  const onboardedBefore = Number(await onboarded.textContent());

  // Left unawaited here, since the request is sent inside the next step. Its answer supplies the
  // id that prefixes the upload names.
  const created = page.waitForResponse(/driver\/create/);
  await step('add a driver and verify the phone', async () => {
    await button(page, /Add Driver/i).click();
    await field(/driver name/i).fill('Kiran Jadhav');
    await field(/driving license number/i).fill('MH12 20190012345');
    await button(page, /expiry date/i).click();
    await button(page, /^confirm$/i).click();
    await field(/primary mobile number/i).fill(phone);
    await button(page, /^next$/i).click();
    await button(page, /verify mobile number/i).click();
    await button(page, /send otp/i).click();
    const code = page.getByLabel('OTP', { exact: true });
    // The argument of fill is evaluated before fill does any waiting, so without this line the
    // code could be looked up before it was sent.
    await expect(code).toBeAttached();
    await code.fill(await sandbox.readCode(`91${phone}`));
    await button(page, /^verify$/i).click();
    await expect(code).toBeHidden();
    await button(page, /^next$/i).click();
    await see(page, 'Driver Added Successfully');
  });
  const { id } = (await (await created).json()).result[0];

  await step('read the guidelines', async () => {
    await button(page, /^continue$/i).click();
    await see(page, '4. Pescribed glasses are allowed.');
  });

  await step('get ready', async () => {
    await button(page, 'Start face onboarding').click();
    await see(page, 'Get Ready');
  });

  await step('the centre is taken', async () => {
    // No button of the driver has been pressed yet: facing ahead is the starting position, and the
    // centre is taken by itself.
    await seePosesTaken(page, 1);
    await see(page, 'Ask the driver to slowly tilt face to the left');
    await expect(button(page, 'Next')).toBeDisabled();
  });

  await step('step away', async () => {
    await haveDriver(page, 'Leave');
    await see(page, 'No face detected');
    await deliver('driverHead', { isInView: true, y: 0.3 });
    await see(page, 'Please bring face inside the circle');
    // Only the changed values are given. isInView is left out, yet a face that is too small is
    // expected, not a missing one.
    await deliver('driverHead', { y: 0.5, size: 0.25 });
    await see(page, 'Please move closer');
  });

  await step('the front camera goes on from there', async () => {
    await button(page, 'Switch camera').click();
    // Being asked for the left side shows that the centre taken with the other camera still
    // counts.
    await see(page, 'Slowly tilt your face to the left');
    // With the front camera the sides are swapped: the Right button fulfils the request for the
    // left, and Left then completes the right. In the next test, with the camera it opens with,
    // Left comes without such a swap.
    await haveDriver(page, 'Right');
    await see(page, 'Slowly tilt your face to the right');
  });

  await step('all three poses are stored', async () => {
    await haveDriver(page, 'Left');
    await see(page, 'Press Next to continue');
  });

  await step('blink three times', async () => {
    await button(page, 'Next').click();
    await see(page, /^After clicking the start button/);
    await recordBlinks(page, 3);
  });

  let pictures: string[] = [];
  await step('see the final confirmation', async () => {
    // The recording already runs, so the action merely sees REC; the wait for the answer spans the
    // rest of the recording and the upload.
    pictures = await picturesListedBy(page, () => see(page, 'REC'));
    await see(page, 'Image not aligned?');
    await expect(page.getByText(/verification is pending/i)).toBeHidden();
  });
  // Compares order and number too, so a pose sent twice would fail. It has to stand before the
  // rotation, which uploads pictures again.
  expect(uploads).toEqual(
    ['img_1.jpeg', 'img_2.jpeg', 'img_3.jpeg', 'vid_1.mp4'].map((name) => `${id}_${name}`),
  );
  expect(await measure(page, pictures)).toEqual(['upright', 'upright', 'upright']);
  // The drawn pictures carry their yaw as readable text within the file. Without a match the value
  // ends as NaN and the comparison fails.
  const yaws = pictures.map(
    async (url) => /"yaw":(-?\d+)/.exec(await (await page.request.get(url)).text())?.[1],
  );
  // Just the direction matters: a yaw of 20 would give 1 and one of -20 would give -1, while the
  // centre must be exactly 0.
  expect((await Promise.all(yaws)).map((yaw) => Math.sign(Number(yaw)))).toEqual([0, 1, -1]);

  await step('rotate the pictures', async () => {
    // Holds one answer back for three seconds, long enough to catch the button in its waiting
    // state.
    await sandbox.fail('onboarding/urls', { delay: 3000, times: 1 });
    await button(page, 'Rotate').click();
    await expect(button(page, 'Please wait')).toBeDisabled();
    await expect(button(page, 'Confirm details')).toBeEnabled();
  });
  // The addresses are the ones fetched before, so this proves that the stored files themselves
  // were replaced.
  expect(await measure(page, pictures)).toEqual(['sideways', 'sideways', 'sideways']);

  await step('confirm, though the answer is lost while an alert is read', async () => {
    await sandbox.fail('onboarding/start', { delay: 1000, lost: true, times: 1 });
    // Set up before the press, so that the look-up can't slip by while the alert is delivered.
    const lookUp = page.waitForResponse(/driver\/getbyids/);
    await button(page, 'Confirm details').click();
    await deliver('push', { subtype: 'idling', loc: [18.5, 73.8] });
    await lookUp;
    await expect(page.getByTestId('screen-AlertDetailsScreen')).toBeVisible();
    await deliver('backKey', null);
    await see(page, 'Driver Facial Onboarding in Progress');
    // The first back key closes the alert; this one falls on the progress screen, which must stay,
    // as the next step expects the result there.
    await deliver('backKey', null);
  });

  await step('the driver is onboarded', () => see(page, 'Successfully onboarded'));

  await step('go home', async () => {
    await button(page, 'Home').click();
    await expect(onboarded).toHaveText(String(onboardedBefore + 1));
  });

  await step('the back key works again, and the list has the picture', async () => {
    await button(page, /Onboarded Drivers/).click();
    await page.getByText('Kiran Jadhav').click();
    await expect(page.getByRole('img', { name: "The driver's face" })).toBeVisible();
    await expect(button(page, 'Rotate')).toBeHidden();
    await deliver('backKey', null);
    await expect(button(page, 'Update face capture')).toBeHidden();
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test("the onboarding of a child account's driver meets refusals", async ({
    page,
    signIn,
    pickAccount,
    sandbox,
    step,
    deliver,
    passTime,
    expectErrors,
  }) => {
    // The refused pictures and the refused video below answer with 403, which the browser reports
    // as errors.
    expectErrors(/status of 403/);
    const start = button(page, 'Start face onboarding');
    const alert = page.getByRole('alertdialog', { name: 'Camera Permission Required' });
    // Moves the page's clock 11 seconds on instead of waiting, which ends the recording that
    // recordBlinks leaves running.
    const endRecording = () => page.clock.runFor(11_000);

    await signIn('leela@deccanfreight.example');
    await pickAccount('Deccan Freight Group');
    await openDashboard(page);
    await step('open a pending driver', async () => {
      await button(page, /Onboarding Pending/).click();
      await page.getByTestId('listed-driver').first().click();
      await see(page, 'Image Pending');
    });

    await step('read the guidelines in Hindi', async () => {
      await button(page, 'Continue to face capture').click();
      await button(page, 'Language: English').click();
      await page.getByRole('menuitem', { name: 'Hindi' }).click();
      // Just the guidelines are checked in Hindi; the steps after this still find their buttons
      // and messages by English text.
      await see(page, '2. कृपया स्पष्ट पृष्ठभूमि रखें।');
    });

    await step('the camera is denied, then blocked', async () => {
      await answerCamera(page, 'denied');
      await start.click();
      await answerCamera(page, 'blocked');
      await start.click();
      // The press that first meets the blocked answer shows no alert; it is due on the following
      // press.
      await expect(alert).toBeHidden();
      await start.click();
      await expect(alert).toBeVisible();
    });

    await step('allowed in the settings, it opens', async () => {
      await alert.getByRole('button', { name: 'Cancel' }).click();
      await answerCamera(page, 'granted');
      await start.click();
      await seePosesTaken(page, 1);
      await haveDriver(page, 'Left');
      await seePosesTaken(page, 2);
    });

    await step('a second visit begins anew; a refused picture leaves its pose open', async () => {
      await deliver('backKey', null);
      // Waits until the camera screen is gone, so that the next start opens a new visit. The
      // refusal must be in place before that start, because the centre is taken without a press.
      await expect(button(page, 'Switch camera')).toBeHidden();
      await sandbox.fail('_img_1.jpeg', { status: 403 });
      await start.click();
      await see(page, /^Couldn't save the center profile/);
      await haveDriver(page, 'Right');
      // The bar counts the refused centre as well, reaching 2 and then 3. A full bar therefore
      // doesn't mean that all is stored, which is why Next is checked too. The right is also taken
      // before the left here.
      await seePosesTaken(page, 2);
      await haveDriver(page, 'Left');
      await seePosesTaken(page, 3);
      await expect(page.getByText('Left Profile Completed')).toBeHidden();
      await expect(button(page, 'Next')).toBeDisabled();
    });

    await step('the centre is taken again', async () => {
      // Lifts the refusal first, or the new centre picture would be turned down again. The two
      // side poses are kept.
      await sandbox.recover();
      await haveDriver(page, 'Ahead');
      await see(page, 'Press Next to continue');
    });

    await step('two blinks are too few', async () => {
      await button(page, 'Next').click();
      await see(page, /^After clicking the start button/);
      // Closes the explanation but not the screen, since Start Recording is pressed right after.
      await deliver('backKey', null);
      await recordBlinks(page, 2);
      await haveDriver(page, 'Leave');
      await see(page, 'No face detected');
      await endRecording();
      await see(page, 'Could not detect 3 blinks. Please try again');
    });

    await step('the video is on its way', async () => {
      // The delay keeps the upload open long enough to see its message before the refusal arrives.
      await sandbox.fail('_vid_1.mp4', { delay: 3000, status: 403 });
      // The driver left during the previous recording and has to be back in view for blinks to
      // count.
      await haveDriver(page, 'Ahead');
      await recordBlinks(page, 3);
      await endRecording();
      await see(page, /^(Processing|Uploading) Video$/);
    });

    await step('it is refused, and the screen stays', async () => {
      await see(page, 'Please try again');
      await expect(button(page, 'Start Recording')).toBeEnabled();
    });

    await step('the third recording is accepted, but the storage loses it', async () => {
      await sandbox.recover();
      // Answers the upload in the browser without passing it on. The app takes the video as stored
      // while the storage has nothing, and the last step depends on that.
      await page.route(/_vid_1\.mp4/, (route) => route.fulfill({ status: 200 }));
      await recordBlinks(page, 3);
      await endRecording();
      await see(page, 'Image not aligned?');
    });

    await step('after a rotation that failed halfway, the picture shows what is stored', async () => {
      const picture = page.getByRole('img', { name: "The driver's face" });
      const widthOfPicture = () => picture.evaluate((image: HTMLImageElement) => image.naturalWidth);
      // Polled because naturalWidth is 0 until the picture has loaded. Upright it is 540 wide, and
      // turned it is 960.
      await expect.poll(widthOfPicture).toBe(540);
      // Refuses uploads of the third picture alone; fallback lets other requests for it through,
      // so it can still be read.
      await page.route(/_img_3\.jpeg/, (route) =>
        route.request().method() === 'PUT' ? route.fulfill({ status: 403 }) : route.fallback(),
      );
      await button(page, 'Rotate').click();
      await see(page, "Couldn't rotate the images. Please try again");
      await expect.poll(widthOfPicture).toBe(960);
    });

    await step('one that gets no answer ends too, and the driver can be confirmed', async () => {
      // A handler that does nothing leaves the request hanging. It applies once, so later requests
      // go through.
      await page.route(/onboarding\/urls/, () => {}, { times: 1 });
      const asked = page.waitForRequest(/onboarding\/urls/);
      await button(page, 'Rotate').click();
      // Time may move on only after the request has gone out; otherwise the 30 seconds could pass
      // before the app starts to wait.
      await asked;
      await expect(button(page, 'Please wait')).toBeVisible();
      await passTime(30_000);
      await expect(button(page, 'Confirm details')).toBeVisible();
    });

    await step('a refused start stays on the confirmation', async () => {
      // Fails a single time, so the same button gets through in the next step.
      await sandbox.fail('onboarding/start', { code: 500, times: 1 });
      await button(page, 'Confirm details').click();
      await see(page, /something went wrong/i);
    });

    await step('without its video the onboarding fails', async () => {
      await button(page, 'Confirm details').click();
      await see(page, 'Failed to onboard');
      await see(page, 'The video is missing or unreadable');
    });
  });
});

test.describe('on a desktop', () => {
  test.use({ hasDesk: true, viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

  test('the drawn driver follows the mouse and the buttons beside the phone', async ({ page, step }) => {
    // The phone is a frame within the page. Locators from app look inside it, those from page find
    // the buttons beside it, and the helpers press and read stand in for see, which doesn't reach
    // into frames.
    const app = page.getByTitle('Marsolv').contentFrame();
    const press = (name: string) => app.getByRole('button', { name }).click();
    const read = (text: string) => expect(app.getByText(text, { exact: true })).toBeVisible();

    /** From the middle of the picture to a place given in parts of its width and height. */
    async function dragTo(across: number, down: number) {
      const picture = app.getByLabel('Camera picture');
      // Waits until a screen that has just come takes presses.
      await picture.hover();
      const box = await picture.boundingBox();
      if (!box) throw new Error('The camera shows no picture.');
      // The box is measured from the page's own corner, as the mouse is, so the frame needs no
      // correction. With a box 400 wide at 100, the drag starts at 300 and a value of 0.25 ends it
      // at 200.
      await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
      await page.mouse.down();
      await page.mouse.move(box.x + box.width * across, box.y + box.height * down);
      await page.mouse.up();
    }

    await page.goto('/');
    await expect(app.getByPlaceholder(/mobile number or email/i)).toBeVisible();
    await button(page, /meera@sahyadri/).click();
    for (const name of ['Menu', 'Driver Management', 'Onboarding Pending']) await press(name);
    await app.getByTestId('listed-driver').first().click();
    await press('Continue to face capture');
    await press('Start face onboarding');

    await step('dragged to the top, the driver looks away', async () => {
      // Almost the upper edge, which tilts the head too far for a pose, so the centre isn't
      // completed until the head is levelled.
      await dragTo(0.5, 0.02);
      await read('Please align face');
    });
    await step('a button levels the head again', async () => {
      await button(page, 'Look ahead').click();
      await read('Center Profile Completed');
    });
    await step('a drag within the ring makes a pose', async () => {
      await dragTo(0.25, 0.38);
      await read('Left Profile Completed');
    });
    await step('so does a button', async () => {
      await button(page, 'Turn right').click();
      await read('Press Next to continue');
    });
    await step('the blinks count', async () => {
      await press('Next');
      await press('Start Recording');
      await read('REC');
      // Three clicks in quick succession, each of which must count as a blink of its own.
      await button(page, 'Blink').click({ clickCount: 3 });
      await expect(app.getByText('blinks detected').locator('..')).toHaveText('3blinks detected');
    });
  });
});
