/*
 * Replays a vehicle's past journeys in a browser and checks the time slider, the map, the bubble
 * with the time and the summary sheet against each other. The helpers turn slider positions and
 * sheet movements into real mouse drags, while the replay position is read back in minutes from
 * the slider. Each test opens a vehicle, then its history, and only then works the controls,
 * because the slider and sheet exist just in that view. Backend failures and request watchers are
 * set before the fetch they concern.
 */
import type { Page } from '@playwright/test';
import { signInAndAsk } from './harness/alerts';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';
import { openMovingVehicle, seeGround } from './harness/maps';
import { pickPeriod } from './harness/replay';
import { addNulls, watchRequests } from './harness/requests';
import { openVehicle } from './harness/vehicles';

const timeSlider = (page: Page) => page.getByRole('slider', { name: 'Replay time' });
/**
 * Minutes since the start of the period, read at one moment. While the replay runs the value keeps
 * changing, so callers poll it.
 */
const minutesPlayed = async (page: Page) => Number(await timeSlider(page).getAttribute('aria-valuenow'));
const markerOf = (page: Page) => page.getByTestId('map-history-vehicle-marker');

/**
 * The eight intermediate moves make this a gesture; a single jump could go unnoticed by code that
 * follows the pointer.
 */
async function drag(page: Page, from: { x: number; y: number }, to: { x: number; y: number }) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  await page.mouse.up();
}

/** From the middle of a slider to a share of its width and height. */
async function slideTo(page: Page, name: string, across: number, down: number) {
  const slider = page.getByRole('slider', { name });
  // Hovering waits until the slider is at rest, so the box measured next is still true when the
  // mouse goes down.
  await slider.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  await drag(page, { x: x + width / 2, y: y + height / 2 }, { x: x + width * across, y: y + height * down });
}

async function raiseSheet(page: Page) {
  // Grips the sheet 12 pixels above the slider, so that the drag does not move the replay time,
  // and pulls it up by 448 pixels.
  const { y = 0 } = (await timeSlider(page).boundingBox()) ?? {};
  await drag(page, { x: 190, y: y - 12 }, { x: 190, y: y - 460 });
  // Waits until the sheet rests.
  await timeSlider(page).hover();
  await expect(page.getByTestId('history-summary-card')).toBeInViewport({ ratio: 1 });
}

/** In the open picker, for the first button that shows this day. */
async function changeDay(page: Page, shown: string, picked: string) {
  await button(page, shown).first().click();
  await page.getByRole('dialog').getByLabel('Date').fill(picked);
  await button(page, 'OK').click();
}

async function openHistory(page: Page) {
  // The label is matched by its end only. The view that is waited for next marks the end of
  // fetching and need only be attached, not visible.
  await button(page, /History$/).click();
  await expect(page.getByTestId('fetchCompletedView')).toBeAttached();
}

test('yesterday is replayed, dragged, slowed down and read, and the vehicle is live again', async ({
  page,
  signIn,
  step,
}) => {
  // Set before signing in, so that it also covers the first summaries and histories the app asks
  // for.
  await addNulls(page, /(history|summary|alertlog\/logsV2)\/\d/);
  await signIn();
  await openMovingVehicle(page);
  const bubble = page.getByTestId('history-info-window');

  await step('Yesterday, at its start', async () => {
    await openHistory(page);
    await expect(page.getByTestId('live-marker')).toBeHidden();
    await pickPeriod(page, 'Day', 'Yesterday');
    // A whole day in minutes: 24 * 60 = 1440.
    await expect(timeSlider(page)).toHaveAttribute('aria-valuemax', '1440');
    await expect(page.getByRole('img', { name: 'End' })).toBeAttached();
    await expect(page.getByText('Odometer', { exact: true })).not.toBeInViewport();
    await expect(bubble).toContainText(/12:0\d AM/i);
    await seeGround(page);
  });

  await step('Played, paused and dragged to the afternoon', async () => {
    await button(page, 'Play').click();
    await expect.poll(() => minutesPlayed(page)).toBeGreaterThan(4);
    await button(page, 'Pause').click();
    // Kept for comparison after the drag. It was read as innerText, so the later check must use
    // innerText as well, because plain text content treats line breaks differently.
    const atNight = await bubble.innerText();
    await slideTo(page, 'Replay time', 0.65, 0.5);
    // 0.65 of 1440 minutes is 936, or 3:36 PM. The limit of 900 leaves room for the slider's
    // handle and rounding.
    await expect.poll(() => minutesPlayed(page)).toBeGreaterThan(900);
    await expect(bubble).not.toHaveText(atNight, { useInnerText: true });
    await seeGround(page);
    await expect(markerOf(page)).toBeInViewport();
  });

  await step('Moved by the arrow keys', async () => {
    const before = await minutesPlayed(page);
    // Three steps forward and one back make two minutes, which shows that both directions work and
    // that one press is one minute.
    for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowLeft'])
      await timeSlider(page).press(key);
    await expect.poll(() => minutesPlayed(page)).toBe(before + 2);
  });

  await step('At the slowest speed', async () => {
    await button(page, '10x').click();
    // This slider stands upright: the middle of its width and the bottom of its height give the
    // lowest speed.
    await slideTo(page, 'Playback speed', 0.5, 1);
    await expect(page.getByTestId('history-speed-button')).toHaveText('1x');
  });

  await step('It stops by itself at the end', async () => {
    // A click on the map closes the speed dialog, which would otherwise be in the way of the time
    // slider.
    await page.mouse.click(100, 300);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // Starting from the far end saves playing a whole day to see the replay stop.
    await slideTo(page, 'Replay time', 1, 0.5);
    await button(page, 'Play').click();
    await expect(button(page, 'Play')).toBeVisible();
    expect(await minutesPlayed(page)).toBe(1440);
    await button(page, 'Show the whole track').click();
    await seeGround(page);
    await expect(page.getByRole('img', { name: 'Start' })).toBeInViewport();
    await expect(page.getByRole('img', { name: 'End' })).toBeInViewport();
  });

  await step('What the day came to', async () => {
    await raiseSheet(page);
    await expect(page.getByTestId('history-summary-card')).toContainText(/Distance\d+ km/);
    await expect(page.getByTestId('incident-card').first()).toBeVisible();
    // Traces that absent or unconverted values leave in a text, including a translation whose
    // placeholder was not filled in.
    await expect(page.getByTestId('history-bottomsheet')).not.toContainText(/--|NaN|undefined|{{/);
  });

  await step('An incident on the map', async () => {
    await page
      .getByTestId('incident-card')
      .filter({ hasText: /STOPPAGE|IDLING/ })
      .first()
      .click();
    await seeGround(page);
    await expect(page.getByTestId('history-summary-card')).not.toBeInViewport();
    // Incidents close together may be drawn as one cluster, so either form will do.
    await expect(page.getByTestId(/incident-(marker|cluster)/).first()).toBeInViewport();
  });

  await step('Live again', async () => {
    await button(page, /^close history$/i).click();
    await expect(page.getByTestId('live-info-window')).toBeVisible();
    await expect(page.getByTestId('live-marker')).toBeInViewport();
    // The counterpart of the check at the start: the live details were out of view during the
    // replay and must be back.
    await expect(page.getByText('Odometer', { exact: true })).toBeInViewport();
    await expect(markerOf(page)).toBeHidden();
    await expect(page.getByTestId(/incident-(marker|cluster)/)).toHaveCount(0);
  });
});

test('a period across the line between archives and recent history is one track, in its driving modes too', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  // The listing is made to fail below, and the browser reports that as an error, which has to be
  // announced beforehand.
  expectErrors(/status of 500/);
  await addNulls(page, /summary\/\d/);
  await signIn();
  // This model has driving modes.
  await page.getByTestId('vehicle-card').filter({ hasText: 'haulmark' }).first().click();
  await openHistory(page);
  const bubble = page.getByTestId('history-info-window');

  // The line runs 61 days before today's midnight, between the 8th and the 9th of January.
  await step('It begins in the archives, whose listing fails once', async () => {
    // Only the first request fails, and "Submit" is pressed once, so the app itself has to ask
    // again.
    await sandbox.fail('fetch_result_from_multiple_sources', { status: 500, times: 1 });
    await page.getByTestId('date-picker-button').click();
    await changeDay(page, '11 Mar 2026', '2026-01-08');
    // Both ends of the period first show 11 March. The call before changed the beginning, so the
    // first button that still shows this day is now the end.
    await changeDay(page, '11 Mar 2026', '2026-01-09');
    // Waiting begins before "Submit", so the archive can't arrive unnoticed.
    const archive = page.waitForResponse(/\.json\.gz/);
    await button(page, 'Submit').click();
    expect((await archive).ok()).toBe(true);
    await expect(page.getByRole('img', { name: 'End' })).toBeAttached();
    await expect(bubble).toContainText(/8 Jan 2026, 7:0\d am/);
    await seeGround(page);
  });

  await step('and ends in the recent history', async () => {
    await slideTo(page, 'Replay time', 1, 0.5);
    await expect(bubble).toContainText('9 Jan 2026');
    await button(page, 'Show the whole track').click();
    await seeGround(page);
  });

  await step('The driving modes', async () => {
    await raiseSheet(page);
    await page.getByRole('tab', { name: 'Drevant Modes' }).click();
    const usage = page.getByRole('row', { name: /Mode Usage/ }).getByRole('cell');
    await expect(usage).toHaveText([/\d+ %/, /\d+ %/, /\d+ %/]);
    const total = (await usage.allInnerTexts()).reduce((sum, text) => sum + Number.parseInt(text, 10), 0);
    // Each share is rounded by itself, so the sum may miss 100 by one: three equal shares would
    // read 33 + 33 + 33 = 99.
    expect(Math.abs(total - 100)).toBeLessThanOrEqual(1);
  });

  await step('The track in their colours', async () => {
    await button(page, 'Back to the start').click();
    // Its upper edge may still show in the lowered sheet.
    await expect(page.getByTestId('multimodes-pie-chart')).not.toBeInViewport({ ratio: 0.25 });
    await expect(page.getByRole('img', { name: /^Mode Changed from \w+ to \w+$/ }).first()).toBeAttached();
  });
});

test('what a replay could not fetch is asked for again', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  expectErrors(/alertlog/);
  // Placed before signing in, and for one request only, so that the button for another try finds a
  // working backend.
  await sandbox.fail('alertlog/logsV2', { status: 500, times: 1 });
  await signIn();
  await openMovingVehicle(page);
  await step('The incidents fail', async () => {
    await openHistory(page);
    await seeGround(page);
    await raiseSheet(page);
    await expect(page.getByText('Something went wrong')).toBeVisible();
  });
  await step('and come at the second try', async () => {
    await button(page, /try again/i).click();
    // A day may have no incidents, which is a valid answer too. Only the error must be gone.
    await expect(
      page.getByText(/^No incidents$/).or(page.getByTestId('incident-card').first()),
    ).toBeVisible();
    await expect(page.getByText('Something went wrong')).toBeHidden();
  });
});

test('a replay that loses the network half-way keeps its controls, and finds its place in the rest', async ({
  page,
  sandbox,
  signIn,
  step,
  passTime,
  expectErrors,
}) => {
  expectErrors(/status of 500/);
  const tryAgain = button(page, /try again/i);
  const bubble = page.getByTestId('history-info-window');
  await signIn();
  await openMovingVehicle(page);
  await openHistory(page);
  // The day comes five hours at a time.
  const secondWindow = Date.parse('2026-03-10T05:00:00+05:30') + 1;
  // The first window ends at 5:00, and the next starts one millisecond later; that start is part
  // of the address. The failure has no limit on its uses and lasts until the sandbox recovers.
  await sandbox.fail(`/history/${secondWindow}/`, { status: 500 });

  await step('Only the night has come', async () => {
    await pickPeriod(page, 'Day', 'Yesterday');
    // The app's own retries wait on the clock, so each round moves it on by two seconds until the
    // app gives up and offers the button.
    await expect(async () => {
      await passTime(2000);
      await expect(tryAgain).toBeVisible({ timeout: 500 });
    }).toPass();
    // Asks for about 3:36 PM, which has not been loaded. The bubble therefore stays at the last
    // known point, shortly before 5 AM.
    await slideTo(page, 'Replay time', 0.65, 0.5);
    await expect(bubble).toContainText(/4:\d\d AM/i);
    await expect(button(page, 'Play')).toBeInViewport({ ratio: 1 });
  });
  await step('Another try without a network leaves the night as it is', async () => {
    await tryAgain.click();
    // The button has to vanish first; otherwise the loop below could take the old one for the
    // result of the new attempt.
    await expect(tryAgain).toBeHidden();
    await expect(bubble).toContainText(/4:\d\d AM/i);
    await expect(async () => {
      await passTime(2000);
      await expect(tryAgain).toBeVisible({ timeout: 500 });
    }).toPass();
  });
  await step('The rest, with the vehicle where the slider stands', async () => {
    await sandbox.recover();
    await tryAgain.click();
    await expect(page.getByTestId('fetchCompletedView')).toBeAttached();
    // The slider has kept its place in the afternoon, so the vehicle must move there without
    // another drag once the track is complete.
    await expect(bubble).toContainText(/ \d+:\d\d PM/i);
    expect(await minutesPlayed(page)).toBeGreaterThan(900);
    await expect(tryAgain).toBeHidden();
  });
});

test('a period without history says so, and is fetched only once', async ({ page, signIn, step }) => {
  const { ask } = await signInAndAsk(page, signIn);
  // Read in the page, whose clock need not agree with that of the test runner.
  const now = await page.evaluate(() => Date.now());
  const { v }: { v: { tag: string; last_state?: { timestamp: number } }[] } = await ask(
    'vehicle/getlist?pnum=1&psize=100&lastloc=true',
  );
  // Four hours are 14,400,000 ms. Vehicles without a last state are passed over, as their silence
  // can't be measured.
  const silent = v.find(({ last_state }) => last_state && last_state.timestamp < now - 4 * 3_600_000);
  // If there is no such vehicle, the search is made for this sentence, so that the failure
  // explains itself.
  await openVehicle(page, silent?.tag ?? 'no vehicle has been silent for hours');
  const fetches = watchRequests(page, '/history/');

  await step('Nothing to play, and nothing to pull up', async () => {
    await openHistory(page);
    const notice = page.getByText('No history available within selected time range');
    await seeGround(page);
    await expect(notice).toBeInViewport({ ratio: 1 });
    await notice.hover();
    const { y = 0 } = (await notice.boundingBox()) ?? {};
    // A pull of 400 pixels, as for raising the sheet. The notice must stay where it is, give or
    // take 100 pixels.
    await drag(page, { x: 190, y: y - 60 }, { x: 190, y: y - 460 });
    await seeGround(page);
    // Its entrance may have had a few pixels to go; a drag would have taken it up by hundreds.
    expect((await notice.boundingBox())?.y).toBeGreaterThan(y - 100);
    await expect(markerOf(page)).toBeHidden();
    // Counted at the end, after the drag, so that a fetch repeated because of the empty answer
    // would show up.
    expect(fetches).toHaveLength(1);
  });
});
