import type { Locator, Page } from '@playwright/test';
import { expect, test } from './harness/journey';

test.use({ hasDesk: true, viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

const phoneOf = (page: Page) => page.getByTitle('Marsolv');
const appOf = (page: Page) => phoneOf(page).contentFrame();
const menuOf = (page: Page) => appOf(page).getByRole('button', { name: 'Menu', exact: true });
const cardsOf = (page: Page) => appOf(page).getByTestId('vehicle-card');
const topOf = async (element: Locator) => (await element.boundingBox())?.y ?? 0;

/** The browser's own button. `page.goBack()` would wait for a move of the outer page. */
const pressBack = (page: Page) => page.evaluate(() => history.back());

async function signInAs(page: Page, username: string) {
  await page.getByRole('button', { name: username }).click();
  await expect(cardsOf(page).first()).toBeVisible();
}

async function openAlerts(page: Page) {
  await menuOf(page).click();
  await appOf(page).getByText('Alerts', { exact: true }).click();
  await expect(appOf(page).getByTestId('alert-card').first()).toBeVisible();
}

test('with a mouse: sign in by the page, open a vehicle, go back, reach the last kind of alert', async ({
  page,
  step,
}) => {
  const app = appOf(page);
  const handle = app.getByLabel('Bottom sheet handle').filter({ visible: true });

  await step('the app stands in a frame', async () => {
    await page.goto('/');
    await expect(app.getByPlaceholder(/mobile number or email/i)).toBeVisible();
    expect(await app.locator('body').boundingBox()).toMatchObject({ x: 525, width: 390, height: 844 });
  });
  await step('sign in', () => signInAs(page, 'meera@sahyadri.example'));

  await step('a click on its handle raises the sheet of a vehicle', async () => {
    await cardsOf(page).first().click();
    await expect(handle).toBeInViewport();
    await handle.click();
    await expect.poll(() => topOf(handle)).toBeLessThan(350);
  });
  await step('another lowers it', async () => {
    await handle.click();
    await expect.poll(() => topOf(handle)).toBeGreaterThan(450);
  });

  await step('Back leads to the list', async () => {
    await pressBack(page);
    await expect(handle).toBeHidden();
    await expect(cardsOf(page).first()).toBeVisible();
  });

  await step('dragging selects no text', async () => {
    await page.mouse.move(540, 500);
    await page.mouse.down();
    await page.mouse.move(900, 800, { steps: 5 });
    expect(await app.locator('body').evaluate(() => String(getSelection()))).toBe('');
    await page.mouse.up();
  });

  await step('the wheel brings the last kind of alert', async () => {
    await openAlerts(page);
    const kinds = app.getByRole('tab', { name: /\d$/ });
    await expect(kinds.last()).not.toBeInViewport();
    await kinds.first().hover();
    await expect(async () => {
      await page.mouse.wheel(0, 400);
      await expect(kinds.last()).toBeInViewport({ ratio: 1, timeout: 200 });
    }).toPass();
  });

  await step('Back closes a modal before it leaves the screen', async () => {
    await app.getByRole('button', { name: 'Export Alerts' }).click();
    await expect(app.getByRole('dialog')).toBeVisible();
    await pressBack(page);
    await expect(app.getByRole('dialog')).toBeHidden();
    await expect(app.getByTestId('alert-card').first()).toBeVisible();
    await pressBack(page);
    await expect(app.getByTestId('alert-card').first()).toBeHidden();
  });

  await step('with nothing to go back to, Back leaves', async () => {
    await pressBack(page);
    await expect(page).toHaveURL('about:blank');
  });
});

test('a change of user costs no further Back', async ({ page }) => {
  await page.goto('/');
  for (const username of ['meera@sahyadri.example', 'farhan@sahyadri.example']) {
    await signInAs(page, username);
    await appOf(page).getByPlaceholder('Search Vehicle').click();
  }
  await pressBack(page);
  await expect(page).toHaveURL('about:blank');
});

test('of several people pressed in a row, the last is signed in', async ({ page }) => {
  const nameOf = (username: string) => appOf(page).getByText(username, { exact: true });
  await page.goto('/');
  await signInAs(page, 'farhan@sahyadri.example');
  await appOf(page).getByPlaceholder('Search Vehicle').click();
  for (const name of ['meera', 'meera', 'farhan', 'kavita'])
    await page.getByRole('button', { name: `${name}@sahyadri.example` }).click();
  await expect(nameOf('kavita@sahyadri.example')).toBeAttached();
  await signInAs(page, 'meera@sahyadri.example');
  await expect(nameOf('meera@sahyadri.example')).toBeAttached();
});

test('after a start that got no answer, the next press signs in', async ({ page, sandbox, expectErrors }) => {
  expectErrors(/ERR_FAILED/);
  await page.goto('/');
  await signInAs(page, 'meera@sahyadri.example');
  await page.route(sandbox.url, (route) => route.abort());
  await page.getByRole('button', { name: 'farhan@sahyadri.example' }).click();
  await expect(phoneOf(page)).toHaveJSProperty('contentDocument', null);
  await page.unroute(sandbox.url);
  await signInAs(page, 'farhan@sahyadri.example');
});

test('with a keyboard: Escape goes back, and what is out of sight takes no focus', async ({ page, step }) => {
  const app = appOf(page);
  await page.goto('/');

  await step('somebody of another region', async () => {
    await page.getByText('USA').click();
    await signInAs(page, 'grace@prairieline.example');
  });

  await step('Tab raises a sheet to what lies below the edge', async () => {
    const handle = app.getByLabel('Bottom sheet handle').filter({ visible: true });
    const period = app.getByRole('combobox', { name: 'Select Time Range' });
    await cardsOf(page).first().click();
    await expect(app.getByRole('button', { name: 'Directions' })).toBeInViewport({ ratio: 1 });
    await app.getByRole('button', { name: 'Directions' }).focus();
    await expect(async () => {
      await page.keyboard.press('Tab');
      await expect(period).toBeFocused({ timeout: 200 });
    }).toPass();
    await expect.poll(() => topOf(handle)).toBeLessThan(350);
    expect(await topOf(handle), 'the tabs stay free').toBeGreaterThan(130);
    await app.getByRole('button', { name: 'Back', exact: true }).click();
  });

  await step('Tab stays within the screen of the date picker', async () => {
    await openAlerts(page);
    await app.getByTestId('alerts-period').click();
    await app.getByRole('radio').first().focus();
    for (let presses = 0; presses < (await app.getByRole('radio').count()) + 1; presses += 1) {
      await page.keyboard.press('Tab');
      await expect(app.locator('[aria-hidden=true] :focus')).toHaveCount(0);
    }
    await expect(app.getByRole('tab').first()).toBeInViewport();
  });

  await step('Escape closes the picker, then the drawer, then leaves the alerts', async () => {
    await page.keyboard.press('Escape');
    await expect(app.getByRole('radio')).toHaveCount(0);
    const profile = app.getByRole('button', { name: /view profile/i });
    await menuOf(page).click();
    await expect(profile).toBeInViewport();
    await page.keyboard.press('Escape');
    await expect(profile).not.toBeInViewport();
    await profile.focus();
    await expect(profile).not.toBeFocused();
    await expect(app.getByTestId('alert-card').first()).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(app.getByTestId('alert-card').first()).toBeHidden();
  });

  await step('no name holds a glyph of an icon font', async () => {
    expect(await app.locator('body').ariaSnapshot()).not.toMatch(/\p{Private_Use}/u);
  });

  await step('the frame follows the wish for landscape', async () => {
    await app.locator('html').evaluate(({ dataset }) => Object.assign(dataset, { orientation: 'landscape' }));
    await expect(phoneOf(page)).toHaveCSS('height', '390px');
    await expect(phoneOf(page)).toHaveCSS('width', '844px');
  });
});

test('a one-time code can be read beside the phone', async ({ page }) => {
  const app = appOf(page);
  const status = page.getByRole('status');
  await page.goto('/');
  await app.getByPlaceholder(/mobile number or email/i).fill('9822012345');
  await app.getByRole('checkbox').click();
  await app.getByRole('button', { name: 'send otp' }).click();
  await app.getByRole('button', { name: 'Enter OTP manually' }).click();

  await page.getByRole('button', { name: 'Last text message' }).click();
  await expect(status).toContainText('To +919822012345');
  const code = /OTP - (\d+)/.exec(await status.innerText())?.[1] ?? '';
  await app.getByLabel('OTP', { exact: true }).fill(code);
  await expect(cardsOf(page).first()).toBeVisible();
});

test('a narrow window gets the app itself', async ({ page }) => {
  await page.setViewportSize({ width: 480, height: 900 });
  await page.goto('/desk');
  await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
});
