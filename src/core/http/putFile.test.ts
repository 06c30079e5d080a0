import { upload } from '@/platform/uploads';
import { putFile } from './putFile';
import { redactSecrets } from './redactSecrets';
import { closeEra } from './sessionEra';

jest.mock('@/platform/uploads', () => ({ upload: jest.fn() }));

const ADDRESS = 'https://files.example/a.jpg?expires=1&X-Signature=s3cret';
const put = () => putFile(ADDRESS, new Uint8Array(1));

afterEach(() => jest.useRealTimers());

test('only an answer in the two hundreds is a success', async () => {
  jest
    .mocked(upload)
    .mockResolvedValueOnce(204)
    .mockResolvedValueOnce(403)
    .mockRejectedValueOnce(new Error(ADDRESS));
  await expect(put()).resolves.toBeUndefined();
  await expect(put()).rejects.toMatchObject({ status: 403 });
  await expect(put()).rejects.toThrow(/^Network Error$/);
});

test('an upload may be slow, but one that stands still ends', async () => {
  jest.useFakeTimers();
  jest.mocked(upload).mockImplementation(
    (_url, _content, { signal, onProgress }) =>
      new Promise((_, reject) => {
        setTimeout(() => onProgress?.({ loaded: 1, total: 2 }), 50_000);
        signal?.addEventListener('abort', reject);
      }),
  );
  const failed = jest.fn();
  put().catch(failed);
  await jest.advanceTimersByTimeAsync(100_000);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(failed).toHaveBeenCalled();
});

test('an upload that outlives its session counts as cancelled', async () => {
  jest.mocked(upload).mockResolvedValue(200);
  const putting = put();
  closeEra();
  await expect(putting).rejects.toMatchObject({ code: 'ERR_CANCELED' });
});

test('a report names a signed address without its query', () => {
  expect(redactSecrets(`PUT "${ADDRESS}" after /list?pnum=1`)).toBe(
    'PUT "https://files.example/a.jpg?…" after /list?pnum=1',
  );
});
