import type { Page } from '@playwright/test';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const options = (page: Page) => page.getByRole('checkbox').or(page.getByRole('radio'));
const chips = (page: Page) => button(page, /^remove /);
const cards = (page: Page) => page.getByTestId('vehicle-card');

async function openFilters(page: Page) {
  await button(page, 'Filters').click();
  await expect(page.getByRole('tab', { name: 'MODEL', selected: true })).toBeVisible();
}

/** What the list asks for because of an action, and how many vehicles the back end has for that. */
async function listAfter(page: Page, action: () => Promise<void>) {
  const answered = page.waitForResponse(/vehicle\/getlist.*psize=20/);
  await action();
  const response = await answered;
  const { paging } = await response.json();
  return { query: Object.fromEntries(new URL(response.url()).searchParams), total: Number(paging.total) };
}

const apply = (page: Page) => listAfter(page, () => button(page, /apply$/i).click());

test('a fleet owner narrows the list and widens it again', async ({ page, signIn, step }) => {
  const all = await listAfter(page, signIn);

  await step('search for a model', async () => {
    await openFilters(page);
    await page.getByPlaceholder('Search Models...').fill('clearway');
    await expect(options(page)).toHaveText([/CLEARWAY/, /CLEARWAY/]);
    await options(page).first().click();
    await options(page).last().click();
    await expect(chips(page)).toHaveAccessibleName(/clearway .* \+ 1$/i);
  });

  await step('see only its vehicles', async () => {
    const { total } = await apply(page);
    expect(total).toBeLessThan(all.total);
    await expect(cards(page).first()).toContainText(/clearway/i);
    await expect(cards(page).filter({ hasNotText: /clearway/i })).toHaveCount(0);
  });

  await step('choose a group and a hub', async () => {
    await openFilters(page);
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
    await openTab(page, 'GROUP');
    await options(page).first().click();
    await openTab(page, 'HUB');
    await page.getByRole('radio', { name: 'PUNE HUB' }).click();
    await expect(chips(page)).toHaveCount(3);
  });

  await step('leave without them', async () => {
    await button(page, 'Close').click();
    await expect(page.getByRole('tab', { name: 'HUB' })).toBeHidden();
    await expect(chips(page)).toHaveCount(1);
  });

  await step('clear all and choose by health', async () => {
    await openFilters(page);
    await button(page, /clear all$/i).click();
    await openTab(page, 'HEALTH');
    await page.getByRole('checkbox', { name: 'GOOD' }).click();
  });

  await step('see the healthy ones', async () => {
    const { query } = await apply(page);
    expect([query.healths, query.spec_ids]).toEqual(['0', undefined]);
    await expect(page.getByRole('tab', { name: 'HEALTH' })).toBeHidden();
  });

  await step('close the chip', async () => {
    const { total } = await listAfter(page, () => chips(page).click());
    expect(total).toBe(all.total);
    await expect(chips(page)).toHaveCount(0);
  });
});

test('a maker finds a dealer by its zone', async ({
  page,
  signIn,
  pickAccount,
  sandbox,
  step,
  expectErrors,
}) => {
  expectErrors(/group.listV2/);
  await sandbox.fail('group/listV2', { status: 500 });
  await signIn(sandbox.sampleUsers.find(({ role }) => role === 'vehicle maker')?.username);
  await pickAccount('Rudvalen Trucks');
  await expect(cards(page).first()).toBeVisible();
  const dealers = page.getByRole('radio');
  let dealerCount = 0;

  await step('choose among all dealers', async () => {
    await openFilters(page);
    await openTab(page, 'DEALER NAME');
    await dealers.first().click();
    dealerCount = await dealers.count();
  });

  await step('the zones come at the second try', async () => {
    await openTab(page, 'ZONE');
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await sandbox.recover();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('checkbox').first()).toBeVisible();
  });

  await step('a zone takes the place of the dealer', async () => {
    await openTab(page, 'ZONE');
    await page.getByRole('checkbox').first().click();
    await expect(page.getByRole('checkbox', { checked: true })).toBeVisible();
    await expect(chips(page)).toHaveCount(1);
  });

  await step('see the area offices', async () => {
    await openTab(page, 'AREA OFFICE');
    await expect(page.getByRole('checkbox').first()).toBeVisible();
  });

  await step('choose among those of the zone', async () => {
    await openTab(page, 'DEALER NAME');
    await dealers.first().click();
    expect(await dealers.count()).toBeLessThan(dealerCount);
  });

  await step("see that dealer's vehicles", async () => {
    const { query } = await apply(page);
    expect(query.accounts_with_access).toMatch(/^\d+$/);
    await expect(page.getByRole('tab', { name: 'ZONE' })).toBeHidden();
    await expect(chips(page)).toHaveCount(2);
  });
});
