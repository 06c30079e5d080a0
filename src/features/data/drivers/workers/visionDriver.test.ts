/*
 * Checks what a save of the driver form comes to when the server's answer is lost. Each test fills
 * the form in a real store, makes the posts fail, and lets the mocked `httpGet` decide what the
 * server holds. The save then gives the driver's id if the records prove it was done, and
 * undefined if it failed.
 */
import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { WAIT_LIMIT } from '@/core/http/limits';
import { createAppStore } from '@/core/store/createAppStore';
import { createDriverModule } from '../module';
import { setFormEditType, setPersonalDetails, setPhoneNumber } from '../state/newDriverForm';
import { setCurrentUnverifiedDriver } from '../state/unverifiedDriversList';
import { createDriver, setCurrentDriverId } from '../state/visionDriver';
import { saveDriver } from './visionDriver';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));

/**
 * The record as the server would hold it after saving the form that `start` fills in; the cases
 * vary it to make it match or not.
 */
const SENT = { name: 'Omkar', phone: ['98'], proofs: { dl_licence: { number: 'MH12' } } };
const get: jest.Mock = jest.mocked(httpGet);
const post: jest.Mock = jest.mocked(httpPost);

function start() {
  setConfig({ accountId: 'a', token: 't' });
  const { dispatch, addModules } = createAppStore((error) => {
    throw error;
  });
  addModules([createDriverModule()]);
  const details = { age: '', bloodGroup: '', expiryDate: null, badgeNumber: '' };
  dispatch(setPersonalDetails({ ...details, name: 'Omkar', drivingLicenseNumber: 'MH12' }));
  dispatch(setPhoneNumber('98'));
  // A rejected run is turned into undefined, so the tests can compare ids alone. `runOf` is asked
  // with the same action object that was dispatched.
  const save = async () => {
    const action = createDriver();
    dispatch(action);
    return (await saveDriver.runOf(action)?.catch(() => undefined))?.id;
  };
  return { dispatch, save };
}

// The namesake has the same name and licence number but the phone "99" instead of "98", and so
// isn't taken for the new driver.
test.each([
  ['saved if it is there', [{ id: 'd', ...SENT }], 'd'],
  ['not saved if only a namesake is', [{ id: 'd', ...SENT, phone: ['99'] }], undefined],
])('a new driver whose answer is lost is %s', async (_, drivers, id) => {
  get.mockResolvedValue({ status: { code: 200 }, result: { drivers } });
  post.mockRejectedValue(new NoAnswerError());
  expect(await start().save()).toBe(id);
});

test('a save ends when nobody tells whether it was done, or no driver could be saved any more', async () => {
  jest.useFakeTimers();
  // The search that should settle the matter never answers, so only the time limit can end the
  // save.
  get.mockReturnValue(new Promise(() => {}));
  post.mockRejectedValue(new NoAnswerError());
  const saved = start().save();
  // The async variant also lets pending promises go on between timers, which the save needs to get
  // as far as its search.
  await jest.advanceTimersByTimeAsync(WAIT_LIMIT);
  jest.useRealTimers();
  expect(await saved).toBeUndefined();
});

// The number 98 counts as the text "98" that was sent, and null as the empty age. "MH11" in place
// of "MH12" shows that the edit wasn't done.
test.each([
  ['saved if the record has it', { phone: [98], age: null }, 'd'],
  ['not saved if the record is as before', { proofs: { dl_licence: { number: 'MH11' } } }, undefined],
])('an edit whose answer is lost is %s', async (_, kept, id) => {
  get.mockResolvedValue({ status: { code: 200 }, result: [{ id: 'd', ...SENT, ...kept }] });
  post.mockRejectedValue(new NoAnswerError());
  const { dispatch, save } = start();
  dispatch(setCurrentDriverId('d'));
  dispatch(setFormEditType('edit'));
  expect(await save()).toBe(id);
});

test.each([
  ['given to the driver if it has left the list', [], 'd'],
  ['not given if it is still there', [{ id: 'face' }], undefined],
])('a sighting whose answer is lost is %s', async (_, drivers, id) => {
  get.mockResolvedValue({ status: { code: 200 }, result: { drivers, paging: { isLastPage: true } } });
  // Only the link stays unanswered; the update itself succeeds. The second case therefore fails
  // although the driver is saved.
  post.mockImplementation(async (url: string) => {
    if (url.includes('/verify')) throw new NoAnswerError();
    return { status: { code: 200 }, result: [{ id: 'd', ...SENT }] };
  });
  const { dispatch, save } = start();
  dispatch(setCurrentDriverId('d'));
  dispatch(setCurrentUnverifiedDriver({ id: 'face' }));
  dispatch(setFormEditType('verify-existing'));
  expect(await save()).toBe(id);
});
