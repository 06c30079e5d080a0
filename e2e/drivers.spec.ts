import type { Page } from '@playwright/test';
import { signInAndAsk } from './harness/alerts';
import { button, heading, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { loseAnswer, watchRequests } from './harness/requests';
import { openVehicle } from './harness/vehicles';

interface Driver {
  id: string;
  name: string;
  phone: string[];
  vehicle: string | null;
  proofs?: { dl_licence: { number: string } };
}

const WITHOUT_CAMERAS = 'harish@tapi.example';

/** The screens below the topmost stay in the page, hidden. */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const text = (page: Page, shown: string | RegExp) => page.getByText(shown).filter({ visible: true });
const next = (page: Page) => button(page, /^next$/i).click();

/** The paths of the changes that the app has sent, each with the code that it was answered by. */
function recordChanges(page: Page) {
  const changes: string[] = [];
  page.on('response', async (response) => {
    const [path] = /(unverified_)?driver\/[^?]+/.exec(response.url()) ?? [];
    if (path && response.request().method() === 'POST')
      changes.push(`${path} ${(await response.json()).status.code}`);
  });
  return changes;
}

async function fillPersonalDetails(page: Page, name: string) {
  await field(page, 'Driver Name').fill(name);
  await field(page, 'Driving License Number').fill('MH12 2019-0042');
  await button(page, /^Expiry Date/).click();
  await page.getByLabel('Date', { exact: true }).fill('2031-05-20');
  await page.locator('dialog').getByRole('button', { name: 'Confirm' }).click();
  await field(page, 'Primary Mobile Number').fill('9860077001');
}

test('a face that a camera saw is given to a driver, and to nobody after', async ({
  page,
  signIn,
  step,
  sandbox,
}) => {
  const changes = recordChanges(page);
  const sightings = page.getByTestId('sighting');
  const unverifiedCount = page.getByTestId('driver-count-unverified');
  const { ask } = await signInAndAsk(page, signIn);
  const [driver]: [Driver] = (await ask('driver/getbyids?ids=in0003d1')).result;

  await step('the dashboard counts', async () => {
    await openFromMenu(page, 'Driver Management');
    await expect(unverifiedCount).toHaveText('5');
    await expect(page.getByTestId('driver-count-onboarded')).toHaveText(/^[12]$/);
  });
  await step('the sightings as a list', async () => {
    await unverifiedCount.click();
    await expect(text(page, 'Unverified Drivers (5)')).toBeVisible();
    await expect(sightings.locator('img')).toHaveCount(5);
  });
  await step('and as a grid', async () => {
    await button(page, 'Show as grid').click();
    await expect(sightings.locator('img')).toHaveCount(5);
  });
  await step('the suggestions make way for the errors', async () => {
    await sightings.first().click();
    await expect(heading(page, 'Edit Driver Details')).toBeVisible();
    await field(page, 'Driver Name').click();
    await expect(page.getByRole('option').first()).toBeVisible();
    await next(page);
    await expect(page.getByRole('option')).toHaveCount(0);
    await expect(text(page, 'Invalid name')).toBeVisible();
  });
  await step('the name field offers the drivers, at another try', async () => {
    await sandbox.fail('driver/get?', { code: 500, times: 1 });
    await field(page, 'Driver Name').fill(driver.name);
    await button(page, 'try again').click();
    await expect(page.getByRole('option').filter({ hasNotText: driver.name })).toHaveCount(0);
  });
  await step('choosing one fills both steps', async () => {
    await page.getByRole('option').first().click();
    await expect(field(page, 'Driving License Number')).toHaveValue(driver.proofs?.dl_licence.number ?? '?');
    await next(page);
    await expect(field(page, 'Mobile Number')).toHaveValue(driver.phone[0] ?? '?');
    await expect(field(page, 'Relation with Driver')).toHaveValue(/\w+/);
  });
  await step('saved', async () => {
    await next(page);
    await expect(heading(page, 'Driver Added Successfully')).toBeVisible();
    await expect
      .poll(() => changes)
      .toEqual([
        `driver/${driver.id}/update 200`,
        expect.stringMatching(/u1\/verify 200$/),
        `driver/${driver.id}/update 200`,
      ]);
  });
  await step('the next form is plain and links nothing', async () => {
    await button(page, 'Setup Later').click();
    await expect(unverifiedCount).toHaveText('4');
    await expect(page.getByText('Driver Added Successfully')).toHaveCount(0);
    await button(page, /Add Driver/)
      .first()
      .click();
    await expect(heading(page, 'New Driver Details')).toBeVisible();
    await expect(page.getByAltText('Unverified Driver')).toHaveCount(0);
    await fillPersonalDetails(page, 'Omkar Patil');
    await next(page);
    await button(page, /^back$/i).click();
    await button(page, /^close$/i).click();
    await expect(text(page, 'Exit Facial Recognition')).toBeVisible();
    expect(changes.splice(0).slice(3)).toEqual(['driver/create 200']);
  });
  await step('the sighting is gone and the grid remembered', async () => {
    await button(page, 'Exit').click();
    await unverifiedCount.click();
    await expect(sightings).toHaveCount(4);
    await expect(button(page, 'Show as list')).toBeVisible();
  });
  await step('a link that fails creates its driver only once', async () => {
    await sightings.first().click();
    await fillPersonalDetails(page, 'Nilesh Raut');
    await sandbox.fail('/verify?', { code: 500, times: 1 });
    await next(page);
    await expect(page.getByRole('alertdialog')).toContainText("Couldn't create driver");
    await button(page, 'OK').click();
    await field(page, 'Driver Name').fill('Nilesh Rao');
    await next(page);
    await button(page, /^back$/i).click();
    await next(page);
    await expect(heading(page, 'Contact Details')).toBeVisible();
    await expect
      .poll(() => changes.map((change) => change.split('/').at(-1)))
      .toEqual(['create 200', 'verify 500', 'update 200', 'verify 200', 'update 200']);
  });
  await step('leaving the form finds the list without it', async () => {
    await button(page, /^back$/i).click();
    await button(page, /^close$/i).click();
    await button(page, 'Exit').click();
    await expect(text(page, 'Unverified Drivers (3)')).toBeVisible();
    await expect(sightings).toHaveCount(3);
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('an owner without cameras finds a driver, edits them in three steps and verifies their phone', async ({
    page,
    signIn,
    step,
    sandbox,
    deliver,
    passTime,
    expectErrors,
  }) => {
    expectErrors(/ERR_FAILED/);
    const cards = page.getByTestId('listed-driver');
    const preview = page.getByTestId('driver-preview').filter({ visible: true });
    const { ask } = await signInAndAsk(page, () => signIn(WITHOUT_CAMERAS));
    const [{ name }]: [Driver] = (await ask('driver/getbyids?ids=ta0002d1')).result;
    let total = 0;

    await step('the menu opens the plain list', async () => {
      await openFromMenu(page, 'Driver Management');
      await expect(heading(page, 'Drivers')).toBeVisible();
      await expect(cards.filter({ hasText: name })).toHaveCount(1);
      total = await cards.count();
    });
    await step('a search for nobody', async () => {
      await field(page, 'Search Drivers').fill('Q&A');
      await expect(text(page, /no drivers found/i)).toBeVisible();
    });
    await step('the details', async () => {
      await field(page, 'Search Drivers').fill(name);
      await expect(cards).toHaveCount(1);
      await cards.click();
      await expect(preview).toContainText(/Age\d\dBlood Group[ABO]+ [+-]ve/);
      await expect(text(page, 'verification is pending')).toBeVisible();
      await expect(button(page, /face capture/)).toHaveCount(0);
    });
    await step('the back key asks before leaving, and the rules speak on Next', async () => {
      await button(page, /^edit$/i).click();
      await expect(field(page, 'Driver Name')).toHaveValue(name);
      await deliver('backKey', null);
      await button(page, 'Cancel').click();
      await field(page, 'Driver Name').fill('R2');
      await field(page, 'Age').fill('17');
      await expect(page.getByRole('alert')).toHaveCount(0);
      await next(page);
      await expect(page.getByRole('alert')).toHaveText(['Invalid name', 'Age must be between 18 and 99']);
    });
    await step('the second step keeps what was typed over a step back', async () => {
      await field(page, 'Driver Name').fill(' Kiran Desai ');
      await field(page, 'Age').fill('41');
      await page.getByRole('combobox').click();
      await page.getByText('AB -ve').click();
      await field(page, 'Primary Mobile Number').fill('9860077002');
      await next(page);
      await field(page, 'Emergency Mobile Number').fill('98600');
      await expect(button(page, 'Verify mobile number')).toBeDisabled();
      await deliver('backKey', null);
      await next(page);
      await expect(field(page, 'Emergency Mobile Number')).toHaveValue('98600');
      await field(page, 'Emergency Mobile Number').fill('9860077003');
      await expect(text(page, 'Not Verified')).toBeVisible();
    });
    await step('the review', async () => {
      await next(page);
      await expect(preview).toContainText(/Kiran Desai.*41.*AB -ve.*9860077002.*9860077003/);
    });
    await step('the driver heads the list, once', async () => {
      await button(page, /^confirm$/i).click();
      await button(page, /^done$/i).click();
      await expect(cards).toHaveText([/Kiran Desai/]);
      await button(page, /^clear$/i).click();
      await expect(cards).toHaveCount(total);
      await expect(cards.first()).toContainText('Kiran Desai');
    });
    await step('a wrong code empties the field', async () => {
      await cards.first().click();
      await button(page, 'Verify mobile number').click();
      await button(page, /^send otp$/i).click();
      await expect(button(page, /^Resend OTP \(\d+s\)$/)).toBeDisabled();
      const code = await sandbox.readCode('919860077002');
      await field(page, 'OTP').fill(code === '0000' ? '1111' : '0000');
      await button(page, /^verify$/i).click();
      await expect(text(page, 'Invalid OTP Entered')).toBeVisible();
      await expect(field(page, 'OTP')).toHaveValue('');
    });
    await step('a code that could not be sent is asked for again', async () => {
      await passTime(61_000);
      await sandbox.fail('requestOtp', { code: 500, times: 1 });
      await button(page, 'Resend OTP').click();
      await expect(text(page, 'Error sending OTP')).toBeVisible();
      await expect(button(page, 'Resend OTP')).toBeEnabled();
    });
    await step('the fourth code is refused for its limit', async () => {
      for (const answer of [/Resend OTP \(\d+s\)/, /Resend OTP \(\d+s\)/, /resend requests limit reached/i]) {
        await passTime(61_000);
        const answered = page.waitForResponse(/requestOtp/);
        await button(page, 'Resend OTP').click();
        await answered;
        await expect(text(page, answer)).toBeVisible();
        await expect(text(page, /\(5\ds\)|limit reached/i)).toBeVisible();
      }
    });
    await step('the number stays verified when the card is opened again', async () => {
      await field(page, 'OTP').fill(await sandbox.readCode('919860077002'));
      await loseAnswer(page, /verifyOTPForPhoneVerification/);
      await button(page, /^verify$/i).click();
      await expect(preview.getByLabel('Verified', { exact: true })).toBeVisible();
      await button(page, /^back$/i).click();
      await cards.first().click();
      await expect(preview.getByLabel('Verified', { exact: true })).toBeVisible();
      await expect(text(page, 'verification is pending')).toHaveCount(0);
    });
  });
});

test('a long list comes in pages, and a failed one can be asked for again', async ({
  page,
  signIn,
  step,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/TypeError/);
  const cards = page.getByTestId('listed-driver');
  const requests = watchRequests(page, 'driver/get?psize=20');
  await page.route(/driver\/get\?psize=20/, async (route) => {
    const answer = await (await route.fetch()).json();
    if (answer.result) answer.result.drivers[1].phone = { odd: true };
    await route.fulfill({ json: answer });
  });
  await signIn();

  await step('the end of the list brings the next page', async () => {
    await openFromMenu(page, 'Driver Management');
    await text(page, 'Onboarding Pending').click();
    await expect(heading(page, 'Onboarding Pending Drivers')).toBeVisible();
    await cards.nth(19).scrollIntoViewIfNeeded();
    await expect(cards.nth(20)).toBeAttached();
  });
  await step('an odd driver costs one screen', async () => {
    await cards.nth(1).click();
    await expect(button(page, 'Retry')).toBeVisible();
    await button(page, /^back$/i).click();
    await expect(cards.first()).toBeVisible();
  });
  await step('a failed first page is not followed by a later one', async () => {
    await button(page, /^back$/i).click();
    await sandbox.fail('driver/get?psize=20', { code: 500, times: 1 });
    await text(page, 'Onboarded Drivers').click();
    await button(page, /^try again$/i).click();
    await expect(cards.first()).toBeVisible();
    expect(requests.map(({ url }) => url.searchParams.get('pnum'))).toEqual(['1', '2', '1', '1']);
  });
  await step('an onboarded driver', async () => {
    await cards.first().click();
    await expect(button(page, 'Update face capture')).toBeVisible();
  });
  await step('each visit begins on the dashboard', async () => {
    await button(page, /^back$/i).click();
    await expect(page.getByTestId('driver-preview')).toHaveCount(0);
    await button(page, /^back$/i).click();
    await openFromMenu(page, 'Vehicles');
    await openFromMenu(page, 'Driver Management');
    await expect(heading(page, 'Driver Management')).toBeVisible();
  });
});

test('an account without cameras is not asked for the list that was open in the one before', async ({
  page,
  signIn,
  pickAccount,
}) => {
  await signIn('asha@marsolv.example');
  await pickAccount('Sahyadri Roadways');
  await openFromMenu(page, 'Driver Management');
  await text(page, 'Unverified Drivers').click();
  await expect(page.getByTestId('sighting').locator('img')).toHaveCount(5);
  await button(page, /^back$/i).click();
  await openFromMenu(page, 'Accounts');
  await pickAccount('Tapi Roadlines');

  const asked: string[] = [];
  page.on('request', (request) => asked.push(...(/\w*driver\/get\b/.exec(request.url()) ?? [])));
  await openFromMenu(page, 'Driver Management');
  await expect(page.getByTestId('listed-driver').first()).toBeVisible();
  expect(asked).toEqual(['driver/get']);
});

test("a driver moves from one vehicle to another, and both vehicles' cards agree", async ({
  page,
  signIn,
  step,
  sandbox,
}) => {
  const card = page.getByTestId('driver-card');
  const chips = page.getByTestId('chosen-drivers');
  const warning = text(page, 'Driver assigned to another vehicle. Saving changes will unassign');
  const { ask } = await signInAndAsk(page, signIn);
  const [here, there]: [{ tag: string }, { tag: string }] = (
    await ask('vehicle/getlist?pnum=1&psize=2&vids=in0001,in0003')
  ).v;
  const [leaving, staying, coming, other]: [Driver, Driver, Driver, Driver] = (
    await ask('driver/getbyids?ids=in0001d1,in0001d2,in0003d1,in0003d2')
  ).result;

  /** From where it rests, far enough to show the drivers. */
  async function pullSheetUp() {
    const sheet = page.getByTestId('vehicle-sheet');
    const top = async () => Math.round((await sheet.boundingBox())?.y ?? Number.NaN);
    await expect.poll(top).toBe(668);
    await expect(sheet.getByText(/^Rudvalen - /)).toBeInViewport();
    // A screen that has just come back takes no drag yet, and a second one would press a card of the raised sheet.
    const isInReach = () =>
      sheet.evaluate((element) => element.contains(document.elementFromPoint(195, 700)));
    await expect.poll(isInReach).toBe(true);
    await page.mouse.move(195, 655);
    await page.mouse.down();
    await page.mouse.move(195, 200, { steps: 10 });
    await page.mouse.up();
    await expect.poll(top).toBeLessThan(184);
    await card.scrollIntoViewIfNeeded();
  }

  await step("the vehicle's own drivers raise no warning", async () => {
    await openVehicle(page, here.tag);
    await pullSheetUp();
    await expect(card).toContainText(leaving.name);
    await card.getByRole('button', { name: /assign drivers/i }).click();
    await expect(heading(page, 'Assign Drivers')).toBeVisible();
    await expect(chips).toContainText(staying.name);
    await expect(warning).toHaveCount(0);
  });
  await step("another vehicle's driver does", async () => {
    await page.getByRole('combobox', { name: 'Search driver name' }).click();
    const found = page.waitForResponse(/driver\/get\?.*name=/);
    await page.getByPlaceholder('Search Drivers').fill(coming.name);
    await found;
    await text(page, coming.name).first().click();
    await chips.getByText(leaving.name).click();
    await expect(warning).toBeVisible();
  });
  await step('a failed save says so and stays', async () => {
    await sandbox.fail('/assign?', { code: 500, times: 1 });
    await button(page, 'Save changes').click();
    await expect(text(page, 'Something went wrong, try again')).toBeVisible();
    await expect(chips).toContainText(coming.name);
  });
  await step('saved', async () => {
    await button(page, 'Save changes').click();
    await expect(chips).toHaveCount(0);
    await pullSheetUp();
    await expect(card).toContainText(coming.name);
    await expect(card).toContainText(staying.name);
    await expect(card).not.toContainText(leaving.name);
  });
  await step('the other vehicle has let the driver go', async () => {
    await button(page, /^back$/i)
      .first()
      .click();
    await openVehicle(page, there.tag);
    await pullSheetUp();
    await expect(card).toContainText(other.name);
    await expect(card).not.toContainText(coming.name);
  });
});
