import type { Page, Route } from '@playwright/test';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { pressMapView, seeGround } from './harness/maps';
import { addNulls, watchRequests } from './harness/requests';

const card = (page: Page, name: string) => page.getByTestId('hub-card').filter({ hasText: name });

async function openList(page: Page) {
  await openFromMenu(page, 'Geofence');
  await expect(card(page, 'Pune hub')).toBeVisible();
  await expect(page.getByText('Geofence', { exact: true })).not.toBeInViewport();
}

const tapMap = (page: Page, x: number, y: number) =>
  page.getByTestId('drawing-map').click({ position: { x, y } });

async function findPlace(page: Page, name: string) {
  await page.getByRole('button', { name: /^Search a Place|Maharashtra/ }).click();
  await page.getByPlaceholder('Search Places').fill(name.slice(0, 4));
  await page.getByRole('dialog').getByRole('button', { name }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, `${name}, Maharashtra`)).toBeVisible();
  await seeGround(page);
}

async function typeCoordinates(page: Page, text: string) {
  await button(page, 'Enter Lat,Long').click();
  const field = page.getByRole('dialog').getByRole('textbox');
  await field.fill(`${text},`);
  await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Invalid input');
  await field.fill(text);
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /submit/i })
    .click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('a circle is drawn around a searched place and found in the list', async ({ page, signIn, step }) => {
  await addNulls(page, /place\/autocomplete/);
  await signIn();
  await step('The list', () => openList(page));

  await step('An empty form is not sent', async () => {
    await button(page, 'Add geofence').click();
    await button(page, /submit/i).click();
    await expect(page.getByRole('alert')).toHaveText(['Enter a valid name', /mark geofence on map/i]);
  });

  await step('The same place counts again after coordinates', async () => {
    await page.getByPlaceholder('Geofence name').fill('Lonavala halt');
    await page.getByRole('combobox').click();
    await page.getByText('Rest Area', { exact: true }).filter({ visible: true }).last().click();
    await button(page, 'Mark Geofence').click();
    await findPlace(page, 'Lonavala');
    await typeCoordinates(page, '95,200');
    await findPlace(page, 'Lonavala');
    await expect(button(page, 'Enter Lat,Long')).toBeVisible();
  });

  await step('A circle on its pin, sized by the slider', async () => {
    await page.getByRole('radio', { name: 'Circle' }).click();
    await page.getByTestId('drawing-map').getByTestId('searched-place').click();
    await expect(page.getByText('Radius: 500m')).toBeVisible();
    await page.getByRole('slider').click({ position: { x: 30, y: 18 } });
    await expect(page.getByText(/^Radius: 1\d00m$/)).toBeVisible();
    await seeGround(page);
  });

  await step('Back on the form', async () => {
    await button(page, /apply/i).click();
    await expect(page.getByTestId('drawing-map')).toHaveCount(0);
    await expect(page.getByTestId('geometry-info')).toContainText('[18.7481, 73.4072]');
    await seeGround(page);
  });

  await step('In the list', async () => {
    await button(page, /submit/i).click();
    await expect(page.getByText('Geofence created successfully')).toBeVisible();
    await page.getByPlaceholder('Search geofence').fill(' LONA ');
    await expect(page.getByTestId('hub-card')).toHaveText([/Lonavala halt.*1\d00 meters.*Rest Area/i]);
    await expect(page.getByTestId('overview-map')).toHaveCount(0);
  });
});

test('a geofence is saved once, whatever is tapped twice, lost or opened above its form', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  const creations = watchRequests(page, 'geofence/createV2');
  const alert = page.getByTestId('screen-AlertDetailsScreen');
  expectErrors(/createV2/);
  async function openPush() {
    await expect(() => sandbox.sendPush('meera@sahyadri.example', 'fuel_chori')).toPass();
    await page.getByRole('status', { name: 'Push notification' }).getByRole('button').first().click();
    await expect(alert).toBeVisible();
  }
  await signIn();
  await openList(page);

  await step('the second tap of a double tap falls on nothing', async () => {
    await button(page, 'Add geofence').click();
    await page.getByPlaceholder('Geofence name').fill('Twice yard');
    await button(page, 'Mark Geofence').click();
    await typeCoordinates(page, '18.545, 73.875');
    await page.getByRole('radio', { name: 'Circle' }).click();
    await page.getByTestId('drawing-map').getByTestId('searched-place').click();
    await button(page, /apply/i).dblclick();
    await expect(page.getByTestId('geometry-info')).toContainText('[18.545, 73.875]');
    expect(creations).toHaveLength(0);
  });
  await step('a picker makes way for a push', async () => {
    await page.getByRole('combobox').click();
    await expect(page.getByRole('menuitem').first()).toBeInViewport();
    await openPush();
    await expect(page.getByRole('menuitem')).toHaveCount(0);
    await page.goBack();
  });
  await step('a push is opened above the form while that is being saved', async () => {
    const { promise: held, resolve: hold } = Promise.withResolvers<Route>();
    await page.route(/createV2/, hold, { times: 1 });
    await button(page, /submit/i).click();
    const creation = await held;
    await openPush();
    await sandbox.fail('createV2', { lost: true, times: 1 });
    await creation.continue();
    await expect(page.getByText('Geofence created successfully')).toBeVisible();
    await expect(alert).toBeVisible();
  });
  await step('the form has gone', async () => {
    await page.goBack();
    await page.getByPlaceholder('Search geofence').fill('twice');
    await expect(page.getByTestId('hub-card')).toHaveCount(1);
    expect(creations).toHaveLength(1);
  });
});

test('a change keeps what was changed elsewhere since the list was read', async ({
  page,
  context,
  signIn,
}) => {
  await signIn();
  await openList(page);
  const elsewhere = await context.newPage();
  await elsewhere.goto('/');
  await openList(elsewhere);
  await button(elsewhere, 'Edit Pune hub').click();
  await elsewhere.getByPlaceholder('Geofence name').fill('Pune yard');
  await button(elsewhere, /submit/i).click();
  await expect(card(elsewhere, 'Pune yard')).toBeVisible();

  await button(page, 'Edit Pune hub').click();
  await expect(page.getByPlaceholder('Geofence name')).toHaveValue('Pune yard');
  await page.getByRole('checkbox', { name: 'Mark as Hub' }).click();
  await button(page, /submit/i).click();
  await expect(card(page, 'Pune yard')).toBeVisible();
});

test('a polygon is drawn and edited, and deleted at the second try', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  const corners = page.getByTestId('drawing-map').getByTestId('corner');
  await signIn();
  await openList(page);

  await step('Taps inside add no corner', async () => {
    await button(page, 'Add geofence').click();
    await page.getByPlaceholder('Geofence name').fill('New yard');
    await button(page, 'Mark Geofence').click();
    await typeCoordinates(page, '18.545, 73.875');
    await seeGround(page);
    await tapMap(page, 100, 380);
    await tapMap(page, 290, 400);
    await expect(button(page, /apply/i)).toBeDisabled();
    await tapMap(page, 200, 160);
    await tapMap(page, 230, 350);
    await expect(corners).toHaveCount(3);
    await seeGround(page);
  });

  await step('It is edited', async () => {
    await button(page, /apply/i).click();
    await button(page, /submit/i).click();
    await page.getByPlaceholder('Search geofence').fill('new');
    await card(page, 'New yard').getByRole('button', { name: 'Edit New yard' }).click();
    const name = page.getByPlaceholder('Geofence name').filter({ visible: true }).last();
    await expect(name).toHaveValue('New yard');
    await name.fill('New gate');
    await button(page, 'Mark Geofence').last().click();
    await expect(corners).toHaveCount(3);
    await tapMap(page, 30, 200);
    await expect(corners).toHaveCount(4);
    await button(page, /apply/i).click();
    await expect(corners).toHaveCount(0);
    await seeGround(page);
  });

  await step('On its own map it tells its name', async () => {
    const sent = page.waitForRequest(/geofence\/update/);
    await button(page, /submit/i).click();
    expect((await sent).postDataJSON().points).toHaveLength(4);
    await card(page, 'New gate').getByText('New gate').click();
    const map = page.getByTestId('geofence-map');
    await expect(async () => {
      await map.click();
      await expect(map.getByText('New gate')).toBeVisible({ timeout: 1000 });
    }).toPass();
    await seeGround(page);
  });

  const confirmDeletion = async () => {
    await card(page, 'New gate').getByRole('button', { name: 'Delete New gate' }).click();
    await button(page, 'Yes').click();
  };
  await step('A refused deletion', async () => {
    await button(page, /^close$/i).click();
    await sandbox.fail('remove/geofences', { code: 403, times: 1 });
    await confirmDeletion();
    await expect(page.getByText('Failed to delete geofence')).toBeVisible();
  });

  await step('Gone', async () => {
    await confirmDeletion();
    await expect(page.getByText('No geofences found')).toBeVisible();
  });
});

test('a long list is whole and can be exported, but not deleted from by everybody', async ({
  page,
  signIn,
  step,
}) => {
  await signIn('rohit@deccanfreight.example');
  await openList(page);
  await expect(button(page, /^Delete/)).toHaveCount(0);

  await step('One of the last page', async () => {
    await page.getByPlaceholder('Search geofence').fill(' 130,');
    await expect(page.getByTestId('hub-card')).toHaveCount(1);
    await button(page, 'Geofence options').click();
    const download = page.waitForEvent('download');
    await page.getByRole('menuitem', { name: 'Export' }).click();
    expect((await download).suggestedFilename()).toMatch(/^geofence-list.*\.xlsx$/);
  });
});

test('the fleet map goes to a geofence that is picked from its sheet', async ({ page, signIn, step }) => {
  const rows = page.getByTestId('geofence-row');
  // So large that it is framed from where the map draws no geofences otherwise.
  await page.route(/geofence\/listV2/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('"radius":1500', '"radius":15000');
    await route.fulfill({ response, body });
  });
  await signIn();

  await step('The sheet at rest', async () => {
    await pressMapView(page);
    await expect(page.getByTestId('cluster').first()).toBeVisible();
    await expect(rows.first()).toBeInViewport();
  });

  await step('A search raises it', async () => {
    await page.getByPlaceholder('Search hubs').fill('E HUB');
    await expect(rows).toHaveText([/Pune hub.*15000/, /Swargate hub/]);
    await expect.poll(async () => (await rows.first().boundingBox())?.y).toBeLessThan(350);
  });

  await step('Its name and its card', async () => {
    await rows.first().getByRole('button', { name: 'View' }).click();
    await expect(page.getByTestId('fleet-map').getByText('Pune hub')).toBeVisible();
    await expect(page.getByTestId('geofence-card')).toContainText(/PUNE HUB.*vehicles? inside/);
    await seeGround(page);
  });

  await button(page, 'Whole fleet').click();
  await expect(rows.first()).toBeInViewport();
});
