import type { UnknownAction } from '@reduxjs/toolkit';
import { setConfig } from '@/core/config/configStore';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { buildGeofenceObject } from '../geofenceObject';
import { getEditActions } from '../getEditActions';
import { createGeofenceModule } from '../module';
import { createGeofence, resetCreateGeofence } from '../state/createGeofence';
import { deleteGeofence } from '../state/deleteGeofence';
import * as editor from '../state/newGeofence';

jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));
jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/ui/controls/snackbar', () => ({ showSnackbar: jest.fn() }));
const post: jest.Mock = jest.mocked(httpPost);
const get: jest.Mock = jest.mocked(httpGet);

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const sent = (lat: number, lng: number) => ({ lat, lng });
const settle = () => new Promise((resolve) => setTimeout(resolve));

const NAME = editor.setGeofenceName(' Depot ');
const CIRCLE = [
  editor.setMode('circle'),
  editor.setCircleCenter(at(18.5, 73.8)),
  editor.setCircleMapRadius(500),
];
const CLOSED_POLYGON = editor.setPolygonPoints([at(1, 1), at(1, 2), at(2, 2), at(1, 1)]);

function submit(steps: UnknownAction[], code = 200) {
  get.mockReset();
  post.mockReset().mockResolvedValue({ status: { code } });
  setConfig({ baseUrl: 'https://api/', accountId: '1/2' });
  const store = createAppStore(jest.fn());
  store.addModules([createGeofenceModule()]);
  for (const step of steps) store.dispatch(step);
  const geofence = buildGeofenceObject(store.getState().newGeofence ?? editor.initialSliceState);
  if (geofence) store.dispatch(createGeofence(geofence));
  return store;
}

/** As text, for the order of the fields counts. */
function expectPosted(url: string, body: object) {
  expect(post.mock.calls.map(([url, { body }]) => [url, JSON.stringify(body)])).toEqual([
    [url, JSON.stringify(body)],
  ]);
}

test('a new hub carries the hub tag, and not its tag type, in addTags', () => {
  submit([NAME, ...CIRCLE, editor.setGeofenceTag('parking')]);
  const shape = { center: sent(18.5, 73.8), radius: 500 };
  const marks = { addTags: ['_HUB'], is_hub: true, apply_all: true, fence_tag_type: 'parking' };
  expectPosted('https://api/geofence/createV2', {
    gobj: { options: { isHub: true }, name: ' Depot ', ...shape, ...marks },
  });
});

test('a plain polygon has no hub marks and no repeated corner', () => {
  submit([NAME, CLOSED_POLYGON, editor.setHubMarked(false)]);
  const points = [sent(1, 1), sent(1, 2), sent(2, 2)];
  expectPosted('https://api/geofence/createV2', {
    gobj: { options: { isHub: false }, name: ' Depot ', points, apply_all: true, fence_tag_type: '' },
  });
});

test('an untouched geofence goes back as it came, concave and with a tag type that the form lacks', () => {
  const points = [at(1, 1), at(1, 5), at(5, 5), at(2, 3), at(5, 1)];
  submit(
    getEditActions({ id: 'g', tag: 'Yard', points, fence_tag_type: { value: 'quarry', label: 'Quarry' } }),
  );
  const gobj = {
    options: { isHub: false },
    name: 'Yard',
    addTags: ['quarry'],
    apply_all: true,
    fence_tag_type: 'quarry',
    is_hub: false,
    points: points.map(({ latitude, longitude }) => sent(latitude, longitude)),
  };
  const { name, ...rest } = gobj;
  expectPosted('https://api/v2/geofence/update', {
    gobj,
    name,
    ...rest,
    id: 'g',
    update: true,
    isHub: false,
  });
});

test.each([
  ['a name of blanks', [editor.setGeofenceName('  '), ...CIRCLE]],
  ['a cleared circle', [NAME, ...CIRCLE, editor.clearAllDrawings()]],
  ['a centre on the equator', [NAME, ...CIRCLE, editor.setCircleCenter(at(0, 73))]],
  ['corners in circle mode', [NAME, CLOSED_POLYGON, editor.setMode('circle')]],
])('%s is not sent', (_, steps) => {
  submit(steps);
  expect(post).not.toHaveBeenCalled();
});

test('a geofence that is saved after its form was left reloads the list', async () => {
  const store = submit([NAME, ...CIRCLE]);
  store.dispatch(resetCreateGeofence());
  await settle();
  expect(get).toHaveBeenCalledTimes(1);
});

const LOST_CIRCLE = { tag: 'Depot', fence_center: at(18.5, 73.8), radius: 500 };
const YARD = { id: 'g', tag: 'Yard', points: [at(1, 1), at(1, 5), at(5, 5), at(2, 3)], is_hub: true };
const TAGGED = [...getEditActions(YARD), editor.setGeofenceTag('parking')];
const UNMARKED = [...getEditActions(YARD), editor.setHubMarked(false)];
const WITHOUT_CORNER = [...getEditActions(YARD), editor.setPolygonPoints(YARD.points.slice(0, 3))];

test.each<[string, UnknownAction[], object[], boolean]>([
  [
    'was added',
    [NAME, ...CIRCLE],
    [
      { id: 'old', tag: 'Depot' },
      { id: 'new', ...LOST_CIRCLE },
    ],
    true,
  ],
  ['was not added', [NAME, ...CIRCLE], [{ id: 'other', ...LOST_CIRCLE, tag: 'Depot 2' }], false],
  ['has its new tag type', TAGGED, [{ ...YARD, fence_tag_type: { value: 'parking' } }], true],
  ['lacks its new tag type', TAGGED, [YARD], false],
  ['is no hub any more', UNMARKED, [{ ...YARD, is_hub: false }], true],
  ['is still a hub', UNMARKED, [YARD], false],
  ['has lost its corner', WITHOUT_CORNER, [{ ...YARD, points: YARD.points.slice(0, 3) }], true],
  ['still has its corner', WITHOUT_CORNER, [YARD], false],
])('without an answer, the list tells that a geofence %s', async (_, steps, gf, isSaved) => {
  const store = submit([]);
  post.mockResolvedValue(undefined);
  get.mockResolvedValue({ status: { code: 200 }, gf, paging: { total: gf.length } });
  for (const step of steps) store.dispatch(step);
  const geofence = buildGeofenceObject(store.getState().newGeofence ?? editor.initialSliceState);
  if (geofence) store.dispatch(createGeofence(geofence));
  await settle();
  expect(store.getState().createGeofence?.loaded).toBe(isSaved);
});

test('a geofence without a name can be deleted after a try that failed', async () => {
  const store = submit([]);
  const gf = [{ id: 'g', tag: null }];
  get.mockResolvedValue({ status: { code: 200 }, gf, paging: { total: gf.length } });
  store.dispatch(getGeofenceList());
  await settle();
  post.mockResolvedValueOnce(undefined);
  for (const error of [expect.any(Error), null]) {
    store.dispatch(deleteGeofence({ geofenceId: 'g' }));
    await settle();
    expect(store.getState().deleteGeofence?.error).toEqual(error);
  }
});

test("an account's id stays one segment of a deletion's address", async () => {
  const store = submit([deleteGeofence({ geofenceId: '77' })], 403);
  await settle();
  expectPosted('https://api/account/1%2F2/remove/geofences?&acc_id=1%2F2', { geofences: ['77'] });
  expect(store.getState().deleteGeofence).toMatchObject({ loading: false, error: { status: { code: 403 } } });
});
