/*
 * Checks which number is dialled and what the user is told when dialling fails. The platform's
 * alert and URL calls are mocked, so no dialer opens.
 */
import { showNativeAlert } from '@/platform/alert';
import { canOpenUrl, openUrl } from '@/platform/urls';
import { callContact } from './callContact';

jest.mock('@/platform/alert', () => ({ showNativeAlert: jest.fn() }));
jest.mock('@/platform/urls', () => ({ canOpenUrl: jest.fn(), openUrl: jest.fn() }));

// Drops recorded calls as well as answers, or an openUrl call from an earlier case would break the
// check that nothing was opened.
beforeEach(() => jest.resetAllMocks());

test.each([
  ['+91 99400-20001, 020 2400', 'tel:+919940020001'],
  ['*21*555#', 'tel:21555'],
])('"%s" dials %s', async (numbers, url) => {
  jest.mocked(canOpenUrl).mockResolvedValue(true);
  await callContact(numbers);
  expect(openUrl).toHaveBeenCalledWith(url);
});

// The first answer says that no dialer exists; the second rejects, and so reaches the catch
// branch.
test.each([
  ['Phone dialer is not available on this device', async () => false],
  ['Unable to open phone dialer', () => Promise.reject(new Error('no'))],
])('"%s"', async (message, answer) => {
  jest.mocked(canOpenUrl).mockImplementation(answer);
  await callContact('123');
  expect(showNativeAlert).toHaveBeenCalledWith('Error', message, expect.anything());
  expect(openUrl).not.toHaveBeenCalled();
});
