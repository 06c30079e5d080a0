/** @jest-environment node */
import { setConfig } from '@/core/config/configStore';
import { showNativeAlert } from '@/platform/alert';
import { saveFile } from '@/platform/files';
import { httpPost } from './httpPost';

const mockAnswer = jest.fn();
jest.mock('./sendToBackEnd', () => ({ sendToBackEnd: async () => ({ data: mockAnswer() }) }));
jest.mock('@/platform/alert', () => ({ showNativeAlert: jest.fn() }));
jest.mock('@/platform/files', () => ({ saveFile: jest.fn() }));
jest.mock('@/platform/files/readBytes', () => ({
  readBytes: async (file: Blob) => new Uint8Array(await file.arrayBuffer()),
}));

const exportTrips = () => httpPost('https://api.example/trips?', { exportAsFile: true, fileName: 'trips' });

beforeEach(() => {
  jest.clearAllMocks();
  setConfig({ token: 'saved token' });
});

test('an export is saved under its name and time', async () => {
  const file = new Blob(['PK']);
  mockAnswer.mockReturnValue(file);
  expect(await exportTrips()).toBe(file);
  expect(saveFile).toHaveBeenCalledWith(
    expect.stringMatching(/^trips-\d\d-\d\d-\d{4},\d\d:\d\d:\d\d\.xlsx$/),
    file,
  );
});

test('an expired session is told, not saved', async () => {
  const refusal = { status: { code: 12000 } };
  mockAnswer.mockReturnValue(new Blob([JSON.stringify(refusal)]));
  await expect(exportTrips()).rejects.toEqual(refusal);
  expect(saveFile).not.toHaveBeenCalled();
  expect(showNativeAlert).toHaveBeenCalledTimes(1);
});
