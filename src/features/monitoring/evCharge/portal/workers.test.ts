import { downloadXlsxAndShare } from '@/core/files/downloadXlsxAndShare';
import { sendSocExport, sendSocExportFailed, sendSocExportSucess } from './export';
import { sendSocExportWorker } from './workers';

jest.mock('@/core/files/downloadXlsxAndShare', () => ({ downloadXlsxAndShare: jest.fn() }));

test.each([
  ['onExportSuccess', sendSocExportSucess()],
  ['onExportFailed', sendSocExportFailed()],
] as const)('an export that ends in %s is reported as just that', (outcome, action) => {
  jest.mocked(downloadXlsxAndShare).mockImplementation(async (_, options) => options[outcome]?.());
  const dispatch = jest.fn();
  sendSocExportWorker
    .start({ dispatch, getState: () => ({}), onError: jest.fn() })
    .receive(sendSocExport({}, 'MH12'));
  expect(dispatch.mock.calls).toEqual([[action]]);
});
