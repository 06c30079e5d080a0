import type { Page } from '@playwright/test';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { loseAnswer, watchRequests } from './harness/requests';

const FARHAN = 'farhan@sahyadri.example';
const LIST = 'reminder/listServiceReminder';
const LOG = 'maintenanceHistory/add';

const cards = (page: Page) => page.getByTestId('service-card');
const chip = (page: Page, label: string) =>
  page.getByTestId('screen-ServiceRemindersScreen').getByRole('tab', { name: new RegExp(`^${label} `) });
const countOn = async (page: Page, label: string) =>
  Number((await chip(page, label).innerText()).replace(/\D/g, ''));
const expectCount = (page: Page, label: string, count: number) =>
  expect(chip(page, label)).toHaveText(`${label}  ${count}`);
const cost = (page: Page) => page.getByPlaceholder('Enter cost');
const costError = (page: Page) => page.getByText('Please enter cost');

async function openReminders(page: Page) {
  await openFromMenu(page, 'Service Reminders');
  await expect(cards(page).first()).toBeVisible();
  await expect.poll(() => countOn(page, 'ALL')).toBeGreaterThan(0);
}

async function openForm(page: Page, place = 0) {
  await cards(page).nth(place).getByRole('button', { name: 'Reminder options' }).click();
  await page.getByRole('menuitem', { name: 'Add Service Log' }).click();
  await expect(cost(page)).toBeInViewport({ ratio: 1 });
}

async function cancelForm(page: Page) {
  await button(page, 'Cancel').click();
  await expect(cost(page)).toHaveCount(0);
}

test('a user pages through the reminders and narrows them by status', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  await signIn(FARHAN);

  await step('placeholders stand until the first page comes, although the counts are there', async () => {
    await sandbox.fail(LIST, { delay: 2500, times: 1 });
    await openFromMenu(page, 'Service Reminders');
    await expect.poll(() => countOn(page, 'ALL')).toBeGreaterThan(0);
    await expect(page.getByTestId('reminders-list')).toBeVisible();
  });

  await step('the counts add up', async () => {
    await expect(cards(page)).toHaveCount(10);
    const counts = await Promise.all(['DUE', 'OVERDUE', 'UPCOMING'].map((label) => countOn(page, label)));
    expect(counts).not.toContain(0);
    await expectCount(
      page,
      'ALL',
      counts.reduce((sum, count) => sum + count),
    );
  });

  await step('scrolling brings the second page', async () => {
    await cards(page).last().scrollIntoViewIfNeeded();
    await expect(cards(page).nth(10)).toBeAttached();
  });

  await step('only the overdue', async () => {
    await chip(page, 'OVERDUE').click();
    await expect(cards(page).filter({ hasNotText: 'OVERDUE' })).toHaveCount(0);
    await expect(cards(page)).toHaveCount(Math.min(10, await countOn(page, 'OVERDUE')));
  });

  await step('a third status is all of them', async () => {
    await chip(page, 'DUE').click();
    await expect(chip(page, 'ALL')).toHaveAttribute('aria-selected', 'false');
    await chip(page, 'UPCOMING').click();
    await expect(chip(page, 'ALL')).toHaveAttribute('aria-selected', 'true');
    await expect(cards(page)).toHaveCount(10);
  });
});

test('a user without the right finds no entry', async ({ page, signIn }) => {
  await signIn('meera@sahyadri.example');
  await button(page, 'Menu').click();
  await expect(button(page, /Reports$/)).toBeVisible();
  await expect(button(page, /Service Reminders$/)).toHaveCount(0);
});

test('a logged service gives way to the next', async ({ page, signIn, step, deliver }) => {
  await signIn(FARHAN);
  await openReminders(page);
  const [overdue, upcoming] = [await countOn(page, 'OVERDUE'), await countOn(page, 'UPCOMING')];
  const mostUrgent = (await cards(page).first().textContent()) ?? '';

  await step('the cost is asked for', async () => {
    await openForm(page);
    await button(page, 'Add').click();
    await expect(costError(page)).toBeVisible();
  });

  await step('the currencies', async () => {
    await cost(page).fill('125.50');
    await expect(costError(page)).toHaveCount(0);
    await button(page, 'India Rupee').click();
    await expect(page.getByRole('menuitem')).toHaveCount(171);
  });

  await step('dollars, yesterday', async () => {
    await page.getByRole('menuitem', { name: 'USA Dollar' }).click();
    await expect(page.getByText('Service Cost ($)')).toBeVisible();
    await button(page, /^11 Mar 2026/).click();
    await expect(page.getByLabel('Date and time')).toHaveAttribute('max', /^2026-03-11T10:/);
    await page.getByLabel('Date and time').fill('2026-03-10T12:30');
    await button(page, 'Confirm').click();
    await expect(button(page, '10 Mar 2026, 0:30 PM')).toBeVisible();
  });

  await step('the reminder is gone', async () => {
    const sent = page.waitForRequest(new RegExp(LOG));
    await button(page, 'Add').click();
    expect((await sent).postDataJSON()).toMatchObject({
      end_date: Date.parse('2026-03-10T12:30:00+05:30'),
      service_cost: { value: 125, currency: 'USD' },
    });
    await expect(page.getByText('Successful')).toBeVisible();
    await expect(cost(page)).toHaveCount(0);
    await expectCount(page, 'OVERDUE', overdue - 1);
    await expectCount(page, 'UPCOMING', upcoming + 1);
    await expect(cards(page).first()).not.toHaveText(mostUrgent);
  });

  await step('a second form stays open', async () => {
    await openForm(page);
    await button(page, 'Add').click();
    await expect(costError(page)).toBeVisible();
  });

  await step('the calendar makes way for an alert', async () => {
    await button(page, /^11 Mar 2026/).click();
    await expect(page.getByLabel('Date and time')).toBeVisible();
    await deliver('push', { subtype: 'idling', loc: [18.5, 73.8] });
    await expect(page.getByTestId('screen-AlertDetailsScreen')).toBeVisible();
    await expect(page.getByLabel('Date and time')).toHaveCount(0);
  });
});

test('one vehicle narrows list and counts, until the form has been opened', async ({
  page,
  signIn,
  step,
}) => {
  await signIn(FARHAN);
  await openReminders(page);
  const all = await countOn(page, 'ALL');

  await step('one vehicle', async () => {
    await page.getByTestId('screen-ServiceRemindersScreen').getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('checkbox').first().click();
    await button(page, /apply$/i).click();
    await expectCount(page, 'ALL', 3);
    await expect(cards(page)).toHaveCount(3);
    await expect(page.getByRole('checkbox')).toHaveCount(0);
  });

  await step('all again', async () => {
    await openForm(page);
    await cancelForm(page);
    await expectCount(page, 'ALL', all);
    await expect(cards(page)).toHaveCount(10);
    await expect(button(page, /^remove /)).toHaveCount(0);
  });
});

test.describe(() => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a refused log can be sent again, and a slow one closes no other form', async ({
    page,
    sandbox,
    signIn,
    step,
  }) => {
    await signIn(FARHAN);
    await step('the list', () => openReminders(page));
    const upcoming = await countOn(page, 'UPCOMING');

    await step('the form keeps its values', async () => {
      await openForm(page);
      await cost(page).fill('4500');
      await sandbox.fail(LOG, { code: 500, times: 1 });
      const refused = page.waitForResponse(new RegExp(LOG));
      await button(page, 'Add').click();
      await refused;
      await expect(button(page, 'Add')).toBeEnabled();
      await expect(cost(page)).toHaveValue('4500');
    });

    await step('the second try succeeds', async () => {
      await button(page, 'Add').click();
      await expectCount(page, 'UPCOMING', upcoming + 1);
      await expect(cost(page)).toHaveCount(0);
    });

    await step('a log arrives under the next form', async () => {
      const held = Promise.withResolvers<void>();
      await page.route(new RegExp(LOG), (route) => held.promise.then(() => route.continue()));
      await openForm(page);
      await cost(page).fill('900');
      await button(page, 'Add').click();
      await cancelForm(page);
      await openForm(page, 1);
      await expect(button(page, /Add$/)).toBeDisabled();
      held.resolve();
      await button(page, 'Add').click();
      await expect(costError(page)).toBeVisible();
      await cancelForm(page);
      await expectCount(page, 'UPCOMING', upcoming + 2);
    });
  });
});

test('a service whose answer is lost is logged once, also when the form is edited before the next try', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  expectErrors(/ERR_FAILED|listServiceReminder/);
  await signIn(FARHAN);
  await openReminders(page);
  const overdue = await countOn(page, 'OVERDUE');
  const logs = watchRequests(page, LOG);

  await step('nobody can tell whether it was saved', async () => {
    await openForm(page);
    await cost(page).fill('4500');
    await loseAnswer(page, new RegExp(LOG));
    await sandbox.fail(LIST, { status: 500 });
    const lookUp = page.waitForResponse(new RegExp(LIST));
    await button(page, 'Add').click();
    await lookUp;
    await expect(button(page, 'Add')).toBeEnabled();
  });
  await step('the next try finds it', async () => {
    await sandbox.recover();
    await cost(page).fill('4600');
    await button(page, 'Add').click();
    await expect(cost(page)).toHaveCount(0);
    await expectCount(page, 'OVERDUE', overdue - 1);
    expect(logs).toHaveLength(1);
  });
});

test("a parent user never sees one account's reminders under another", async ({
  page,
  sandbox,
  signIn,
  pickAccount,
  step,
}) => {
  await signIn('ravi@deccanfreight.example');
  await pickAccount('Deccan Freight North');
  await openReminders(page);

  await step("the other account's list fails", async () => {
    await openFromMenu(page, 'Accounts');
    await sandbox.fail(LIST, { code: 500 });
    await pickAccount('Deccan City Buses');
    await openFromMenu(page, 'Service Reminders');
    await expect(button(page, /try again/i)).toBeVisible();
    await expect(cards(page)).toHaveCount(0);
  });

  await step('electric buses need no oil', async () => {
    await sandbox.recover();
    await button(page, /try again/i).click();
    await expect(cards(page).first()).toBeVisible();
    await expect(cards(page).filter({ hasText: 'Engine Oil' })).toHaveCount(0);
  });
});

test.describe("in the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  test('the reminders are reached through "More"', async ({ page, signIn, step }) => {
    await signIn(FARHAN);
    const more = page.getByRole('tab', { name: 'More' });

    await step('the drawer has no item', async () => {
      await button(page, 'Menu').click();
      await expect(button(page, 'About')).toBeInViewport();
      await expect(button(page, /Service Reminders$/)).toHaveCount(0);
    });

    await step('the bar stays', async () => {
      await more.click();
      await button(page, /Service reminder$/i).click();
      await expect(cards(page).first()).toBeVisible();
      await cards(page).nth(4).hover();
      await expect(more).toBeInViewport();
    });
  });

  test('a user without reports has them in the bar, and narrows them to a group', async ({
    page,
    signIn,
    step,
  }) => {
    await signIn('yusuf@sahyadri.example');
    await page.getByRole('tab', { name: 'Service reminder' }).click();
    await expect(cards(page).first()).toBeVisible();

    await step('only the buses', async () => {
      await page
        .getByTestId('screen-ServiceRemindersScreen')
        .getByRole('button', { name: 'Filters' })
        .click();
      await page.getByRole('tab', { name: /group/i }).click();
      await page.getByRole('checkbox', { name: /buses/i }).click();
      await button(page, /apply$/i).click();
      await expectCount(page, 'ALL', 24);
      await expect(cards(page).filter({ hasText: 'Wayfare' })).toHaveCount(10);
    });
  });
});
