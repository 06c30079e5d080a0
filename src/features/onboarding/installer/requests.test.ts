/*
 * Runs the real reducer and workers in a fresh store, with the HTTP functions mocked, and checks
 * what is posted and what ends up in the state. A store test lists the cameras that the server is
 * to know, dispatches an order, waits for `settle` and reads the outcome. The photo tests call
 * uploadPhotos directly, without a store.
 */
import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { putFile } from '@/core/http/putFile';
import { createAppStore } from '@/core/store/createAppStore';
import { uploadPhotos } from './api/photos';
import { createVisionInstallerModule } from './module';
import { attachCameraToVehicleStart, detachCameraFromVehicleStart } from './state/visionInstaller';

jest.mock('@/core/http/httpGet');
jest.mock('@/core/http/httpPost');
jest.mock('@/core/http/putFile');

const BASE = 'https://api.example/';
const status = { code: '200' };
/**
 * The slash in the vehicle id shows whether ids are encoded in a path: "v/1" must become "v%2F1".
 */
const ORDER = { cameraSerialNo: 'CAM0000001', vehicleId: 'v/1', accountId: 'A' };
/**
 * Its number begins with the whole of ORDER's, so it matches a search by prefix, but it is another
 * camera.
 */
const LONGER = { id: 'longer', imei: 'CAM00000012' };
/**
 * A timer fires after the promise callbacks already queued, and those they queue in turn, so the
 * mocked requests are through by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const posted = () => jest.mocked(httpPost).mock.calls.map(([url]) => url.replace(BASE, ''));

function storeListing(idevices: object[] | null) {
  jest.mocked(httpGet).mockResolvedValue({ status, idevices } as never);
  const store = createAppStore(jest.fn());
  store.addModules([createVisionInstallerModule()]);
  return store;
}

beforeEach(() => {
  // Takes away the mocks' answers as well as their calls, so the answer to a post has to be set
  // after it.
  jest.resetAllMocks();
  setConfig({ baseUrl: BASE });
  jest.mocked(httpPost).mockResolvedValue({ status, result: { id: 'new' } });
});

test('a camera that only resembles a listed one is created and attached', async () => {
  const store = storeListing([LONGER]);
  store.dispatch(attachCameraToVehicleStart(ORDER));
  await settle();
  expect(jest.mocked(httpGet).mock.calls[0]?.[0]).toContain(
    'idevice/listV2?&psize=25&pnum=1&query=CAM0000001&account_id=A&getUserInfo=true',
  );
  // The attach goes to the id that the create returned, not to the listed "longer".
  expect(posted()).toEqual(['idevice/createV2?', 'vehicle/v%2F1/attachideviceV2/new?is_auxiliary=true']);
  expect(store.getState().visionInstaller?.attachVehicle).toMatchObject({
    loaded: true,
    result: { id: 'new' },
  });
});

// A longer number, one that arrives as a number instead of text, and no list at all: none may
// count as the camera.
test.each([
  ['CAM0000001', [LONGER]],
  ['3590000001', [{ id: 'in digits', imei: 35900000012 }]],
  ['CAM0000001', null],
])('camera %s, which is not among %j, is not detached', async (cameraSerialNo, idevices) => {
  const store = storeListing(idevices);
  store.dispatch(detachCameraFromVehicleStart({ ...ORDER, cameraSerialNo }));
  await settle();
  expect(posted()).toEqual([]);
  expect(store.getState().visionInstaller?.detachVehicle).toMatchObject({
    loading: false,
    error: 'Failed to detach camera from vehicle',
  });
});

// A post without an answer may still have been carried out, so the listing decides: a camera with
// a `vid` is attached, one without is free.
test.each([
  ['a detach that was done', detachCameraFromVehicleStart, {}, { loaded: true, error: '' }],
  ['one that was not', detachCameraFromVehicleStart, { vid: 'v/1' }, { loaded: false }],
  ['an attach that was done', attachCameraToVehicleStart, { vid: 'v/1' }, { loaded: true, error: '' }],
  ['one that was not', attachCameraToVehicleStart, {}, { loaded: false }],
])('without an answer the camera tells of %s', async (_, start, camera, outcome) => {
  const store = storeListing([{ id: 'camera', imei: ORDER.cameraSerialNo, ...camera }]);
  jest.mocked(httpPost).mockRejectedValue(new NoAnswerError());
  store.dispatch(start(ORDER));
  await settle();
  const { attachVehicle, detachVehicle } = store.getState().visionInstaller ?? {};
  expect(start === attachCameraToVehicleStart ? attachVehicle : detachVehicle).toMatchObject(outcome);
});

describe('photos', () => {
  const upload = (result: object | null) => {
    jest.mocked(httpPost).mockResolvedValue({ status, result });
    return uploadPhotos(['a.jpg', undefined, 'c.jpg'], 'f/v&1', 'camera');
  };

  test('keep their places, and their paths keep only slashes and commas bare', async () => {
    expect(await upload({ 'f/v&1/0.jpg': 'first', 'f/v&1/2.jpg': 'third' })).toBe(true);
    // The gap at index 1 is not closed up: 0.jpg and 2.jpg are asked for, and the "&" in the
    // folder becomes %26.
    expect(posted()).toEqual([
      'file/upload?device_type=camera&artifacts=f/v%261/0.jpg,f/v%261/2.jpg&artifact_type=jpg',
    ]);
    const options = { contentType: 'application/octet-stream' };
    expect(jest.mocked(putFile).mock.calls).toEqual([
      ['first', { uri: 'a.jpg' }, options],
      ['third', { uri: 'c.jpg' }, options],
    ]);
  });

  test('are not stored without addresses, and one missing address is a failure', async () => {
    expect([await upload({}), await upload(null)]).toEqual([false, false]);
    await expect(upload({ 'f/v&1/0.jpg': 'first' })).rejects.toThrow('Invalid url or fileUri');
  });
});
