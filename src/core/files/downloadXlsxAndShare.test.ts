/*
 * Runs the whole export against a stubbed `axios.request` and a mocked file platform, while the
 * workbook code runs for real. Cases arrange an answer, export once and check which callback ran,
 * because the promise resolves after a failure too.
 */
import axios, { AxiosError } from 'axios';
import { strToU8 } from 'fflate';
import { saveFile, shareFile } from '@/platform/files';
import { downloadXlsxAndShare } from './downloadXlsxAndShare';
import { writeWorkbook } from './writeWorkbook';

jest.mock('@/platform/files');
const request = jest.spyOn(axios, 'request');
/**
 * `slice` copies the bytes into a buffer of their own, since the `buffer` behind a view may be
 * larger than the view.
 */
const answerWith = (bytes: Uint8Array) => request.mockResolvedValue({ data: bytes.slice().buffer });

async function exportFile(fileName?: string) {
  const outcomes: string[] = [];
  await downloadXlsxAndShare('https://api.example/export?', {
    token: 't',
    fileName,
    onExportSuccess: () => outcomes.push('shared'),
    onExportFailed: () => outcomes.push('failed'),
  });
  return outcomes;
}

// Clears the recorded calls but not the stubbed answers, so `not.toHaveBeenCalled` sees its own
// case only.
afterEach(() => jest.clearAllMocks());

test.each([
  ['geofence-list', /^geofence-list\d\d-\d\d-\d{4}-\d\d:\d\d:\d\d\.xlsx$/],
  [undefined, /^sheet-\d{13}\.xlsx$/],
])('a workbook called %s is saved and shared', async (fileName, saved) => {
  answerWith(writeWorkbook('Log', [['Plate']]));
  expect(await exportFile(fileName)).toEqual(['shared']);
  expect(jest.mocked(saveFile).mock.lastCall?.[0]).toMatch(saved);
  expect(shareFile).toHaveBeenCalledTimes(1);
  expect(request.mock.lastCall?.[0]).toMatchObject({
    method: 'POST',
    url: 'https://api.example/export?&token=t',
    data: {},
  });
});

// Only the first case fails in the request itself. The last one is a valid archive, which
// `widenColumns` rejects because it has no rows.
test.each([
  ['an HTTP error', () => request.mockRejectedValue(new AxiosError('Not Found'))],
  ['a refusal in place of the file', () => answerWith(strToU8('{"status":{"code":500}}'))],
  ['an empty sheet', () => answerWith(writeWorkbook('Log', []))],
])('%s saves nothing', async (_, arrange) => {
  arrange();
  expect(await exportFile()).toEqual(['failed']);
  expect(saveFile).not.toHaveBeenCalled();
});

// The first failure is a plain object with its message under `error`, the path that
// `isShareDismissed` reads.
test.each([
  [{ error: { message: 'PICKER_WAS_CANCELLED' } }, 'shared'],
  [new Error('No app takes this file'), 'failed'],
])('a share sheet that ends in %j counts as %s', async (failure, outcome) => {
  answerWith(writeWorkbook('Log', [['Plate']]));
  jest.mocked(shareFile).mockRejectedValueOnce(failure);
  expect(await exportFile()).toEqual([outcome]);
});
