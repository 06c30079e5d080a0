/*
 * Drives the vehicle list in a browser as a fleet owner, a branch manager and a dealer, and
 * through an outage. Most comparisons take their plates from the back end's own answer, caught
 * while the action that causes it runs, so no plate is written down here. The steps of a test
 * share one page and build on each other: state chip, search, sorting and filters stay as the step
 * before left them, and figures read early, such as the size of the fleet, are compared again
 * later.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './harness/journey';

const MINUTE = 60_000;

const cardsOf = (page: Page) => page.getByTestId('vehicle-card');
/**
 * The state must open the name and be followed by a space, so the rest of the name, such as a
 * count, may change without losing the chip.
 */
const chip = (page: Page, state: string) => page.getByRole('checkbox', { name: new RegExp(`^${state} `) });
const search = (page: Page) => page.getByPlaceholder('Search Vehicle');

async function countOn(stateChip: Locator): Promise<number> {
  // While a list loads a chip reads "---", which would come out as NaN. Waiting for closing digits
  // first turns "ALL 42" into 42.
  await expect(stateChip).toHaveText(/\d+$/);
  return Number((await stateChip.innerText()).match(/\d+$/)?.[0]);
}

/** The plates in the order of the back end's answer to what `action` makes the list ask. */
async function platesAnswered(page: Page, asked: string, action: () => Promise<unknown>): Promise<string[]> {
  // The wait is set up before the action runs, so even an immediate answer is caught. `asked`
  // tells the wanted request from other list requests made at the same time.
  const [response] = await Promise.all([
    page.waitForResponse(
      (answer) => answer.url().includes('vehicle/getlist') && answer.url().includes(asked),
    ),
    action(),
  ]);
  const { v }: { v: { tag: string }[] } = await response.json();
  return v.map(({ tag }) => tag);
}

/** Cards write a plate in groups. */
const grouped = (plate = 'no plate') => new RegExp([...plate.replace(/\W/g, '')].join('[ -]?'));

test('a fleet owner sees the whole fleet, and narrows and orders it', async ({ page, signIn, step }) => {
  const cards = cardsOf(page);
  let total = 0;
  let plates: string[] = [];

  await step('the fleet', async () => {
    plates = await platesAnswered(page, 'pnum=1', signIn);
    await expect(cards.first()).toHaveText(grouped(plates[0]));
    await expect(page.getByText(/^FAULTS/).first()).toBeVisible();
    total = await countOn(chip(page, 'ALL'));
  });
  await step('the last page', async () => {
    const scrollOn = () => page.getByTestId('vehicle-list').evaluate((list) => list.scrollBy(0, 1500));
    // One scroll can't reach the end, because further pages are fetched on the way, so scrolling
    // is repeated ten times a second. A scroll that fails is ignored, as a rejection inside a
    // timer would have nobody to handle it.
    const scrolling = setInterval(() => scrollOn().catch(() => {}), 100);
    try {
      // With 20 vehicles a page, 45 vehicles end on page 3. The closing "&" keeps page 3 from
      // being taken for page 30.
      const last = await platesAnswered(page, `pnum=${Math.ceil(total / 20)}&`, scrollOn);
      await expect(cards.last()).toHaveText(grouped(last.at(-1)));
    } finally {
      // Without this the timer would go on scrolling the list during the later steps, also when
      // this one fails.
      clearInterval(scrolling);
    }
  });
  await step('moving vehicles only', async () => {
    await chip(page, 'MOVING').click();
    // The list was at its end, so this shows that a new state brings it back to the top. It also
    // makes sure there is a card before the next line counts unwanted ones, which an empty list
    // would pass.
    await expect(cards.first()).toBeInViewport();
    await expect(cards.filter({ hasText: /IDLING|PARKED|STOPPED|OFFLINE/ })).toHaveCount(0);
    expect(await countOn(chip(page, 'ALL'))).toBe(total);
  });
  await step('a search among all states', async () => {
    // The spaces around the plate must not spoil the search. MOVING is still chosen here, so the
    // checked ALL chip below shows that searching widens the states again.
    await search(page).fill(` ${plates[3]} `);
    await expect(cards).toHaveText([grouped(plates[3])]);
    await expect(chip(page, 'ALL')).toBeChecked();
  });
  await step('a search that finds nothing', async () => {
    // Sent unencoded, this text would end the search at "no" and add a parameter of its own to the
    // request.
    await search(page).fill('no&acc_id=1');
    await expect(page.getByText('No Vehicles Found')).toBeVisible();
    // A trial click checks that the button can be pressed without pressing it.
    await page.getByRole('button', { name: /try again/i }).click({ trial: true });
  });
  await step('sorted by time in state', async () => {
    await page.getByRole('button', { name: 'Clear' }).click();
    await page.getByRole('button', { name: 'Sort By' }).click();
    const byTime = page.getByRole('radio', { name: 'Duration In Current State' });
    const [longest] = await platesAnswered(page, 'last_state_time', () => byTime.click());
    await expect(cards.first()).toHaveText(grouped(longest));
    await expect(byTime).toBeChecked();
  });
  await step('filtered by health, the counts too', async () => {
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Filters' }).click();
    await page.getByRole('tab', { name: /^health/i }).click();
    await page.getByRole('checkbox', { name: /^good/i }).click();
    await platesAnswered(page, 'healths=0', () => page.getByRole('button', { name: /^apply/i }).click());
    await expect(cards.first()).toBeInViewport();
    await expect(cards.filter({ hasText: /MINOR|MAJOR|CRITICAL/ })).toHaveCount(0);
    await chip(page, 'ALL').click();
    // A health filter lowers the counts, whereas the choice of a state left the count of ALL at
    // the full total.
    expect(await countOn(chip(page, 'ALL'))).toBeLessThan(total);
  });
  await step('the filter cleared', async () => {
    await page.getByRole('button', { name: /good/i }).click();
    // The space before the number keeps a total of 5 from matching 45.
    await expect(chip(page, 'ALL')).toHaveText(new RegExp(`\\s${total}$`));
  });
  await step('what the states mean', async () => {
    await page.getByRole('button', { name: 'Status Description' }).click();
    await expect(page.getByText('Vehicle is in motion')).toBeVisible();
    await expect(page.getByRole('link', { name: 'Email Support' })).toBeInViewport();
  });
});

test('network and broker come back without a tap', async ({
  page,
  context,
  sandbox,
  signIn,
  step,
  passTime,
  expectErrors,
}) => {
  expectErrors(/ERR_INTERNET_DISCONNECTED|^A network error occurred|WebSocket connection/);
  // Locators are looked up at each use, so this one can be made before signing in and still finds
  // its card after the list was emptied and filled again.
  const card = cardsOf(page).filter({ hasText: 'km/h' }).first();
  await signIn();
  await expect(cardsOf(page).first()).toBeVisible();

  await step('a chip pressed offline waits', async () => {
    await context.setOffline(true);
    // It pushes the page down, away from under a press.
    await expect(page.getByText('No Internet Connection')).toBeVisible();
    await chip(page, 'MOVING').click();
    await expect(page.getByTestId('list-placeholders')).toBeVisible();
    await expect(chip(page, 'ALL')).toContainText('---');
  });
  await step('the outage outlasts every retry', async () => {
    // Each round moves time on by six seconds and then looks only briefly, until the placeholders
    // are gone because the app has stopped trying.
    await expect(async () => {
      await passTime(6000);
      await expect(page.getByTestId('list-placeholders')).toBeHidden({ timeout: 1 });
    }).toPass({ intervals: [20] });
  });
  await step('online again', async () => {
    // Nothing is pressed after this, so the cards have to return by themselves, and for the chip
    // that was chosen offline.
    await context.setOffline(false);
    await expect(card).toBeVisible();
    expect(await countOn(chip(page, 'MOVING'))).toBeGreaterThan(0);
  });
  await step('the card of a vehicle opened during an outage follows it afterwards', async () => {
    await sandbox.cutFeed();
    await card.click();
    await expect(search(page)).toBeHidden();
    // From here on only the feed can change the card, which waits behind the vehicle's map.
    await page.route('**/vehicle/getlist?*', () => {});
    const time = card.getByText(/\d{4}, \d+:\d\d/);
    const before = await time.textContent();
    await sandbox.cutFeed(false);
    // The card tells time to the minute, so two minutes change its text even if the last update
    // comes some seconds early.
    await passTime(2 * MINUTE);
    await expect(time).not.toHaveText(before ?? '');
  });
});

test('a branch manager without the health pages sees no fault counts', async ({ page, signIn, step }) => {
  await step('the fleet', async () => {
    await signIn('kavita@sahyadri.example');
    // A count of zero is met at once on an empty page, so a card has to be there first.
    await expect(cardsOf(page).first()).toBeVisible();
    await expect(page.getByText(/^FAULTS/)).toHaveCount(0);
  });
});

test("a dealer sees its sales and, on a second tab, others' vehicles in its area", async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  let sold: string[] = [];
  const territory = page.getByRole('tab', { name: 'Other Territory Vehicles' });
  await step('sold', async () => {
    await signIn('sanjay@rudvalen-pune.example');
    sold = await platesAnswered(page, 'otv_tab=false', () => pickAccount('Rudvalen Motors Pune'));
    await expect(page.getByRole('heading', { name: 'Rudvalen Motors Pune' })).toBeVisible();
    await expect(cardsOf(page).first()).toHaveText(grouped(sold[0]));
  });
  await step('in its area', async () => {
    const [visitor] = await platesAnswered(page, 'get_otv_vehicles=true', () => territory.click());
    await expect(cardsOf(page).first()).toHaveText(grouped(visitor));
    expect(sold).not.toContain(visitor);
  });
  await step('the same tab pressed again fetches anew', async () => {
    // The tab is already selected, so the wait ends only if pressing it again really sends a
    // request.
    await platesAnswered(page, 'get_otv_vehicles=true', () => territory.click());
    await expect(cardsOf(page).first()).toBeVisible();
  });
});
