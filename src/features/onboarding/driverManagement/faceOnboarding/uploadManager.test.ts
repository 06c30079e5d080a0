import { putFile } from '@/core/http/putFile';
import { closeEra } from '@/core/http/sessionEra';
import { getSignedUrls } from './api/getSignedUrls';
import { imageKey, videoKey } from './objectKeys';
import { uploadManager } from './uploadManager';

jest.mock('@/core/http/putFile');
jest.mock('./api/getSignedUrls');

const ANSWER = { result: { img: { 'onboarding/a/d/d_img_1.jpeg': 'https://files.example/1' }, vid: null } };
const uploadFrame = (number = 1) => uploadManager.uploadFrame('/9j/', { name: imageKey('a', 'd', number) });

beforeEach(async () => {
  jest.resetAllMocks();
  jest.mocked(getSignedUrls).mockResolvedValue(ANSWER);
  await uploadManager.initialize('d', 'a');
});

test('a picture goes as bytes to the address of its name, and nothing goes without one', async () => {
  await uploadFrame();
  await expect(uploadFrame(2)).rejects.toThrow('URL not found');
  await expect(uploadManager.uploadVideo('clip', { name: videoKey('a', 'd') })).rejects.toThrow(
    'URL not found',
  );
  expect(jest.mocked(putFile).mock.calls).toEqual([
    ['https://files.example/1', Uint8Array.of(0xff, 0xd8, 0xff)],
  ]);
});

test('a failed request drops the addresses, a cancelled one keeps them', async () => {
  jest.mocked(getSignedUrls).mockRejectedValueOnce(new Error('canceled')).mockResolvedValueOnce(undefined);
  await uploadManager.initialize('d', 'a');
  await expect(uploadFrame()).resolves.toBeUndefined();
  await uploadManager.initialize('d', 'a');
  await expect(uploadFrame()).rejects.toThrow('Signed URLs not initialized');
});

test("an earlier driver's request that fails late leaves the present addresses alone", async () => {
  jest
    .mocked(getSignedUrls)
    .mockReturnValueOnce(new Promise((resolve) => setTimeout(() => resolve(undefined))));
  await Promise.all([uploadManager.initialize('earlier', 'a'), uploadManager.initialize('d', 'a')]);
  await expect(uploadFrame()).resolves.toBeUndefined();
});

test('the addresses end with the session', async () => {
  closeEra();
  await expect(uploadFrame()).rejects.toThrow('Signed URLs not initialized');
});
