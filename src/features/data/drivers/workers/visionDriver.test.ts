import { setConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { httpPost } from '@/core/http/httpPost';
import { createAppStore } from '@/core/store/createAppStore';
import { createDriverModule } from '../module';
import { setPersonalDetails, setPhoneNumber } from '../state/newDriverForm';
import { createDriver } from '../state/visionDriver';
import { saveDriver } from './visionDriver';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/core/http/httpPost', () => ({ httpPost: jest.fn() }));

const SENT = { name: 'Omkar', phone: ['98'], proofs: { dl_licence: { number: 'MH12' } } };

test.each([
  ['saved if it is there', [{ id: 'd', ...SENT }], 'd'],
  ['not saved if only a namesake is', [{ id: 'd', ...SENT, phone: ['99'] }], undefined],
])('a new driver whose answer is lost is %s', async (_, drivers, id) => {
  const get: jest.Mock = jest.mocked(httpGet);
  get.mockResolvedValue({ status: { code: 200 }, result: { drivers } });
  jest.mocked(httpPost).mockRejectedValue(new NoAnswerError());
  setConfig({ accountId: 'a', token: 't' });
  const { dispatch, addModules } = createAppStore((error) => {
    throw error;
  });
  addModules([createDriverModule()]);
  const details = { age: '', bloodGroup: '', expiryDate: null, badgeNumber: '' };
  dispatch(setPersonalDetails({ ...details, name: 'Omkar', drivingLicenseNumber: 'MH12' }));
  dispatch(setPhoneNumber('98'));
  const action = createDriver();
  dispatch(action);
  const saved = await saveDriver.runOf(action)?.catch(() => undefined);
  expect(saved?.id).toBe(id);
});
