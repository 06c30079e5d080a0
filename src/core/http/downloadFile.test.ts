import axios, { type AxiosProgressEvent, CanceledError } from 'axios';
import { downloadFile } from './downloadFile';

const MINUTE = 60_000;

afterEach(() => jest.useRealTimers());

test('a download may take long, but fails once no byte has come for five minutes', async () => {
  jest.useFakeTimers();
  jest.spyOn(axios, 'request').mockImplementation(
    ({ signal, onDownloadProgress }) =>
      new Promise((_, reject) => {
        setTimeout(() => onDownloadProgress?.({ loaded: 1 } as AxiosProgressEvent), 4 * MINUTE);
        signal?.addEventListener?.('abort', () => reject(new CanceledError()));
      }),
  );
  const failed = jest.fn();
  downloadFile('https://api.example/report', {}).catch(failed);
  await jest.advanceTimersByTimeAsync(8.9 * MINUTE);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(0.2 * MINUTE);
  // A cancellation would be told to nobody.
  expect(failed).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network Error' }));
});
