/*
 * Drives the alert details in a browser: opened by a shared link, from a vehicle's tank events and
 * from the alerts list, with their map, videos, pictures, sharing and driver call. A test signs
 * in, asks the API for the newest alert of a type and holds the screen against that answer. Most
 * screens are opened by delivering the alert's link through the platform double, whose log of
 * calls later tells what was shared or dialled. Steps of one test share the page and run in order,
 * so a step starts where the one before it left the screen and the network routes.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type { MarsolvPlatform } from '../src/platform/browser/platformDouble';
import { signInAndAsk } from './harness/alerts';
import { expect, test } from './harness/journey';
import { seeGround } from './harness/maps';
import { openVehicle } from './harness/vehicles';

/**
 * The pattern is anchored at both ends, so 'share' finds neither 'share link' nor a longer name.
 * The name goes into the pattern unescaped, so it may use pattern syntax but must not hold such
 * characters by accident.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });

/**
 * Reads the call log inside the page and returns the first argument of the latest call to that
 * facility. It is undefined until there is such a call, so callers poll it. The facility is handed
 * over as an argument because a function run in the page cannot see variables of the test.
 */
const lastCall = (page: Page, facility: string) =>
  page.evaluate(
    (wanted) =>
      (globalThis.marsolvPlatform as MarsolvPlatform).calls.findLast((call) => call.facility === wanted)
        ?.args[0],
    facility,
  );

/**
 * Takes one snapshot of the videos in document order. Times are rounded to whole seconds, so 5.8
 * counts as 6 and a seek that lands a fraction off still compares equal.
 */
const readVideos = (page: Page) =>
  page
    .locator('video')
    .evaluateAll((videos: HTMLVideoElement[]) =>
      videos.map(({ currentTime, paused }) => ({ at: Math.round(currentTime), paused })),
    );

test('an alert from a link is shared, and that link opens it for somebody who is not signed in', async ({
  page,
  signIn,
  step,
  deliver,
  sandbox,
}) => {
  const { newestAlert, linkTo } = await signInAndAsk(page, signIn);
  const alert = await newestAlert('fuel_bhara');
  const link = await linkTo(alert?.id);
  const body = page.getByTestId('alert-body');

  await step('the link shows what was filled in, and where', async () => {
    await deliver('url', link);
    await expect(page.getByRole('heading', { name: 'Fuel Filling Details' })).toBeVisible();
    // The text content joins label and figure without a space, as in "Amount25.5 L".
    await expect(body).toContainText(/Amount\d+(\.\d)? L/i);
    await expect(page.getByTestId('alert-map').getByText(alert?.address ?? '')).toBeVisible();
    await seeGround(page);
  });

  await step('the map fills the screen and comes back', async () => {
    await button(page, 'Full screen').click();
    // Asks about the position and not the visibility: the text may stay in the document while the
    // map covers the screen, but no part of it may be within the viewport.
    await expect(body.getByText(/Amount/i)).not.toBeInViewport();
    await button(page, 'Leave full screen').click();
    await expect(body.getByText(/Amount/i)).toBeInViewport();
  });

  await step("a link that can't be fetched isn't passed over in silence", async () => {
    // The failure is limited to one request, so the next step can press share again without a call
    // to recover().
    await sandbox.fail('getshareablelink', { code: 500, times: 1 });
    await button(page, 'share').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
  });

  await step('two quick presses share one picture', async () => {
    await button(page, 'share').click();
    await expect(page.getByRole('heading', { name: 'Share Fuel Filling' })).toBeVisible();
    // The poll looks at the latest call to sharing and leaves 20 seconds for the picture to be
    // made. The digits in the file name change from run to run, so they are matched by a pattern.
    await button(page, 'screenshot').dblclick();
    await expect
      .poll(() => lastCall(page, 'sharing'), { timeout: 20_000 })
      .toMatchObject({
        message: expect.stringContaining(link),
        file: { name: expect.stringMatching(/^marsolv-alert-details-\d+\.png$/) },
      });
  });

  await step('without a session there is the alert and the way to the login', async () => {
    // Clearing the storage ends the session, and loading the page anew drops what the running app
    // still holds in memory. The link is encoded so that its own query stays part of the one link
    // parameter.
    await page.evaluate(() => localStorage.clear());
    await page.goto(`/?link=${encodeURIComponent(link)}`);
    await expect(body).toContainText(alert?.address ?? '');
    await expect(button(page, 'share')).toBeHidden();
    await button(page, 'home').click();
    await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
  });
});

test('the two videos of a camera alert play together under one slider', async ({
  page,
  sandbox,
  signIn,
  step,
  deliver,
  expectErrors,
}) => {
  // Aborted video requests make the browser report this error, so it is announced before the first
  // of them.
  expectErrors(/net::ERR_FAILED.*mp4/);
  const isVideo = ({ pathname }: URL) => pathname.endsWith('.mp4');
  const { newestAlert, linkTo } = await signInAndAsk(page, signIn);
  const alert = await newestAlert('fcw');
  const slider = page.getByRole('slider');
  // Turns a share from 0 to 1 into a click on the slider, leaving 12 pixels out at each end. On a
  // slider 324 pixels wide, 0.5 becomes 12 + 0.5 * 300 = 162, the middle.
  const slideTo = async (share: number) => {
    const { width = 0 } = (await slider.boundingBox()) ?? {};
    await slider.click({ position: { x: 12 + share * (width - 24), y: 18 } });
  };

  await step('without their addresses there is another try', async () => {
    // Has no limit on its number of times, so it holds until recover() at the end of the step. It
    // must be in place before the link opens the alert.
    await sandbox.fail('/artifact', { code: 500 });
    await deliver('url', await linkTo(alert?.id));
    await page.getByRole('tab', { name: /video/i }).click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await sandbox.recover();
  });

  await step('so there is without the files', async () => {
    // The matcher has a name because unroute() below needs the same function to take this route
    // away again.
    await page.route(isVideo, (route) => route.abort());
    await button(page, 'try again').click();
    // The old message has to go before a new one counts. Without this line the next check could
    // pass on the message left from the step before.
    await expect(page.getByText('Something went wrong')).toHaveCount(0);
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await page.unroute(isVideo);
  });

  await step('both start by themselves and the longer one gives the time', async () => {
    await button(page, 'try again').click();
    // The longer video lasts 12 seconds and the shorter 10, so a total of 00:12 shows which of
    // them sets the length. A position from 1 to 9 shows that time is running without a press on
    // play.
    await expect(page.getByText(/^00:0[1-9] \/ 00:12$/)).toBeVisible();
    expect(await readVideos(page)).toMatchObject([{ paused: false }, { paused: false }]);
  });

  await step('back from beyond the end of the shorter one they are in step', async () => {
    await button(page, 'pause').click();
    // Second 11 lies beyond the shorter video, which stays at its end, 10, while the longer goes
    // to 11. The slide to the middle must then bring both to 6, although they stood a second
    // apart.
    await slideTo(11 / 12);
    await expect.poll(() => readVideos(page)).toMatchObject([{ at: 10 }, { at: 11 }]);
    await slideTo(0.5);
    await expect.poll(() => readVideos(page)).toEqual(Array(2).fill({ at: 6, paused: true }));
  });

  await step('at the end both wait at the start', async () => {
    // Leaves about half a second to play. The shorter video stands at its end by then, so the poll
    // cannot pass until both have been put back to 0.
    await slideTo(11.5 / 12);
    await button(page, 'play').click();
    await expect.poll(() => readVideos(page)).toEqual(Array(2).fill({ at: 0, paused: true }));
    await expect(button(page, 'play')).toBeVisible();
  });

  await step('both are downloaded', async () => {
    const sizes: Record<string, number> = {};
    // Listens before the press, so that neither download is missed. A name is entered after its
    // file has been read, so once both names are there their sizes are complete too. They are
    // sorted because either file may arrive first.
    page.on('download', async (file) => {
      sizes[file.suggestedFilename()] = (await readFile(await file.path())).length;
    });
    await button(page, 'download').click();
    await expect
      .poll(() => Object.keys(sizes).sort())
      .toEqual([`${alert?.id} - driver.mp4`, `${alert?.id} - road.mp4`]);
    expect(Math.min(...Object.values(sizes))).toBeGreaterThan(10_000);
  });

  await step('one that cannot be loaded leaves the other its controls', async () => {
    // Refuses one of the two files. Going to the details and back makes the tab load its videos
    // again under this route.
    await page.route(
      ({ pathname }) => pathname.endsWith('road.mp4'),
      (route) => route.abort(),
    );
    await page.getByRole('tab', { name: /details/i }).click();
    await page.getByRole('tab', { name: /video/i }).click();
    // The total drops from 12 to 10 seconds, the length of the video that remains. The slider
    // follows it: the middle is now 5, while the second video stays at 0.
    await expect(page.getByText(/^00:0[1-9] \/ 00:10$/)).toBeVisible();
    await button(page, 'pause').click();
    await expect.poll(() => readVideos(page)).toMatchObject([{ paused: true }, { at: 0 }]);
    await slideTo(0.5);
    await expect.poll(() => readVideos(page)).toMatchObject([{ at: 5, paused: true }, { at: 0 }]);
  });
});

test("an unknown driver's alert has the pictures that the camera took", async ({
  page,
  signIn,
  step,
  deliver,
  expectErrors,
}) => {
  expectErrors(/net::ERR_FAILED.*jpg/);
  const isPicture = ({ pathname }: URL) => pathname.endsWith('.jpg');
  const { newestAlert, linkTo } = await signInAndAsk(page, signIn);
  const picture = page.getByTestId('alert-image').locator('img');
  await deliver('url', await linkTo((await newestAlert('unverified_driver'))?.id));
  await step('the first, at another try', async () => {
    await page.route(isPicture, (route) => route.abort());
    await page.getByRole('tab', { name: /images/i }).click();
    await expect(button(page, 'try again')).toBeVisible();
    await page.unroute(isPicture);
    await button(page, 'try again').click();
    await expect(picture).toHaveCount(1);
    // An img element can be there without a picture in it. Its natural width stays 0 until the
    // file has loaded.
    await expect
      .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  });
  await step('the next, once it is reached', async () => {
    // Scrolls by the width of the strip, which is one picture. The second img appears after that,
    // so pictures ahead are not loaded early.
    await page.getByTestId('alert-images').evaluate((swiper) => swiper.scrollBy(swiper.clientWidth, 0));
    await expect(picture).toHaveCount(2);
  });
});

test('a theft that a gas vehicle lists as a venting finds its details', async ({ page, signIn }) => {
  const { newestAlert } = await signInAndAsk(page, signIn);
  const { plate = '', id } = (await newestAlert('fuel_chori')) ?? {};
  await openVehicle(page, plate);
  await page.getByRole('tab', { name: /^fuel$/i }).click();

  // Starts waiting before the click, as a quick answer could otherwise be missed. It is awaited at
  // the end, where its id must be that of the theft alert although the heading speaks of a
  // venting.
  const details = page.waitForResponse(/entity\/details/);
  await page.getByTestId('losses').getByTestId('tank-event').first().click();
  await expect(page.getByRole('heading', { name: 'Venting Details' })).toBeVisible();
  expect((await (await details).json()).result.entity_id).toBe(id);
});

test('a row of the alerts list leads to its driver, whom the next alert does not offer to call', async ({
  page,
  signIn,
  step,
}) => {
  const { ask, newestAlert } = await signInAndAsk(page, signIn);
  const alert = await newestAlert('fcw');
  // The driver's name and numbers come from the API, so the screen is compared with data that it
  // did not supply itself.
  const [driver] = (await ask(`driver/getbyids?ids=${alert?.detected_driver}`)).result;
  const cards = page.getByTestId('alert-card');
  const collision = cards.filter({ hasText: /forward collision/i }).first();

  await step('the row opens with the face that the camera saw', async () => {
    await button(page, 'menu').click();
    await page.getByText('Alerts', { exact: true }).click();
    // The wanted card may lie pages down. Each round scrolls to the last card, which brings in
    // more, and the short wait of 300 ms keeps the rounds going until a collision turns up.
    await expect(async () => {
      await cards.last().scrollIntoViewIfNeeded();
      await expect(collision).toBeAttached({ timeout: 300 });
    }).toPass({ intervals: [0] });
    await collision.click();
    await expect(page.getByTestId('alert-driver')).toContainText(driver.name);
    await expect(page.getByRole('img', { name: driver.name })).toBeVisible();
    await expect(page.getByTestId('alert-body')).toContainText(alert?.address ?? '');
  });

  await step('the driver is called', async () => {
    await button(page, 'call driver').click();
    // Of the driver's phone numbers the last one is dialled.
    await expect.poll(() => lastCall(page, 'urls')).toBe(`tel:${driver.phone.at(-1)}`);
  });

  await step('an alert that brings no id can be shared, and has nobody to call', async () => {
    await button(page, 'close').click();
    await cards
      .filter({ hasText: /did speeding|started idling|free running/i })
      .first()
      .click();
    await button(page, 'share').click();
    await expect(button(page, 'share link')).toBeVisible();
    // Checked after 'share link' has appeared, so the absence is not just that of a screen still
    // loading.
    await expect(page.getByText(/call driver/i)).toHaveCount(0);
  });
});
