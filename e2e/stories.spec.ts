import { resolve } from 'node:path';
import type { Page } from '@playwright/test';
import { HOTSPOT_PASSWORD } from '../sandbox/camera/Cameras';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';

const STORIES = '/?catalogue=stories';

const preview = (page: Page) => page.getByTestId('story');
const streams = (page: Page) => page.getByAltText('Camera stream');

async function open(page: Page, title: string, name = 'Basic') {
  await page.getByRole('menu', { name: title }).getByRole('menuitem', { name }).click();
  await expect(page.getByRole('heading', { name: `${title} / ${name}` })).toBeVisible();
}

async function leave(page: Page) {
  await page.getByLabel('Stories, back').click();
  await expect(preview(page)).toHaveCount(0);
}

async function expectLog(page: Page, lines: RegExp[]) {
  await page.getByRole('tab', { name: `Actions ${lines.length}` }).click();
  await expect(page.getByTestId('logged-action')).toHaveText(lines);
}

test("a developer changes a button's text and presses it", async ({ page, step }) => {
  await step('see the list', async () => {
    await page.goto(STORIES);
    await expect(page.getByRole('menu')).toHaveText([
      /^MyButton.*Basic.*AnotherExample$/,
      /^CameraInstructions.*DriverFacing.*RoadFacing$/,
      /^ConfigText.*Basic$/,
      /^ImagePickerAndUploader.*Basic$/,
      /^MJpegViewer.*Basic$/,
      /^SwingAnimation.*Basic$/,
    ]);
  });
  await step('change the text', async () => {
    await open(page, 'MyButton');
    await expect(preview(page)).toHaveText('Hello world');
    await page.getByLabel('text', { exact: true }).fill('Drive on');
    await expect(preview(page)).toHaveText('Drive on');
  });
  await step('press it', async () => {
    await button(page, 'Drive on').click();
    await expectLog(page, [/pressed the button$/]);
  });
  await step('the next story has its own arguments and log', async () => {
    await leave(page);
    await open(page, 'MyButton', 'AnotherExample');
    await expect(preview(page)).toHaveText('Another example');
    await expectLog(page, []);
  });
});

test('a signed-in developer uploads a photo from its story', async ({ page, sandbox, signIn, step }) => {
  const scripts: string[] = [];
  page.on('request', (request) => scripts.push(request.url()));
  const hasLoadedCatalogue = () => scripts.some((url) => url.includes('CatalogueRoot'));
  await signIn();
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  expect(hasLoadedCatalogue(), 'an ordinary start loads no catalogue').toBe(false);

  await step('take a photo', async () => {
    await page.goto(STORIES);
    await open(page, 'ImagePickerAndUploader');
    expect(hasLoadedCatalogue()).toBe(true);
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Add Image').click();
    await (await chooser).setFiles(resolve(__dirname, '../assets/app-icon.png'));
    await expect(button(page, 'Photo')).toBeVisible();
  });
  await step('upload it', async () => {
    await button(page, 'upload images').click();
    await expect(page.getByText('Images uploaded successfully')).toBeVisible();
    const stored = await sandbox.listObjects('installation-test/');
    expect(Object.keys(stored)).toEqual(['installation-test/test-vehicle-1/0.jpg']);
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('every story opens', async ({ page, step, expectErrors }) => {
    expectErrors(/503.*camera\/900[01]/);
    const shows = (text: string) => () => expect(preview(page)).toContainText(text);
    const visit = async (title: string, name: string, check: () => Promise<unknown>) => {
      await step(`${title} ${name}`, async () => {
        await open(page, title, name);
        await check();
      });
      await leave(page);
    };
    const swing = () =>
      page.getByTestId('swing').evaluate(({ style }) => Number(/rotate\((.*)deg/.exec(style.transform)?.[1]));

    await page.goto(STORIES);
    await visit('MyButton', 'Basic', shows('Hello world'));
    await visit('MyButton', 'AnotherExample', shows('Another example'));
    await visit('CameraInstructions', 'DriverFacing', shows('Steps: 1/3'));
    await visit('CameraInstructions', 'RoadFacing', async () => {
      await button(page, 'Next').click();
      await expectLog(page, [/asked for the screen RoadFacingScreen$/]);
    });
    await visit('ConfigText', 'Basic', () => expect(preview(page)).toHaveText(/^1,?000 km$/i));
    await visit('ImagePickerAndUploader', 'Basic', shows('Add Image'));
    await visit('MJpegViewer', 'Basic', () => expect(streams(page)).toHaveCount(2));
    await visit('SwingAnimation', 'Basic', async () => {
      await expect.poll(swing, { intervals: [50] }).toBeGreaterThan(10);
      await expect.poll(swing, { intervals: [50] }).toBeLessThan(-10);
    });
  });
});

test('"Reload" brings both streams once a camera has been joined', async ({ page, step, expectErrors }) => {
  expectErrors(/503.*camera\/900[01]/);
  const widths = () =>
    streams(page).evaluateAll((pictures) => pictures.map((picture) => Reflect.get(picture, 'naturalWidth')));
  const id = 'CAM0000001';
  const service = '00000077-0000-1000-8000-00805f9b34fb';
  const characteristic = '00000079-0000-1000-8000-00805f9b34fb';

  await page.goto(STORIES);
  const absences = ['9000', '9001'].map((port) => page.waitForResponse(`**/camera/${port}`));
  await open(page, 'MJpegViewer');
  await Promise.all(absences);

  await page.request.get('/camera/bluetooth/scan', { params: { service } });
  for (const [path, data] of Object.entries({
    'bluetooth/connect': { id },
    'bluetooth/discover': { id },
    'bluetooth/write': { id, service, characteristic, bytes: [...Buffer.from('start_deployment')] },
    'wifi/join': { ssid: id, password: HOTSPOT_PASSWORD },
  })) {
    await expect(await page.request.post(`/camera/${path}`, { data })).toBeOK();
  }
  await step('reload', async () => {
    await page.getByRole('tab', { name: 'Controls' }).click();
    expect(await widths()).toEqual([0, 0]);
    await button(page, 'Reload').click();
    await expect.poll(widths).toEqual([640, 640]);
  });
});
