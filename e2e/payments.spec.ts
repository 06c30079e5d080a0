import type { Locator, Page, Route } from '@playwright/test';
import { accountNamed } from '../sandbox/world/accounts';
import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { addNulls, watchRequests } from './harness/requests';

const POPUP_DURATION = 10_000;
const POLL_PAUSE = 5000;
const WAIT_LIMIT = 30_000;
const RETAIL_CUSTOMER = 'priya@konkan.example';

const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const stripOf = (page: Page) => page.getByTestId('subscription-strip');
const cardsOf = (page: Page) => page.getByTestId('renewal-card');
const checkoutOf = (page: Page) => page.getByRole('dialog', { name: 'Checkout' });
const detail = (page: Page, label: string) =>
  page.getByTestId('detail-row').filter({ hasText: new RegExp(`^${label}`) });

/** Stops the next request to an address on its way. */
async function holdNext(page: Page, address: RegExp) {
  const { promise: sent, resolve } = Promise.withResolvers<Route>();
  await page.route(address, resolve, { times: 1 });
  return { sent };
}

async function renewFromStrip(page: Page, passTime: (milliseconds: number) => Promise<void>) {
  await expect(page.getByTestId('reminder-card')).toBeVisible();
  await passTime(POPUP_DURATION);
  await stripOf(page).getByRole('link').click();
}

async function proceed(page: Page) {
  await button(page, 'Proceed').click();
  await expect(detail(page, 'Total')).toBeVisible();
}

async function openFromSubscriptions(page: Page, entry: string) {
  await openFromMenu(page, 'Subscriptions');
  await button(page, 'Subscription options').click();
  await page.getByRole('menuitem', { name: entry }).click();
}

async function pickState(address: Locator, state: string) {
  await address.getByRole('combobox', { name: 'Select State' }).click();
  await address.page().getByPlaceholder('Search State').fill(state);
  await address.page().getByRole('menuitem', { name: state }).click();
  await expect(address.page().getByPlaceholder('Search State')).toBeHidden();
}

async function fillAddress(address: Locator, pinCode: string) {
  await address.getByPlaceholder('Enter address').fill('12 Mill Road');
  await address.getByPlaceholder('Enter City').fill('Indore');
  await address.getByPlaceholder('PIN Code').fill(pinCode);
  await pickState(address, 'Madhya Pradesh');
}

test.use({ unasked: { reminders: true } });

test.describe("in the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' }, viewport: { width: 360, height: 640 } });

  test('a retail customer renews two of three subscriptions', async ({
    page,
    context,
    signIn,
    passTime,
    deliver,
    step,
  }) => {
    const orders = watchRequests(page, 'razorpay/create');
    const summary = page.getByTestId('payment-summary');
    await addNulls(page, /dashboard\/list|invoice\/raise|zoho\/customers|customerpayments|job\//);

    await step('everything renewable is selected', async () => {
      await signIn(RETAIL_CUSTOMER);
      await renewFromStrip(page, passTime);
      await expect(page.getByRole('checkbox', { name: /\d\s?\/\s?\d$/ })).toHaveText([
        'SELECTED 3 / 3',
        'DUE 2/2',
        'OVERDUE 1/1',
      ]);
      await expect(page.getByRole('checkbox', { name: 'Select All' })).toBeChecked();
    });
    await step('what only the support renews', async () => {
      await button(page, 'view vehicles').click();
      await expect(
        page
          .getByText(/^(SAFE CUSTODY|SUSPENDED)$/)
          .filter({ visible: true })
          .last(),
      ).toBeInViewport();
    });
    await step('untick one', async () => {
      await deliver('backKey', null);
      await cardsOf(page).filter({ hasText: '₹ 2100 + 18% GST (Half Yearly)' }).getByRole('checkbox').click();
      await page.getByRole('checkbox', { name: 'SELECTED 2 / 3' }).click();
      await expect(cardsOf(page)).toHaveCount(2);
      await expect(summary).toContainText('Selected Vehicles2Total Amount₹ 1,592');
      await button(page, 'Amount details').click();
      await expect(page.getByTestId('amount-summary')).toContainText('₹ 242.80');
      await expect(page.getByTestId('amount-summary')).toBeInViewport({ ratio: 1 });
    });
    await step('the confirmation has the exact total', async () => {
      // What has just opened takes no tap yet.
      await expect(async () => {
        await page.mouse.click(180, 100);
        await expect(page.getByTestId('amount-summary')).toBeHidden({ timeout: 1000 });
      }).toPass();
      await proceed(page);
      await expect(detail(page, 'GST No.')).toContainText('27AADCK5821M1ZP');
      await expect(detail(page, 'Subtotal')).toHaveText('Subtotal₹ 1348.9');
      await expect(detail(page, 'Total')).toHaveText('Total₹ 1,591.70');
    });
    await step('so has the checkout, after two taps in one moment', async () => {
      await button(page, 'Next').evaluate((next: HTMLElement) => [next.click(), next.click()]);
      await expect(checkoutOf(page)).toContainText('₹1,591.70');
    });
    await step("the wait can't be left", async () => {
      await button(checkoutOf(page), 'Pay').click();
      await expect(page.getByRole('timer')).toBeInViewport({ ratio: 1 });
      await expect(page.getByText('Getting Payment Status')).toBeHidden();
      await deliver('backKey', null);
      await expect(button(page, '(Home|Close)')).toHaveCount(0);
    });
    await step('paid', async () => {
      await expect(async () => {
        await passTime(POLL_PAUSE);
        await expect(heading(page, 'Payment Successful')).toBeVisible({ timeout: 1000 });
      }).toPass();
      await expect(page.getByText('Your payment of ₹1,592 has been received')).toBeVisible();
      await expect(page.getByText(/^pay_\w{14}$/)).toBeVisible();
      expect(orders).toMatchObject([{ body: { amount: 1591.7 } }]);
      const [invoice] = await Promise.all([
        context.waitForEvent('response', (response) => response.url().includes('/billing/INV-')),
        button(page, 'Download Invoice').click(),
      ]);
      expect(invoice.headers()['content-type']).toBe('application/pdf');
      await page.bringToFront();
    });
    await step('only the unticked one is still due', async () => {
      await button(page, 'Home').click();
      await expect(stripOf(page)).toContainText('1 subscription is due');
      await stripOf(page).getByRole('link').click();
      await expect(cardsOf(page)).toHaveText([/₹ 2100/]);
    });
    await step('the history', async () => {
      await button(page, 'Close').click();
      await openFromSubscriptions(page, 'Payment History');
      await expect(page.getByTestId('payment-card')).toHaveText([
        /PAIDAmount₹ 1,592 \(incl\. 18% GST\)Payment Date11 Mar 2026Tax InvoiceINV-\d+$/,
        /\+2$/,
        /₹ 1,179/,
        /LtdAmount5,000 .*--$/,
      ]);
    });
    await step('a payment with three invoices', async () => {
      await button(page, '\\+2').click();
      await expect(page.getByRole('link', { name: 'Download' })).toHaveCount(3);
    });
  });

  for (const [fate, address, fault, failedLookUps] of [
    ["its verification's answer is lost", 'razorpay/status', { lost: true }, 0],
    ["its verification's request never arrives", 'razorpay/status', { status: 502 }, 0],
    ["the gateway's answer is lost", 'gateway/orders', { lost: true }, 1],
    ["the gateway's answer is lost and nobody can tell", 'gateway/orders', { lost: true }, 100],
  ] as const) {
    test(`a payment stays pending when ${fate}`, async ({
      page,
      signIn,
      sandbox,
      passTime,
      expectErrors,
      step,
    }) => {
      const verifications = watchRequests(page, 'razorpay/status');
      expectErrors(new RegExp(address));
      await signIn(RETAIL_CUSTOMER);
      await renewFromStrip(page, passTime);
      await proceed(page);

      await step('pending, not failed', async () => {
        await button(page, 'Next').click();
        await expect(checkoutOf(page)).toBeVisible();
        await sandbox.fail(address, fault);
        // What loses the gateway's answer strikes look-ups too.
        if (failedLookUps > 0) await sandbox.fail('get_badge_info', { code: 500, times: failedLookUps });
        await button(checkoutOf(page), 'Pay').click();
        await expect(async () => {
          if (failedLookUps > 1) await passTime(POLL_PAUSE);
          await expect(heading(page, 'Payment Pending')).toBeVisible({ timeout: 1000 });
        }).toPass();
        await expect(page.getByText('Call Support').filter({ visible: true })).toHaveCount(1);
        expect(verifications.length).toBeLessThan(2);
      });
      await step('it settles, and nothing is left to pay', async () => {
        await sandbox.recover();
        await sandbox.moveClock(60_000);
        await button(page, 'Home').click();
        await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
        await expect(stripOf(page)).toHaveCount(0);
        await sandbox.moveClock(60_000);
        await page.reload();
        await openFromSubscriptions(page, 'Payment History');
        await expect(page.getByTestId('payment-card').filter({ hasText: '₹ 4,070' })).toHaveCount(1);
        await expect(page.getByRole('tab', { name: /DUE \d/, includeHidden: true })).toHaveCount(0);
        await expect(stripOf(page)).toHaveCount(0);
      });
    });
  }

  test('a customer meets refusals, and closes the checkout', async ({
    page,
    signIn,
    sandbox,
    passTime,
    deliver,
    step,
  }) => {
    const verifications = watchRequests(page, 'razorpay/status');
    const alert = page.getByRole('alertdialog');
    const answerBehindAlert = async (label: string, address: RegExp) => {
      const request = await holdNext(page, address);
      await button(page, label).click();
      const route = await request.sent;
      await deliver('push', { subtype: 'overspeed' });
      await expect(heading(page, 'Over Speeding Details')).toBeVisible();
      await Promise.all([page.waitForResponse(address), route.continue()]);
      await passTime(1000);
    };
    await signIn(RETAIL_CUSTOMER);

    await step("what is due doesn't load, and isn't told as none", async () => {
      await sandbox.fail('count_by_status', { code: 500 });
      await sandbox.fail('dashboard/list', { code: 500, times: 1 });
      await renewFromStrip(page, passTime);
      await expect(button(page, 'Try again')).toBeVisible();
      await expect(page.getByText('0 / 0')).toHaveCount(0);
    });
    await step('at another try it does, and is counted off the list', async () => {
      await button(page, 'Try again').click();
      await expect(page.getByRole('checkbox', { name: 'SELECTED 3 / 3' })).toBeVisible();
    });
    await step('the estimate is refused: somebody else has renewed one', async () => {
      await page.route(
        /dashboard\/list/,
        async (route) => {
          const { result, ...answer } = await (await route.fetch()).json();
          await route.fulfill({ json: { ...answer, result: result.slice(1) } });
        },
        { times: 1 },
      );
      await sandbox.fail('invoice/raise', { code: 410, message: 'One is no longer due', times: 1 });
      await button(page, 'Proceed').click();
      await expect(alert).toContainText(/Failed to raise invoice.*One is no longer due/);
    });
    await step('an alert is tapped before the next estimate comes, and stays in sight', async () => {
      await button(alert, 'OK').click();
      await expect(page.getByTestId('payment-summary')).toContainText('Selected Vehicles2');
      await sandbox.fail('zoho/customers', { code: 500, times: 1 });
      await answerBehindAlert('Proceed', /invoice\/raise/);
      await expect(heading(page, 'Confirm Details')).toHaveCount(0);
    });
    await step("the billing details don't load", async () => {
      await deliver('backKey', null);
      await expect(heading(page, 'Confirm Details')).toBeVisible();
      await expect(page.getByText(/^We are facing an issue/)).toBeVisible();
      await expect(button(page, 'Next')).toHaveCount(0);
    });
    await step('they are unknown, and the order is refused', async () => {
      await page.route(/zoho\/customers/, (route) =>
        route.fulfill({ json: { status: { code: 200 }, result: [] } }),
      );
      await button(page, 'Try again').click();
      await sandbox.fail('razorpay/create', {
        code: 410,
        name: 'payment_in_progress',
        message: 'Please wait',
        times: 1,
      });
      await button(page, 'Next').click();
      await expect(alert).toContainText(/Payment in Progress.*Please wait/);
    });
    await step('so does one that is tapped before the order comes', async () => {
      await button(alert, 'OK').click();
      await answerBehindAlert('Next', /razorpay\/create/);
      await expect(checkoutOf(page)).toHaveCount(0);
    });
    await step('the checkout follows it, and is closed', async () => {
      await deliver('backKey', null);
      await button(checkoutOf(page), 'Close').click();
      await expect(heading(page, 'Payment Failed')).toBeVisible();
      await expect(button(page, 'Next')).toBeHidden();
      expect(verifications).toEqual([]);
    });
    await step('all are still due', async () => {
      await button(page, 'Home').click();
      await stripOf(page).getByRole('link').click();
      await expect(cardsOf(page)).toHaveCount(3);
    });
  });

  test('a customer gives the billing details, and edits them', async ({
    page,
    signIn,
    sandbox,
    passTime,
    deliver,
    expectErrors,
    step,
  }) => {
    const uploads = watchRequests(page, 'updatekyc');
    const raises = watchRequests(page, 'invoice/raise');
    const billing = page.getByTestId('Billing Address');
    const shipping = page.getByTestId('Shipping Address');
    const isSame = page.getByRole('checkbox', { name: 'Same as Billing Address' });
    const editPinCode = async (pinCode: string) => {
      await button(page, 'Edit Details').click();
      await shipping.getByPlaceholder('PIN Code').fill(pinCode);
      await button(page, 'Submit').click();
    };

    await step('the untouched form sends nothing', async () => {
      await signIn('anita@malwa.example');
      await renewFromStrip(page, passTime);
      await expect(isSame).toBeDisabled();
      await button(page, 'Submit').click();
      await expect(page.getByText('PAN cannot be empty')).toBeInViewport();
    });
    await step("another customer's number is refused", async () => {
      await page.getByPlaceholder('Enter bill to').fill('Malwa Movers');
      await page.getByPlaceholder('Enter PAN').fill('abcde');
      await page.getByRole('radio', { name: 'Business' }).click();
      await expect(page.getByPlaceholder('Enter GST Number')).toHaveValue('');
      await page.getByPlaceholder('Enter GST Number').fill('27aadck5821m1zp');
      await fillAddress(billing, '452001');
      await isSame.click();
      await expect(shipping.getByPlaceholder('Enter City')).toHaveValue('Indore');
      await isSame.click();
      await shipping.getByRole('combobox', { name: 'Select Country' }).click();
      await page.getByPlaceholder('Search Country').fill('India');
      await page.getByRole('menuitem', { name: 'India' }).click();
      await fillAddress(shipping, '452002');
      await shipping.getByPlaceholder('Enter address').fill('3 Depot Lane');
      await button(page, 'Submit').click();
      await expect(page.getByText('This tax number belongs to another customer')).toBeVisible();
    });
    await step('the customer is being made, also when nobody hears of it', async () => {
      await button(page, 'OK').click();
      await page.getByPlaceholder('Enter GST Number').fill('23AAGCM4410K1Z7');
      expectErrors(/updatekyc/);
      await sandbox.fail('updatekyc', { lost: true, times: 1 });
      await button(page, 'Submit').click();
      await expect(page.getByText('Fetching Account Details')).toBeVisible();
      await deliver('backKey', null);
    });
    await step('through the selection to the confirmation', async () => {
      await expect(async () => {
        await passTime(POLL_PAUSE);
        await expect(cardsOf(page)).toHaveCount(2, { timeout: 1000 });
      }).toPass();
      await proceed(page);
      await expect(detail(page, 'Subtotal')).toHaveText('Subtotal₹ 8400 (₹ 4200 * 2)');
    });
    await step('an edit sends what has changed, and raises once', async () => {
      await editPinCode('452010');
      await expect(detail(page, 'Shipping Address')).toHaveText([
        /3 Depot Lane, Indore, Madhya pradesh, 452010/,
      ]);
      await expect(button(page, 'Submit')).toHaveCount(0);
      expect(uploads.at(-1)?.body).toEqual({
        id: expect.any(String),
        account_types: 'business',
        primary_contact: { id: expect.any(String), email: 'anita@malwa.example' },
        shipping_address: { zipcode: '452010' },
      });
      expect(raises).toHaveLength(2);
    });
    await step('so does one that was left while it was under way', async () => {
      const upload = await holdNext(page, /updatekyc/);
      await editPinCode('452012');
      await upload.sent;
      await button(page, 'Cancel').click();
      await expect(button(page, 'Submit')).toHaveCount(0);
      await (await upload.sent).continue();
      await expect(detail(page, 'Shipping Address')).toContainText('452012');
      expect(raises).toHaveLength(3);
    });
    await step('a raise that hangs after an edit has a way out', async () => {
      await sandbox.fail('v2/user/getbyids', { delay: 2 * WAIT_LIMIT, times: 1 });
      const lookUp = page.waitForRequest(/v2\/user\/getbyids/);
      await editPinCode('452011');
      await lookUp;
      await deliver('push', { subtype: 'overspeed' });
      await expect(heading(page, 'Over Speeding Details')).toBeVisible();
      await deliver('backKey', null);
      await expect(heading(page, 'Over Speeding Details')).toHaveCount(0);
      await passTime(WAIT_LIMIT);
      await expect(page.getByText(/could not prepare the new invoice/)).toBeVisible();
    });
    await step('which leads to the selection', async () => {
      await button(page, 'OK').click();
      await button(page, 'Back to subscriptions').click();
      await expect(page.getByTestId('detail-row')).toHaveCount(0);
      await proceed(page);
      await expect(detail(page, 'Total')).toHaveText('Total₹ 9,912');
      await button(page, 'Edit Subscription').click();
      await button(page, 'Close').click();
      await expect(page.getByTestId('vehicle-card').first()).toBeInViewport();
      await expect(cardsOf(page)).toHaveCount(0);
    });
  });

  test('an estimate is confirmed only for the selection and the account on screen', async ({
    page,
    signIn,
    pickAccount,
    passTime,
    deliver,
    step,
  }) => {
    const raises = watchRequests(page, 'invoice/raise');
    // For somebody without the daily report, its push changes the account and opens no screen.
    await page.route(/v2\/user\/login/, async (route) => {
      const answer = await (await route.fetch()).text();
      await route.fulfill({
        contentType: 'application/json',
        body: answer.replace('"is_branch_manager":false', '"is_branch_manager":true'),
      });
    });
    await signIn('asha@marsolv.example');
    await pickAccount('Konkan Carriers');
    await renewFromStrip(page, passTime);

    await step('one is unticked while its estimate is on the way', async () => {
      const { promise: held, resolve: hold } = Promise.withResolvers<Route>();
      await page.route(/invoice\/raise/, hold, { times: 1 });
      await button(page, 'Proceed').click();
      const raise = await held;
      await cardsOf(page).filter({ hasText: '₹ 2100' }).getByRole('checkbox').click();
      await Promise.all([page.waitForResponse(/invoice\/raise/), raise.continue()]);
      await proceed(page);
      await expect(detail(page, 'Total')).toHaveText('Total₹ 1,591.70');
    });
    await step('a late tap on the selection raises nothing', async () => {
      await page.getByText('Proceed', { exact: true }).dispatchEvent('click');
      await expect(button(page, 'Next')).toBeVisible();
      expect(raises).toHaveLength(2);
    });
    await step("a push about another account closes this one's form and estimate", async () => {
      await button(page, 'Edit Details').click();
      await expect(button(page, 'Submit')).toBeVisible();
      await deliver('push', {
        info_type: 'fleet_daily_report',
        account_id: accountNamed('urja').id,
        accountDisplayName: ['Urja Power Rentals'],
      });
      await expect(page.getByTestId('detail-row')).toHaveCount(0);
      await expect(button(page, 'Submit')).toHaveCount(0);
      await expect(page.getByTestId('payment-summary')).toHaveCount(0);
      await stripOf(page).getByRole('link').click();
      await expect(page.getByTestId('payment-summary')).toContainText('Selected Gensets2');
      await proceed(page);
      await expect(detail(page, 'Selected Gensets')).toHaveText('Selected Gensets2');
    });
  });

  test('only what was confirmed last is paid', async ({
    page,
    sandbox,
    signIn,
    passTime,
    deliver,
    expectErrors,
    step,
  }) => {
    expectErrors(/in\/nowhere/);
    const pushFor = (name: 'konkan' | 'urja') => {
      const { id, display_name } = accountNamed(name);
      return deliver('push', { info_type: 'subs', account_id: id, accountDisplayName: [display_name] });
    };
    await signIn('asha@marsolv.example');
    await page.getByTestId('account-card').getByText('Konkan Carriers').click();
    await renewFromStrip(page, passTime);
    await proceed(page);
    const order = await holdNext(page, /razorpay\/create/);

    await step('a link that leads nowhere leaves the payment on screen', async () => {
      await button(page, 'Next').click();
      await order.sent;
      const followed = page.waitForResponse(/\/in\/nowhere/);
      await deliver('url', `http://go.localhost:${new URL(sandbox.url).port}/in/nowhere`);
      await followed;
      await expect(page.getByText('Loading...')).toHaveCount(0);
      await expect(page.getByText('Please Wait...')).toBeVisible();
    });
    await step('an order whose confirmation has gone opens no checkout', async () => {
      await pushFor('konkan');
      await expect(page.getByText('Please Wait...')).toBeHidden();
      await stripOf(page).getByRole('link').click();
      await cardsOf(page).filter({ hasText: '₹ 2100' }).getByRole('checkbox').click();
      await proceed(page);
      await Promise.all([page.waitForResponse(/razorpay\/create/), (await order.sent).continue()]);
      await button(page, 'Next').click();
      await expect(checkoutOf(page)).toHaveText(/₹1,591.70/);
    });
    await step('the verification outlasts the account', async () => {
      const verification = await holdNext(page, /razorpay\/status/);
      await button(checkoutOf(page), 'Pay').click();
      await verification.sent;
      await pushFor('urja');
      await stripOf(page).getByRole('link').click();
      await proceed(page);
      await expect(button(page, 'Next')).toBeDisabled();
      await (await verification.sent).continue();
      await expect(heading(page, 'Receiving Payment')).toBeVisible();
    });
    await step('the receipt is for what was paid', async () => {
      await expect(async () => {
        await passTime(POLL_PAUSE);
        await expect(heading(page, 'Payment Successful')).toBeVisible({ timeout: 1000 });
      }).toPass();
      await expect(page.getByText('Your payment of ₹1,592 has been received')).toBeVisible();
      await expect(page.getByText('Konkan Carriers')).toBeVisible();
    });
  });

  for (const [type, placeholder, taxNumber] of [
    ['Individual', 'Enter PAN', 'ABCDE1234F'],
    ['Business', 'Enter GST Number', '23AAGCM4410K1Z7'],
  ] as const) {
    test(`${type} billing details that were left under way are not asked for again`, async ({
      page,
      sandbox,
      signIn,
      passTime,
      expectErrors,
      step,
    }) => {
      const uploads = watchRequests(page, 'updatekyc');
      expectErrors(/updatekyc/);
      await signIn('anita@malwa.example');
      await renewFromStrip(page, passTime);

      await step('the form is left while its upload is slow', async () => {
        await page.getByRole('radio', { name: type }).click();
        await page.getByPlaceholder('Enter bill to').fill('Malwa Movers');
        await fillAddress(page.getByTestId('Billing Address'), '452001');
        await page.getByRole('checkbox', { name: 'Same as Billing Address' }).click();
        await page.getByPlaceholder(placeholder).fill(taxNumber);
        const upload = await holdNext(page, /updatekyc/);
        await button(page, 'Submit').click();
        await upload.sent;
        await expect(page.getByPlaceholder('Enter bill to')).toHaveCSS('pointer-events', 'none');
        await button(page, 'Cancel').click();
        await stripOf(page).getByRole('link').click();
        await expect(button(page, 'Submit')).toBeDisabled();
        await expect(page.getByPlaceholder('Enter bill to')).toHaveCSS('pointer-events', 'auto');
        await sandbox.fail('updatekyc', { lost: true, times: 1 });
        await (await upload.sent).continue();
      });
      await step('its answer is lost, and the new form gives way', async () => {
        await expect(button(page, 'Submit')).toHaveCount(0);
        await expect(async () => {
          await passTime(POLL_PAUSE);
          await expect(cardsOf(page)).toHaveCount(2, { timeout: 1000 });
        }).toPass();
        expect(uploads).toHaveLength(1);
      });
      await step('the first estimate is raised', async () => {
        await proceed(page);
      });
    });
  }

  test('a cancelled subscription is renewed only if it is ticked', async ({
    page,
    signIn,
    passTime,
    step,
  }) => {
    const cancelled = cardsOf(page).filter({ hasText: '9472' });
    const summary = page.getByTestId('payment-summary');
    const selectAll = page.getByRole('checkbox', { name: 'Select All' });
    await signIn(RETAIL_CUSTOMER);
    await expect(page.getByTestId('reminder-card')).toBeVisible();
    await passTime(POPUP_DURATION);
    const job = await holdNext(page, /job\/execute/);

    await step('its cancellation is slow', async () => {
      await openFromSubscriptions(page, 'Cancel Subscriptions');
      await page.getByRole('checkbox', { name: /9472/ }).click();
      await button(page, 'Proceed').click();
      await page.getByRole('checkbox', { name: 'I agree with' }).click();
      await button(page, 'Proceed').click();
      await page.getByRole('combobox', { name: 'Select a reason' }).click();
      await page.getByRole('option', { name: 'Vehicle Sold' }).click();
      await page.getByPlaceholder('Enter contact phone').fill('9822012345');
      await button(page, 'Cancel Subscription').click();
      await job.sent;
      await button(page, 'Close').click();
      await stripOf(page).getByRole('link').click();
      await expect(summary).toContainText('Selected Vehicles2');
      await expect(cancelled.getByRole('checkbox')).not.toBeChecked();
    });
    await step('once it is carried out, it is marked, and the other ticks stay as they are', async () => {
      await cardsOf(page).filter({ hasText: '3634' }).getByRole('checkbox').click();
      await (await job.sent).continue();
      await expect(cancelled).toContainText('SUBSCRIPTION CANCELLED');
      await expect(summary).toContainText('Selected Vehicles1');
    });
    await step('"Select All" leaves it out, also at the next visit', async () => {
      await selectAll.click();
      await expect(summary).toContainText('Selected Vehicles2');
      await button(page, 'Close').click();
      await stripOf(page).getByRole('link').click();
      await expect(summary).toContainText('Selected Vehicles2');
      await expect(selectAll).toBeChecked();
      await expect(cancelled.getByRole('checkbox')).not.toBeChecked();
    });
    await step('who wants it after all ticks it', async () => {
      await cancelled.getByRole('checkbox').click();
      await proceed(page);
      await expect(detail(page, 'Selected Vehicles')).toHaveText('Selected Vehicles3');
    });
  });

  test('a large fleet pays offline', async ({ page, signIn, passTime, step }) => {
    await step("a custom plan can't be selected", async () => {
      await signIn('deepak@vidarbha.example');
      await renewFromStrip(page, passTime);
      await expect(page.getByRole('checkbox', { name: 'SELECTED 47 / 48' })).toBeVisible();
      await expect(cardsOf(page).nth(1).getByRole('checkbox')).toBeDisabled();
    });
    await step('above the online limit', async () => {
      await proceed(page);
      await expect(detail(page, 'Total')).toHaveText('Total₹ 6,32,244');
      await expect(button(page, 'Next')).toHaveCount(0);
    });
    await step("the offline page has the reminder's total", async () => {
      await button(page, 'Pay Now').click();
      await expect(page.getByText('Total Amount: 6,36,492/-')).toBeVisible();
    });
    await step('its strip leads back to the open selection, not to a second', async () => {
      await stripOf(page).getByRole('link').click();
      await expect(page.getByTestId('detail-row')).toHaveCount(0);
      await page.getByPlaceholder('Search Vehicle').last().fill('no such plate');
      await expect(page.getByText('No subscriptions found for selected filter')).toHaveCount(1);
    });
  });
});

test("the operator's build offers only the offline page", async ({ page, signIn, step }) => {
  await step('from the reminder', async () => {
    await signIn('deepak@vidarbha.example');
    await button(page.getByTestId('reminder-card'), 'Pay Now').click();
    await expect(page.getByText('Total Amount: 6,36,492/-')).toBeVisible();
    await expect(page.getByRole('link', { name: 'renewals@marsolv.example' })).toBeVisible();
  });
});
