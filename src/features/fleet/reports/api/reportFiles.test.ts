/*
 * Exercises the three exports of reportFiles with the download and the phone's files mocked. It
 * checks the exact address, the file's name, and which answers must not leave a file behind.
 */
import { strToU8 } from 'fflate';
import { setConfig } from '@/core/config/configStore';
import { loggedOutError } from '@/core/http/client';
import { downloadFile } from '@/core/http/downloadFile';
import { saveFile, shareFile } from '@/platform/files';
import { exportHubReportFile, exportHubStoppageReportFile, exportOdoReportFile } from './reportFiles';

jest.mock('@/core/http/downloadFile');
jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), shareFile: jest.fn() }));

const download = downloadFile as jest.Mock;
const answerWith = (text: string) => download.mockResolvedValue({ data: strToU8(text) });

/**
 * Months count from 0, so this is 5 March at local midnight, which the names show as
 * "Mar-5-2026-12_00-am".
 */
const start = new Date(2026, 2, 5).getTime();
const period = { start, end: 9 };
const paged = { ...period, psize: 10, pnum: 2 };

beforeEach(() => {
  // Clears earlier calls as well as the answers set by the test before; the default answer is then
  // set anew.
  jest.resetAllMocks();
  setConfig({ baseUrl: 'http://api.test/', accountId: 'own' });
  answerWith('PK');
});

// The odometer case asks for a PDF, yet gets an xlsx name and no pdf key, and its empty vehicle
// list is dropped. In the hub case the comma between ids stays plain, while the one inside "2,3"
// becomes %2C.
test.each([
  [
    () => exportOdoReportFile({ ...period, usExport: true, pdf: true, vehicleIds: [] }),
    `odometer/${start}/9/export?&us_export=true&acc_id=own&show_engine_hours=true`,
    'OdoReportsMar-5-2026-12_00-am.xlsx',
  ],
  [
    () => exportHubReportFile({ ...paged, accountId: 'a&b', vehicleIds: ['1', '2,3'] }),
    `hub/exportV2?&psize=10&pnum=2&start=${start}&end=9&acc_id=a%26b&vehicles=1,2%2C3`,
    'HubReportsMar-5-2026-12_00-am.xlsx',
  ],
  [
    () => exportHubStoppageReportFile({ ...paged, hubId: 'h', pdf: true }),
    `hubstoppage/exportV2?&psize=10&pnum=2&start=${start}&end=9&acc_id=own&geofence_id=h&pdf=true`,
    'HubStoppageReportsMar-5-2026-12_00-am.pdf',
  ],
])('export %# is asked for over TLS, saved and shared', async (exportIt, address, name) => {
  expect(await exportIt()).toBe('successful');
  expect(download.mock.calls[0][0]).toBe(`https://api.test/reports/${address}`);
  expect(saveFile).toHaveBeenCalledWith(name, strToU8('PK'));
  expect(shareFile).toHaveBeenCalledTimes(1);
});

// A JSON envelope is an error even with code 200, since its first bytes are neither "PK" nor
// "%PDF". An empty answer yields undefined, which is no failure.
test.each([
  ['a refusal', () => download.mockRejectedValue({ status: { code: 403 } }), 'error'],
  ['an envelope that says yes', () => answerWith('{"status":{"code":200}}'), 'error'],
  ['an empty answer', () => answerWith(''), undefined],
  ['a logout', () => download.mockRejectedValue(loggedOutError()), 'cancelled'],
])('%s leaves no file', async (_, arrange, result) => {
  arrange();
  expect(await exportHubReportFile(paged)).toBe(result);
  expect(saveFile).not.toHaveBeenCalled();
});

test('a closed file picker is no error', async () => {
  jest.mocked(shareFile).mockRejectedValue({ error: { message: 'PICKER_WAS_CANCELLED' } });
  expect(await exportHubReportFile(paged)).toBe('cancelled');
});
