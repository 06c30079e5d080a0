/*
 * Drives the subscription screens of a fleet app in a browser, against a sandbox backend whose
 * answers can be delayed or made to fail. Small locator helpers find cards, chips, picker rows and
 * dialogs, and the tests chain them into journeys: listing and filtering, disabling vehicles,
 * cancelling subscriptions, and being reminded to pay. Within a test the steps share one page and
 * build on each other, so a step rarely works without those before it. Request watchers, failures
 * and route handlers are set up before the action that triggers the request, because a later one
 * would miss it.
 */
import type { Locator, Page, Route } from '@playwright/test';
import { accountNamed } from '../sandbox/world/accounts';
import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { watchRequests } from './harness/requests';
import { findVehicle } from './harness/vehicles';

/**
 * Milliseconds handed to passTime to get past the reminder popup, which is expected to be hidden
 * afterwards.
 */
const POPUP_DURATION = 10_000;

/**
 * The name becomes the source of a regular expression, so callers may pass a pattern such as
 * "(log|sign) ?in", and special characters would need escaping. The anchors keep "Cancel
 * Subscription" from also matching "Cancel Subscriptions".
 */
const button = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const stripOf = (page: Page) => page.getByTestId('subscription-strip');
const reminderOf = (page: Page) => page.getByTestId('reminder-card');
const cardsOf = (page: Page) => page.getByTestId('subscription-card');
const rowsOf = (page: Page) => page.getByTestId('picker-row');
const menuOf = (page: Page) => button(page, 'Subscription options');
/**
 * A chip is named by its label and count, as in "DUE 3". The leading anchor matters: without it
 * "DUE" would also find "OVERDUE 2", and a click on two matches is an error in Playwright.
 */
const chip = (page: Page, label: string) => page.getByRole('tab', { name: new RegExp(`^${label} \\d+$`) });
const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });

/**
 * Waits for a first card, so it suits only accounts that have subscriptions and requests that
 * succeed. Where the list is meant to fail, the test calls openFromMenu itself.
 */
async function openSubscriptions(page: Page) {
  await openFromMenu(page, 'Subscriptions');
  await expect(cardsOf(page).first()).toBeVisible();
}

async function choose(page: Page, entry: string) {
  await menuOf(page).click();
  await page.getByRole('menuitem', { name: entry }).click();
}

/** How plates of the main fleet end. */
const PLATES = { due: '0424', overdue: '4181', inSafeCustody: '6723', suspended: '9265' };

/** From the open cancel dialog, with its rows ticked. */
async function goOnToFeedback(page: Page) {
  // The first press leads from the picker to the charges. There the button of the same name stays
  // disabled until the agreement is ticked, so the order of these three clicks is fixed.
  await button(page, 'Proceed').click();
  await box(page, 'I agree with').click();
  await button(page, 'Proceed').click();
}

async function giveReason(page: Page, reason: string) {
  await page.getByRole('combobox', { name: 'Select a reason' }).click();
  await page.getByRole('option', { name: reason }).click();
}

test('a fleet owner looks through the subscriptions', async ({ page, context, signIn, sandbox, step }) => {
  const cards = cardsOf(page);
  await signIn();

  await step('all of them', async () => {
    await openSubscriptions(page);
    // An array demands exactly these chips in this order. The seven statuses add up to the first:
    // 52 + 2 + 3 + 2 + 2 + 1 + 1 = 63.
    await expect(page.getByRole('tab', { name: /\d$/ })).toHaveText([
      'ALL 63',
      'ACTIVE 52',
      'OVERDUE 2',
      'DUE 3',
      'SAFE CUSTODY 2',
      'SUSPENDED 2',
      'ORPHAN 1',
      'READY 1',
    ]);
    // The pieces of a card are read as one run of text, hence no space between "(Yearly)" and
    // "ACTIVE".
    await expect(cards.first()).toContainText(
      /Tax Invoice INV-\d+₹ 4200 \+ 18% GST \(Yearly\)ACTIVEsince \d+ days/,
    );
  });
  await step('page after page', async () => {
    // Each attempt scrolls another 1500 pixels and allows 200 ms for the READY card to show. With
    // the usual, longer timeout every miss would hold up the next scroll, and the zero interval
    // retries without a pause.
    await expect(async () => {
      await page.getByTestId('subscription-list').evaluate((list) => list.scrollBy(0, 1500));
      await expect(cards.filter({ hasText: 'READY' })).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
  });
  await step('due and overdue', async () => {
    // Chips add to each other: 3 due and 2 overdue give the 5 cards below, and "ALL" is no longer
    // selected.
    await chip(page, 'DUE').click();
    await chip(page, 'OVERDUE').click();
    await expect(cards).toHaveCount(5);
    await expect(cards.filter({ hasText: 'OVERDUE' })).toHaveCount(2);
    await expect(cards.filter({ hasText: 'SUBSCRIPTION CANCELLED' })).toHaveCount(1);
    await expect(chip(page, 'ALL')).toHaveAttribute('aria-selected', 'false');
  });
  await step('a proforma invoice', async () => {
    // The wait starts together with the click, so a quick response can't slip by. It listens on
    // the context, not on the page, because that also covers a document opened in another tab.
    const [document] = await Promise.all([
      context.waitForEvent('response', (response) => response.url().includes('/billing/EST-')),
      cards.first().getByRole('link').click(),
    ]);
    expect([document.status(), document.headers()['content-type']]).toEqual([200, 'application/pdf']);
    // Returns to the app's own tab for the steps that follow.
    await page.bringToFront();
  });
  await step('a second visit starts afresh, also with a slow answer', async () => {
    await openFromMenu(page, 'Vehicles');
    // The delay keeps the placeholders up long enough to be observed before the cards replace
    // them.
    await sandbox.fail('subscription/', { delay: 1500, times: 2 });
    await openFromMenu(page, 'Subscriptions');
    await expect(page.getByTestId('list-placeholders').filter({ visible: true })).toHaveCount(1);
    // The previous visit ended with DUE and OVERDUE chosen. Had that choice survived, "ALL" would
    // be unselected and the first card would not be an active one.
    await expect(chip(page, 'ALL')).toHaveAttribute('aria-selected', 'true');
    await expect(cards.first()).toContainText('ACTIVE');
  });
});

test('a fleet owner disables a vehicle in safe custody', async ({ page, signIn, sandbox, step }) => {
  // Opens the picker by way of a vehicle's own card. Both uses expect the same three rows,
  // whichever vehicle it was opened from.
  const manageFrom = async (digits: string) => {
    await (await findVehicle(page, digits)).getByRole('button').click();
    await button(page, 'Manage').click();
    await expect(rowsOf(page)).toHaveCount(3);
  };
  await signIn();

  await step('the dialog, from the card', async () => {
    await manageFrom(PLATES.inSafeCustody);
    await button(page, 'Disable').click();
    // Nothing is ticked in advance, not even the vehicle whose card led here, so pressing
    // "Disable" at once gives this message instead of the question.
    await expect(page.getByText('No vehicles selected')).toBeVisible();
    await box(page, new RegExp(PLATES.inSafeCustody)).click();
  });
  await step('a failure leaves the question standing', async () => {
    // Fails one request only. The second "Yes" therefore gets through, and it is pressed without
    // reopening the dialog, which shows that the question and the selection outlived the failure.
    await sandbox.fail('subscription/status', { code: 500, times: 1 });
    await button(page, 'Disable').click();
    await expect(
      page.getByText('Are you sure you want to disable selected vehicle', { exact: true }),
    ).toBeVisible();
    await button(page, 'Yes').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
  });
  await step('its subscription is marked', async () => {
    await button(page, 'Yes').click();
    await expect(page.getByText('Vehicle has been disabled as requested')).toBeVisible();
    await expect(button(page, 'Yes')).toBeHidden();
    await chip(page, 'SAFE CUSTODY').click();
    await expect(cardsOf(page)).toHaveCount(2);
    // A one-element array demands that exactly one card carries the mark, and that it is the card
    // of this vehicle.
    await expect(cardsOf(page).filter({ has: page.getByLabel('Disabled') })).toHaveText([
      new RegExp(PLATES.inSafeCustody),
    ]);
  });
  await step('it has left the fleet', async () => {
    await openFromMenu(page, 'Vehicles');
    await expect(page.getByTestId('vehicle-card')).toHaveCount(0);
    await expect(box(page, /^ALL /)).toHaveText(/59$/);
  });
  await step('from another card the dialog starts empty', async () => {
    // Opened for a different vehicle after a finished change, the picker must not carry over the
    // earlier tick.
    await manageFrom(PLATES.suspended);
    await expect(rowsOf(page).getByRole('checkbox', { checked: true })).toHaveCount(0);
  });
});

test('the answer to one change is not taken for that to the next', async ({ page, signIn, step }) => {
  const changes = watchRequests(page, 'subscription/status');
  // Goes as far as the question and leaves "Yes" to the caller, who decides when the request is
  // sent.
  const disable = async (digits: string) => {
    await choose(page, 'Enable/Disable Vehicles');
    await box(page, new RegExp(digits)).click();
    await button(page, 'Disable').click();
  };
  await signIn();
  await openSubscriptions(page);
  // The route handler is the resolver itself, so it neither continues nor answers the request: the
  // browser waits until the test takes the route from the promise and continues it. Being limited
  // to one use, it leaves the second vehicle's request alone.
  const { promise: sent, resolve } = Promise.withResolvers<Route>();
  await page.route(/subscription\/status/, resolve, { times: 1 });

  await step('the first vehicle, whose answer is slow', async () => {
    await disable(PLATES.inSafeCustody);
    await button(page, 'Yes').click();
    // Closing the dialog before the request has left would test a change that was never sent.
    await sent;
    await button(page, 'Close').click();
  });
  await step('the question about the second outlives that answer', async () => {
    await disable(PLATES.suspended);
    // The list is loaded again once the held answer is in, so its response serves as the sign that
    // the app has dealt with that answer. Without this wait the two checks below could pass simply
    // because nothing had happened yet. The wait is registered before the route continues.
    await Promise.all([page.waitForResponse(/dashboard\/list/), (await sent).continue()]);
    await expect(button(page, 'Yes')).toBeEnabled();
    await expect(page.getByText(/as requested/)).toHaveCount(0);
  });
  await step('and has one of its own', async () => {
    // Hovering waits until the button is visible, at rest and uncovered. The direct DOM clicks
    // that follow do none of this waiting.
    await button(page, 'Yes').hover();
    // As from a busy phone, which hands over both taps of a double tap at once.
    await button(page, 'Yes').evaluate((yes: HTMLElement) => {
      yes.click();
      yes.click();
    });
    await expect(page.getByText('Vehicle has been disabled as requested')).toBeVisible();
    await expect(button(page, 'Yes')).toBeHidden();
    await expect(cardsOf(page).filter({ has: page.getByLabel('Disabled') })).toHaveCount(0);
    // One request for each vehicle, in spite of the double tap; a second tap that got through
    // would make three. The differing bodies show that the second request was not a repeat of the
    // first.
    expect(changes).toHaveLength(2);
    expect(changes[0]?.body).not.toEqual(changes[1]?.body);
  });
});

test('an admin cancels a due and an overdue subscription', async ({ page, signIn, step }) => {
  const jobs = watchRequests(page, 'job/execute');
  await signIn();
  await openSubscriptions(page);
  // These two statuses are where the chosen subscriptions are looked for at the end: the due one
  // stays due and is marked as cancelled, while the overdue one moves to safe custody. Both cards
  // are thus in the list without another change of filter.
  await chip(page, 'DUE').click();
  await chip(page, 'SAFE CUSTODY').click();

  await step('pick them', async () => {
    await choose(page, 'Cancel Subscriptions');
    // The picker does not follow the chips, since it offers an overdue vehicle although OVERDUE is
    // not chosen. Four agrees with the counts of the first test: 3 due and 2 overdue, less the one
    // already cancelled.
    await expect(rowsOf(page)).toHaveCount(4);
    await expect(button(page, 'Proceed')).toBeDisabled();
    await box(page, new RegExp(PLATES.due)).click();
    await box(page, new RegExp(PLATES.overdue)).click();
  });
  await step('the charges', async () => {
    await button(page, 'Proceed').click();
    // The button carries the same name as the one just pressed, but now waits for the agreement
    // instead of a selection.
    await expect(button(page, 'Proceed')).toBeDisabled();
    await box(page, 'I agree with').click();
    await page.getByRole('link', { name: 'Reactivation Charges' }).click();
    await expect(page.getByText(/^₹\d+$/)).toHaveText(['₹500', '₹500', '₹400']);
  });
  await step('the agreement has stayed', async () => {
    // Closing the charges must return to the same state of the dialog: one vehicle of each kind,
    // and the agreement still ticked.
    await button(page, 'Ok').click();
    await expect(page.getByTestId('cancel-count')).toHaveText([/^Due Vehicles.*1$/, /^Overdue Vehicles.*1$/]);
    await expect(box(page, 'I agree with')).toBeChecked();
  });
  // The message alone does not prove that nothing was sent. That follows in the next step, where
  // the list of watched jobs must hold a single entry.
  await step('the untouched form sends nothing', async () => {
    await button(page, 'Proceed').click();
    await button(page, 'Cancel Subscription').click();
    await expect(page.getByText('Please provide a reason')).toBeVisible();
  });
  await step('send it', async () => {
    await giveReason(page, 'Other');
    // The space is typed on purpose, and the request is expected to carry the address without it.
    // Likewise the phone number loses its leading 0 and gains the country code: 09822012345
    // becomes +919822012345.
    await page.getByPlaceholder('Enter contact email').fill('meera @sahyadri.example');
    await page.getByPlaceholder('Enter contact phone').fill('09822012345');
    const { promise: sent, resolve } = Promise.withResolvers<Route>();
    await page.route(/job\/execute/, resolve, { times: 1 });
    await button(page, 'Cancel Subscription').click();
    // Holds the request so that the form can be looked at while it is being sent. Its fields must
    // ignore the pointer during that time; an immediate answer would leave no moment to check
    // this.
    const request = await sent;
    await expect(page.getByPlaceholder('Enter contact phone')).toHaveCSS('pointer-events', 'none');
    await request.continue();
    await expect(page.getByText('Cancellation Request Submitted')).toBeVisible();
    const input = {
      reason: 'other',
      disable: false,
      recipients: ['meera@sahyadri.example'],
      phones: ['+919822012345'],
    };
    // Matching an array also compares its length, so this rules out a job from the earlier press
    // without a reason. Other properties of the job may be present and are ignored.
    expect(jobs).toMatchObject([{ body: { tag: 'cancel_subscription', input } }]);
  });
  await step('list and counts agree', async () => {
    // As by any way out of the dialog: a form that stayed open could send the cancellation again.
    await button(page.getByRole('alertdialog'), 'Close').click();
    // "Keep Plan" belongs to the form beneath the message, so its absence shows that both went
    // together.
    await expect(button(page, 'Keep Plan')).toBeHidden();
    await expect(cardsOf(page).filter({ hasText: PLATES.due })).toContainText('SUBSCRIPTION CANCELLED');
    await expect(cardsOf(page).filter({ hasText: PLATES.overdue })).toContainText('SAFE CUSTODY');
    // The overdue subscription changes its status, which moves one from here to safe custody: 2
    // becomes 1, and 2 becomes 3.
    await expect(chip(page, 'OVERDUE')).toHaveText('OVERDUE 1');
    await expect(chip(page, 'SAFE CUSTODY')).toHaveText('SAFE CUSTODY 3');
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a cancellation of gensets fails, and succeeds the second time', async ({
    page,
    signIn,
    sandbox,
    step,
  }) => {
    // The clicks toggle, so this ends with everything ticked only if the dialog opens with nothing
    // ticked. The second round below relies on that.
    const cancelAll = async () => {
      await choose(page, 'Cancel Subscriptions');
      await box(page, 'Select All').click();
      await box(page, 'Disable selected gensets also').click();
    };
    await signIn('gauri@urja.example');
    await openSubscriptions(page);

    await step('a search hides rows, but not from "Select All"', async () => {
      // Chosen now for the sake of the end: the filter must still be on this status when the
      // cancellation has emptied it.
      await chip(page, 'OVERDUE').click();
      await cancelAll();
      await page.getByPlaceholder('Search Genset...').fill('DG 01');
      await expect(rowsOf(page)).toHaveText([/DG 01Due$/]);
      // A ratio of 1 asks for the whole button, which a dialog taller than the 640 pixels would
      // push off the screen.
      await expect(button(page, 'Proceed')).toBeInViewport({ ratio: 1 });
    });
    await step('the request fails', async () => {
      await goOnToFeedback(page);
      // Set for one request just before sending, so that the second round meets a working backend.
      await sandbox.fail('job/execute', { code: 500, times: 1 });
      await giveReason(page, 'Expensive cost');
      await button(page, 'Cancel Subscription').click();
      await expect(page.getByText('Oops!')).toBeVisible();
    });
    await step('the form starts anew', async () => {
      await button(page, 'Okay').click();
      await cancelAll();
      await goOnToFeedback(page);
      await giveReason(page, 'Device issues');
    });
    await step('a mark below the edge comes into sight', async () => {
      await page.getByPlaceholder('Enter contact phone').fill('12');
      // Scrolls to the top of the form first, so that the mark at the phone field has to be
      // brought into view by the press itself.
      await page.getByText(/^Choose a reason/).scrollIntoViewIfNeeded();
      await button(page, 'Cancel Subscription').click();
      await expect(page.getByText('Invalid input')).toBeInViewport({ ratio: 0.9 });
      await page.getByPlaceholder('Enter contact phone').fill('9822012345');
    });
    await step('the chosen status is empty now, and still chosen', async () => {
      await button(page, 'Cancel Subscription').click();
      await button(page, 'Done').click();
      await expect(page.getByText('No subscriptions available')).toBeVisible();
      // The chip stays at zero and remains selected, rather than vanishing or falling back to
      // "ALL".
      await expect(chip(page, 'OVERDUE')).toHaveText('OVERDUE 0');
      await expect(chip(page, 'OVERDUE')).toHaveAttribute('aria-selected', 'true');
    });
    await step('both are cancelled and disabled', async () => {
      await chip(page, 'ALL').click();
      // Exactly these two cards, in this order. They differ because one was due, which keeps its
      // place with a cancelled mark, while the other was overdue and goes into safe custody.
      await expect(cardsOf(page).filter({ has: page.getByLabel('Disabled') })).toHaveText([
        /DG\s*01.*SUBSCRIPTION CANCELLED/,
        /DG\s*03.*SAFE CUSTODY/,
      ]);
    });
  });

  test('a reminder that is longer than the screen can be closed', async ({
    page,
    signIn,
    passTime,
    step,
  }) => {
    // The sentence has 28 characters with its final space, so 60 repetitions make 1680, far more
    // than fits on the small screen.
    const long = { severity: 2, header: 'Overdue', body: 'Renew now to keep tracking. '.repeat(60) };
    // Registered before signing in, so that the first request for the reminder already gets the
    // long text.
    await page.route(/get_badge_info/, (route) =>
      route.fulfill({ json: { status: { code: 200 }, result: [long] } }),
    );
    await signIn();
    await expect(reminderOf(page)).toBeVisible();
    await passTime(POPUP_DURATION);
    await expect(reminderOf(page)).toBeHidden();

    await step('its text scrolls between the icon and the button', async () => {
      await stripOf(page).getByRole('link').click();
      // Both buttons must be wholly visible without scrolling, which holds only if the text
      // scrolls within the card instead of stretching it.
      await expect(button(reminderOf(page), 'Pay Now')).toBeInViewport({ ratio: 1 });
      await expect(button(reminderOf(page), 'Close')).toBeInViewport({ ratio: 1 });
    });
  });
});

test('a push to another account ends the cancellation that was begun', async ({
  page,
  signIn,
  pickAccount,
  deliver,
  step,
}) => {
  // Takes id and name from the sandbox's own accounts, so the push speaks of an account that this
  // user can really be switched to. The display name travels as a list of one.
  const pushFor = (name: 'sahyadri' | 'konkan') => {
    const { id, display_name } = accountNamed(name);
    return deliver('push', { info_type: 'subs', account_id: id, accountDisplayName: [display_name] });
  };
  await signIn('asha@marsolv.example');
  await pickAccount('Sahyadri Roadways');
  await openSubscriptions(page);

  await step('in its dialog', async () => {
    await choose(page, 'Cancel Subscriptions');
    await box(page, 'Select All').click();
    await button(page, 'Proceed').click();
    await pushFor('konkan');
    // The cards of the other account come first; only then does the missing button mean that the
    // switch has ended the dialog.
    await expect(cardsOf(page).first()).toContainText('Konkan');
    await expect(button(page, 'Proceed')).toBeHidden();
  });
  await step('in its form', async () => {
    await choose(page, 'Cancel Subscriptions');
    await box(page, 'Select All').click();
    await goOnToFeedback(page);
    // Makes sure the form is open before the push, otherwise the check that it is hidden
    // afterwards would prove nothing.
    await expect(button(page, 'Keep Plan')).toBeVisible();
    await pushFor('sahyadri');
    await expect(button(page, 'Keep Plan')).toBeHidden();
    await expect(cardsOf(page).first()).toContainText('Sahyadri');
    await expect(cardsOf(page).first()).toBeInViewport();
  });
});

test.describe('with reminders', () => {
  // Holds for the nested group too, whose own options are added to this one.
  test.use({ unasked: { reminders: true } });

  test('a fleet owner is reminded by popup and strip', async ({ page, signIn, passTime, step }) => {
    const reminder = reminderOf(page);

    await step('the popup', async () => {
      await signIn();
      await expect(reminder).toContainText('2 subscriptions are overdue');
      await expect(reminder.getByRole('timer')).toBeVisible();
      await expect(reminder).toBeInViewport({ ratio: 1 });
    });
    await step('it closes, and the strip stays', async () => {
      await passTime(POPUP_DURATION);
      await expect(reminder).toBeHidden();
      // "DETAILS" is the text of the link, run together with the message. For staff, who get no
      // link, the same strip ends at "overdue".
      await expect(stripOf(page)).toHaveText('2 subscriptions are overdueDETAILS');
    });
    await step('an overdue card opens the sheet, which only its own buttons close', async () => {
      await (await findVehicle(page, PLATES.overdue)).getByRole('button').click();
      await expect(button(reminder, 'Call Support')).toBeInViewport({ ratio: 1 });
      // Two common ways to dismiss a sheet, a key and a click elsewhere, must both leave it open.
      await page.keyboard.press('Escape');
      await page.mouse.click(180, 200);
      await expect(button(reminder, 'Pay Now')).toBeInViewport({ ratio: 1 });
    });
    await step('so does the page of a vehicle that is due', async () => {
      await button(reminder, 'Close').click();
      await (await findVehicle(page, PLATES.due)).click();
      const dueChip = page.getByTestId('vehicle-sheet').getByText(/^due$/i);
      // A click would scroll the rising sheet into view.
      await expect(dueChip).toBeInViewport({ ratio: 1 });
      await dueChip.click();
      await button(reminder, 'Close').click();
      await expect(reminder).toBeHidden();
    });
    await step('after a restart there is only the strip', async () => {
      await page.reload();
      await stripOf(page).getByRole('link').click();
      await expect(reminder).toBeInViewport({ ratio: 1 });
      // The popup at sign-in showed a timer, while the reminder opened by hand has none.
      await expect(reminder.getByRole('timer')).toHaveCount(0);
    });
    await step('"Pay Now" tells how to pay offline', async () => {
      await button(reminder, 'Pay Now').click();
      await expect(reminder).toBeHidden();
      await expect(page.getByText(/^Total Amount: [\d,]+\/-$/)).toBeVisible();
    });
  });

  test('staff only read the reminder, and leave nothing to the next person', async ({
    page,
    signIn,
    sandbox,
    step,
  }) => {
    await step('a strip without a link', async () => {
      await signIn('farhan@sahyadri.example');
      await expect(stripOf(page)).toHaveText('2 subscriptions are overdue');
      await stripOf(page).click();
    });
    await step('subscriptions without a menu', async () => {
      await openSubscriptions(page);
      await expect(menuOf(page)).toHaveCount(0);
      // Looked for only after the click on the strip and a change of screen, so a reminder opened
      // by that click would have had time to appear.
      await expect(reminderOf(page)).toHaveCount(0);
    });
    await step('the next person, whose requests fail', async () => {
      await openFromMenu(page, 'View Profile');
      await button(page, 'Logout').click();
      await button(page, 'Yes, Log out').click();
      // Set between the two sign-ins: the first person's data has loaded, while the next person's
      // requests fail. Whatever is then shown of subscriptions could only be left over from
      // before.
      await sandbox.fail('subscription/', { code: 500 });
      // Without loading the page anew, which would empty the store in any case.
      const { username = '', password = '' } =
        sandbox.sampleUsers.find((user) => user.username.startsWith('nitin')) ?? {};
      await page.getByPlaceholder(/mobile number or email/i).fill(username);
      await page.getByPlaceholder(/password/i).fill(password);
      await button(page, '(log|sign) ?in').click();
      // Not openSubscriptions, which would wait for a card that can't come.
      await openFromMenu(page, 'Subscriptions');
      await expect(page.getByText('Something went wrong')).toBeVisible();
      await expect(chip(page, 'ALL')).toHaveCount(0);
      await expect(stripOf(page)).toHaveCount(0);
    });
  });

  test("the strip follows a parent customer's account", async ({
    page,
    signIn,
    pickAccount,
    passTime,
    step,
  }) => {
    await step('a note', async () => {
      await signIn('leela@deccanfreight.example');
      await page.getByTestId('account-card').getByText('Deccan Freight North').click();
      await expect(reminderOf(page)).toContainText(/due for renewal/);
      await passTime(POPUP_DURATION);
      await expect(reminderOf(page)).toBeHidden();
      await expect(stripOf(page)).toHaveText(/due for renewal$/);
    });
    await step('an account that owes nothing', async () => {
      await openFromMenu(page, 'Accounts');
      await pickAccount('Deccan City Buses');
      await expect(stripOf(page)).toHaveCount(0);
    });
  });

  test.describe("in the first partner's build", () => {
    test.use({ build: { THIRD_PARTY: 'ortex' } });

    // Each entry becomes a test of its own: a phrase for the title, the user to sign in, the
    // popup's buttons in their order, and the heading of the screen behind the strip's link.
    for (const [account, username, offers, screen] of [
      [
        'without billing details',
        'anita@malwa.example',
        [/upload kyc/i, 'Call Support'],
        'Upload KYC Details',
      ],
      ['whose details are being checked', 'suresh@godavari.example', ['Call Support'], 'Renew Subscriptions'],
      [
        'with a billing customer',
        'priya@konkan.example',
        [/renew now/i, 'Call Support'],
        'Renew Subscriptions',
      ],
    ] as const) {
      test(`what an account ${account} is offered`, async ({ page, signIn, passTime, step }) => {
        await step('the popup', async () => {
          await signIn(username);
          await expect(reminderOf(page).getByRole('button')).toHaveText(offers);
          await expect(reminderOf(page)).toBeInViewport({ ratio: 1 });
          await expect(stripOf(page).getByText('RENEW NOW')).toBeVisible();
        });
        await step("the strip's link leads on, and the strip hides there", async () => {
          // The popup has to be gone first, since the strip is used next.
          await passTime(POPUP_DURATION);
          await stripOf(page).getByRole('link').click();
          await expect(page.getByRole('heading', { name: screen })).toBeVisible();
          await expect(stripOf(page)).toHaveCount(0);
          await button(page, 'Close').click();
          await expect(stripOf(page)).toBeVisible();
        });
      });
    }

    test('a renewal that is being processed is not offered again', async ({ page, signIn, step }) => {
      // The reminder itself says that a payment is under way. It must be in place before signing
      // in, when the notice is expected.
      await page.route(/get_badge_info/, (route) =>
        route.fulfill({ json: { status: { code: 200 }, result: [{ severity: 2, ongoing_payment: true }] } }),
      );
      const notice = page.getByText(/^We are currently processing/);

      await step("a notice in the strip's place", async () => {
        await signIn('priya@konkan.example');
        await expect(notice).toBeVisible();
        await expect(stripOf(page)).toHaveCount(0);
      });
      await step('and one in place of the renewal', async () => {
        // Confirming the notice puts away only the notice; the menu entry for renewing must still
        // answer with the processing message.
        await button(page, 'OK').click();
        await expect(notice).toBeHidden();
        await openSubscriptions(page);
        await choose(page, 'Renew Subscriptions');
        await expect(page.getByText('RENEWAL PROCESSING')).toBeVisible();
      });
    });
  });
});
