/*
 * Checks how a change of a vehicle's drivers ends when both posts are rejected without an answer.
 * The outcome then rests on the drivers' records that `httpGet` returns. The store and the driver
 * module are real; the two HTTP functions are mocked.
 */
import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { createDriverModule } from '../module';
import { changeAssignment, saveAssignment } from './assignment';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));

test.each([
  ['done if the drivers sit so', null, true],
  ['not done if one still sits there', 'v', false],
])('a change of drivers whose answers are lost is %s', async (_, vehicleOfRemoved, isDone) => {
  const get: jest.Mock = jest.mocked(httpGet);
  // The url picks the record: "new" sits on "v" in both cases, "old" on nothing in the first and
  // still on "v" in the second.
  get.mockImplementation(async (url: string) => {
    const driver = url.includes('new')
      ? { id: 'new', vehicle: 'v' }
      : { id: 'old', vehicle: vehicleOfRemoved };
    return { status: { code: 200 }, result: [driver] };
  });
  jest.mocked(httpPost).mockRejectedValue(new NoAnswerError());
  setConfig({ accountId: 'a', token: 't' });
  const { dispatch, addModules } = createAppStore((error) => {
    throw error;
  });
  addModules([createDriverModule()]);
  const sent = changeAssignment({ vehicleId: 'v', added: [{ id: 'new' }], removed: [{ id: 'old' }] });
  dispatch(sent);
  // `runOf` needs the very action that was dispatched. Without a run `told` would be undefined and
  // fail both cases.
  const told = saveAssignment.runOf(sent)?.then(
    () => true,
    () => false,
  );
  expect(await told).toBe(isDone);
});
