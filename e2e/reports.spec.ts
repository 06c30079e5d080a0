import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { readWorkbook } from '../src/core/files/readWorkbook';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { addNulls } from './harness/requests';

async function openReports(page: Page) {
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  await openFromMenu(page, 'Reports');
}

test('the exported utilization holds the figures of the cards', async ({ page, signIn, step }) => {
  await signIn();
  await openReports(page);
  const cards = page.getByTestId('utilization-card');
  await step('pick a period with clock times, of which the cards tell the whole days', async () => {
    await page.getByRole('tab', { name: /vehicle odo/i }).click();
    await page.getByTestId('report-period').click();
    await page.getByRole('tab', { name: /^time$/i }).click();
    await page.getByRole('radio', { name: /last 24 hours/i }).click();
    await button(page, /^submit$/i).click();
    const answer = page.waitForResponse(/dashboard_apis\/fetch/);
    await page.getByRole('tab', { name: /utilization/i }).click();
    await answer;
    await expect(cards.nth(1)).toBeVisible();
  });

  await button(page, /^export$/i).click();
  const download = page.waitForEvent('download');
  await button(page, /share$/i).click();
  const [[titles, ...rows] = []] = Object.values(readWorkbook(readFileSync(await (await download).path())));
  expect(titles?.slice(0, 4)).toEqual(['Vehicle', 'Date', 'Distance', 'Mileage']);
  for (const [index, [plate, , ...figures]] of rows.slice(0, 2).entries()) {
    const shown = (await cards.nth(index).innerText()).replaceAll(',', '');
    for (const figure of [plate, ...figures]) expect(shown).toContain(figure);
  }
});

test('a trip opens its details, and a refused export says so', async ({ page, signIn, sandbox, step }) => {
  const files: string[] = [];
  page.on('download', (file) => files.push(file.suggestedFilename()));
  await addNulls(page, /reports\/hubV2/);
  await signIn();
  await openReports(page);
  await page.getByRole('tab', { name: /hub to hub/i }).click();

  await step('see the exceptions of a trip', async () => {
    await button(page, /^\d+ exceptions$/i)
      .first()
      .click();
    await expect(page.getByTestId('exception').first()).toBeVisible();
    await expect(page.getByTestId('trip-drivers')).toBeAttached();
  });

  await step('be refused the file', async () => {
    await page.getByTestId('report-details-header').getByRole('button').click();
    await sandbox.fail('reports/hub/exportV2', { code: 403, msg: 'Not allowed' });
    await button(page, /^export$/i).click();
    await button(page, /share$/i).click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    expect(files).toEqual([]);
  });
});

test('an export without an answer ends, and makes way for the next', async ({
  page,
  signIn,
  passTime,
  step,
}) => {
  await signIn();
  await openReports(page);
  const share = button(page, /share$/i);
  const exportUnheard = async (address: RegExp) => {
    await page.route(address, () => {}, { times: 1 });
    const asked = page.waitForRequest(address);
    await share.click();
    await asked;
    await expect(share).toBeDisabled();
    await passTime(300_000);
    await expect(page.getByRole('alert')).toHaveText('Something went wrong');
    await expect(share).toBeEnabled();
  };

  await button(page, /^export$/i).click();
  await step('made on the phone', () => exportUnheard(/dashboard_apis\/fetch/));
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: /vehicle odo/i }).click();
  await button(page, /^export$/i).click();
  await step('made by the back end', () => exportUnheard(/reports\/odometer\/.*export/));
  const download = page.waitForEvent('download');
  await share.click();
  await download;
});

test('one period and one choice of vehicles hold for all four reports', async ({ page, signIn, step }) => {
  await addNulls(page, /reports\/|dashboard_apis/);
  await signIn();
  await openReports(page);
  const cards = page.getByTestId('utilization-card');
  const [plate = ''] = (await cards.first().innerText()).split('\n');

  await step('choose a vehicle and last week', async () => {
    await button(page, 'Filters').click();
    await page.getByRole('checkbox', { name: new RegExp(plate.replaceAll(' ', '[ -]?')) }).click();
    await button(page, /apply$/i).click();
    await expect(cards).toHaveCount(1);
    const before = await cards.innerText();
    await page.getByTestId('report-period').click();
    await page.getByRole('tab', { name: /^week$/i }).click();
    await page.getByRole('radio', { name: /last week/i }).click();
    await button(page, /^submit$/i).click();
    await expect.poll(() => cards.innerText()).not.toBe(before);
  });
  const [distance = 'none'] = /[\d,]+ km/.exec(await cards.innerText()) ?? [];

  for (const [name, testId] of [
    ['hub to hub', 'hub-report-card'],
    ['hub stoppage', 'hub-stoppage-card'],
    ['vehicle odo', 'odo-card'],
  ] as const) {
    await step(`read ${name}`, async () => {
      await page.getByRole('tab', { name }).click();
      await expect(page.getByTestId(testId).first()).toContainText(plate);
      await expect(page.getByTestId(testId).filter({ hasNotText: plate })).toHaveCount(0);
    });
  }
  await page.getByRole('radio', { name: 'By Odometer' }).click();
  await expect(page.getByTestId('odo-card')).toContainText(distance);
});

test("a vehicle's days go on past the tenth, and are never shown as another's", async ({
  page,
  signIn,
  sandbox,
  step,
}) => {
  await signIn();
  await openReports(page);
  const vehicles = page.getByTestId('utilization-card');
  const days = page.getByTestId('day-card');

  await step('read a whole month', async () => {
    await vehicles.first().click();
    await page.getByTestId('date-picker-button').click();
    await page.getByRole('tab', { name: /^month$/i }).click();
    await page.getByRole('radio', { name: /last month/i }).click();
    await button(page, /^submit$/i).click();
    await expect(days.first()).toContainText(/^1 \w+ \d{4}/);
    await days.first().hover();
    await expect(async () => {
      await page.mouse.wheel(0, 400);
      await expect(days.filter({ hasText: /^21 \w+ \d{4}/ })).toBeAttached({ timeout: 300 });
    }).toPass({ timeout: 30_000 });
  });

  await step('fail to get the days of the next vehicle', async () => {
    await page.getByTestId('report-details-header').getByRole('button').click();
    await expect(vehicles.nth(1)).toBeVisible();
    await sandbox.fail('dashboard_apis/fetch', { code: 500 });
    await vehicles.nth(1).click();
    await expect(button(page, /^retry$/i)).toBeVisible();
    await expect(days).toHaveCount(0);
  });
});

test("a backhoe's days and its modes tell the same fuel", async ({ page, signIn, step }) => {
  await signIn('manoj@deccanfreight.example');
  await page
    .getByTestId('vehicle-card')
    .filter({ hasText: /sillant/i })
    .first()
    .click({ position: { x: 60, y: 20 } });
  await page.getByRole('tab', { name: /performance/i }).click();
  const days = page.getByTestId('mileage-report');
  const modes = page.getByRole('row').filter({ hasText: /fuel consumed/i });

  await step('read the days', () => expect(days).toContainText(/[1-9][\d.]* L/));
  await step('read the modes', () => modes.scrollIntoViewIfNeeded());
  const [, litres] = /([\d.]+) L/.exec(await days.innerText()) ?? [];
  const byMode = (await modes.innerText()).match(/[\d.]+/g) ?? [];
  expect(byMode.reduce((sum, figure) => sum + Number(figure), 0)).toBeCloseTo(Number(litres), 0);
});

test("a machine's fuel rate is its fuel by its engine hours, on the card and in the sheet", async ({
  page,
  signIn,
}) => {
  await signIn('manoj@deccanfreight.example');
  const answer = page.waitForResponse((one) => one.request().postData()?.includes('running_time') ?? false);
  await openReports(page);
  const [{ fuel_consumed, engine_hours }] = (await (await answer).json()).result.output;
  const card = page.getByTestId('utilization-card').first();
  await expect(card).toContainText('L/hr');
  const [rate = ''] = /[\d.]+ L\/hr/.exec(await card.innerText()) ?? [];
  expect(Number.parseFloat(rate)).toBeCloseTo(fuel_consumed / engine_hours, 1);

  await button(page, /^export$/i).click();
  const download = page.waitForEvent('download');
  await button(page, /share$/i).click();
  const [[, first] = []] = Object.values(readWorkbook(readFileSync(await (await download).path())));
  expect(first).toContain(rate);
});

test('an exception has the same time in its list and in its details', async ({ page, signIn }) => {
  await signIn();
  await openReports(page);
  await page.getByTestId('utilization-card').first().click();
  await page.getByRole('tab', { name: /exceptions/i }).click();
  const exception = page.getByTestId('exception').first();
  const [, minute, half] = /(\d+:\d\d):\d\d (\w+)/.exec(await exception.innerText()) ?? [];
  await exception.click();
  await expect(page.getByTestId('screen-AlertDetailsScreen')).toContainText(`, ${minute} ${half}`);
});
