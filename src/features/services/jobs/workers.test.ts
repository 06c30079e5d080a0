import type { UnknownAction } from '@reduxjs/toolkit';
import { writeWorkbook } from '@/core/files/writeWorkbook';
import { downloadFile } from '@/core/http/downloadFile';
import { httpGet } from '@/core/http/httpGet';
import { closeEra } from '@/core/http/sessionEra';
import { executeJobAPI } from '@/core/shared/executeJob';
import { store } from '@/core/store/store';
import { every } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { createJobExecuterModule } from './module';
import { excuteJobAndDownload, executeJob } from './portal/jobExecuter';
import { jobPolling } from './portal/jobPolling';

jest.mock('@/core/shared/executeJob');
jest.mock('@/core/http/httpGet');
jest.mock('@/core/http/downloadFile');

const start = jest.mocked(executeJobAPI);
const readResult = httpGet as jest.Mock;
const download = downloadFile as jest.Mock;

const LINK = 'https://files.test/a.xlsx';
const job = { tag: 'export', input: {} };
const polling = { jobDefinition: job, responseKey: 'download_link' };
const answer = (fields: object) => ({ status: { code: 200 }, result: [fields] });

let notices: unknown[] = [];
const modules = [
  createJobExecuterModule(),
  {
    id: 'notices',
    reducerMap: {},
    workers: [every(setSnackbarObj, ({ payload }) => notices.push([payload.severity, payload.message]))],
  },
];

async function run(action: UnknownAction, milliseconds = 0) {
  store.dispatch(action);
  await jest.advanceTimersByTimeAsync(milliseconds);
  return store.getState().jobExecuter;
}

/** What polling has come to after a while: its result, its failure, or "pending". */
async function outcomeAfter(milliseconds: number, polled: Promise<unknown>) {
  let outcome: unknown = 'pending';
  const note = (value: unknown) => {
    outcome = value;
  };
  polled.then(note, note);
  await jest.advanceTimersByTimeAsync(milliseconds);
  return outcome;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  notices = [];
  start.mockResolvedValue(answer({ id: 'a/1' }));
  readResult.mockResolvedValue(answer({ download_link: LINK }));
  store.addModules(modules);
});

afterEach(() => {
  store.removeModules(modules);
  jest.useRealTimers();
});

test.each([
  [{ account_id: 'first', acc_id: 'second' }, 'first'],
  [{ acc_id: 'second' }, 'second'],
  [{}, undefined],
])('a job with the input %j runs for %s, and without options tells nobody', async (input, accountId) => {
  expect(await run(executeJob({ ...job, input }))).toEqual({ loading: true });
  expect(start.mock.calls[0]?.[0].accountId).toBe(accountId);
  expect(notices).toEqual([]);
});

test('with options, success and failure are stored and announced', async () => {
  const asked = executeJob(job, true, { showSnackbar: true }, { severity: 'info', errorMsg: 'No luck' });
  expect(await run(asked)).toMatchObject({ loading: false, type: 'success' });
  start.mockRejectedValue(new Error('Offline'));
  expect(await run(asked)).toMatchObject({ loading: false, type: 'error', error: 'Offline' });
  expect(notices).toEqual([
    ['success', 'Request for email export sent successfully.'],
    ['info', 'Request is successful.'],
    ['error', 'No luck'],
    ['error', 'Offline'],
  ]);
});

test('a download waits until the job names its file', async () => {
  readResult.mockResolvedValueOnce(answer({ download_link: null }));
  const waiting = await run(excuteJobAndDownload({ jobBody: job, fileName: 'hubs' }), 2000);
  expect(waiting?.['a/1']).toEqual({ isCompleted: false });
  expect(readResult.mock.calls[0][0]).toMatch(/job\/a%2F1\/result\?$/);

  await jest.advanceTimersByTimeAsync(2000);
  expect(download).toHaveBeenCalledWith(LINK, { fileName: 'hubs' });
  expect(store.getState().jobExecuter?.['a/1']).toEqual({ isCompleted: true });
});

test("a workbook's rows come keyed by its titles", async () => {
  download.mockResolvedValue({
    data: writeWorkbook('Hubs', [
      ['Name', 'Radius'],
      ['Pune', 300],
    ]),
  });
  expect(await outcomeAfter(2000, jobPolling({ ...polling, responseType: 'xlsx' }))).toEqual({
    Hubs: [{ Name: 'Pune', Radius: 300 }],
  });
});

test('a job that will not start is tried five times, a second apart', async () => {
  start.mockRejectedValue('refused');
  const polled = jobPolling(polling);
  expect(await outcomeAfter(4999, polled)).toBe('pending');
  expect(await outcomeAfter(1, polled)).toBe('refused');
  expect(start).toHaveBeenCalledTimes(5);
});

test('an output that is no web address is waited out for two minutes', async () => {
  readResult.mockResolvedValue(answer({ download_link: 'file:///etc/passwd' }));
  const polled = jobPolling({ ...polling, responseType: 'xlsx' });
  expect(await outcomeAfter(119_000, polled)).toBe('pending');
  expect(await outcomeAfter(1000, polled)).toEqual(new Error('Job response timeout'));
  expect(download).not.toHaveBeenCalled();
});

test('polling ends with its session', async () => {
  const polled = jobPolling({ ...polling, noTimeout: true });
  expect(await outcomeAfter(1000, polled)).toBe('pending');
  closeEra();
  expect(await outcomeAfter(1000, polled)).toMatchObject({ message: 'User logged out' });
  expect(readResult).not.toHaveBeenCalled();
});
