import { signInAndAsk } from './harness/alerts';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { pickPeriod } from './harness/replay';
import { openVehicle } from './harness/vehicles';

const GAS_TRUCK = 'MH12FN9153';
const GAS_TRUCKS = /(9153|2100|5047|8399|7994|1346|0941)/;

test("a gas truck's day is told in kilograms on every screen", async ({ page, signIn, step }) => {
  await signIn();
  await openVehicle(page, GAS_TRUCK);
  const utilization = page.getByTestId('vehicle-sheet').getByText(/^[\d.]+ kg$/);
  const consumed = await utilization.innerText();

  await step('the replay', async () => {
    await button(page, /History$/).click();
    await pickPeriod(page, 'Day', 'Yesterday');
    await expect(page.getByTestId('history-summary-card')).toContainText(consumed);
    const filling = page.getByTestId('incident-card').filter({ hasText: /filled/i });
    await expect(filling.first()).toContainText(/[\d.]+ kg/);
  });
  await step('the alerts', async () => {
    await page.reload();
    await openFromMenu(page, 'Alerts');
    await page.getByRole('tab', { name: /^IDLING [\d,]+$/ }).click();
    const idling = page.getByTestId('alert-card').filter({ hasText: GAS_TRUCKS });
    await expect(idling.first()).toContainText(/[\d.]+ kg/);
    await expect(page.getByTestId('alert-card').filter({ hasNotText: GAS_TRUCKS }).first()).toContainText(
      /[\d.]+ L/,
    );
  });
  await step('the reports', async () => {
    await page.goBack();
    await openFromMenu(page, 'Reports');
    const card = page.getByTestId('utilization-card').filter({ hasText: GAS_TRUCKS });
    await expect(card.first()).toContainText(/km\/kg/);
  });
});

test("a gas truck's filling keeps its weight where only a shared link tells of the truck", async ({
  page,
  signIn,
}) => {
  const { newestAlert, linkTo } = await signInAndAsk(page, signIn);
  const link = await linkTo((await newestAlert('fuel_bhara', GAS_TRUCKS))?.id);
  await page.evaluate(() => localStorage.clear());
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  await expect(page.getByTestId('alert-body')).toContainText(/Amount[\d.]+ L.*Actual Filling[\d.]+ kg/is);
});

test.describe('in America', () => {
  test.use({ timezoneId: 'America/Chicago' });

  test("a gas truck's filling is told in gallons of diesel to whoever only has its link", async ({
    page,
    signIn,
    pickAccount,
  }) => {
    const { newestAlert, linkTo } = await signInAndAsk(page, async () => {
      await signIn('daniel@bluemesa.example');
      await pickAccount('Blue Mesa Gas Carriers');
    });
    const link = await linkTo((await newestAlert('fuel_bhara', /(8434|6353|4272|2191|0110)/))?.id);
    await page.evaluate(() => localStorage.clear());
    await page.goto(`/?link=${encodeURIComponent(link)}`);
    await expect(page.getByTestId('alert-body')).toContainText(/Actual Filling[\d.]+ DGE/i);
  });

  test('a diesel truck among gas trucks is told in gallons of diesel', async ({
    page,
    signIn,
    pickAccount,
    step,
  }) => {
    await signIn('daniel@bluemesa.example');
    await pickAccount('Blue Mesa Gas Carriers');
    const diesel = page.getByTestId('vehicle-card').filter({ hasNotText: 'cng' });
    await diesel.click({ position: { x: 60, y: 20 } });
    await step('the sheet', async () => {
      await expect(page.getByTestId('vehicle-sheet').getByText(/^[\d.]+ gal$/)).toBeVisible();
    });
    await step('the performance', async () => {
      await page.getByRole('tab', { name: /performance/i }).click();
      await expect(page.getByTestId('mileage-report')).toContainText(/[\d.]+ gal.*[\d.]+ mpg/s);
    });
    await step('what is logged as filled in comes back as it was typed', async () => {
      const filling = page.getByTestId('fillings').getByTestId('tank-event').first();
      await page.getByRole('tab', { name: /^fuel/i }).click();
      await filling.getByRole('button', { name: 'Add Filling Log' }).click();
      await page.getByPlaceholder(/amount/i).fill('10');
      await button(page, /^save$/i).click();
      await expect(filling).toContainText('Filling Log10 gal');
      await filling.getByRole('button').first().click();
      await expect(page.getByTestId('alert-body')).toContainText('Filling Log10 gal');
    });
  });
});
