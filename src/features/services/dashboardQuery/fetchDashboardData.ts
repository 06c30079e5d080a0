/*
 * Posts a finished dashboard query and returns the answer, or has it downloaded and shared as a
 * spreadsheet. Both ways share one address and differ in its last step, `fetch` or `export`. The
 * overloads tie the shape of the answer to the body: several queries give a list of results, a
 * single one gives one.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { downloadXlsxAndShare } from '@/core/files/downloadXlsxAndShare';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpPost, type PostOptions } from '@/core/http/httpPost';
import type {
  DashboardAnswer,
  DashboardQuery,
  DashboardQueryResult,
  ExportCallbacks,
  QueryRow,
  RunOptions,
} from './types';

interface DashboardRequest<Body>
  extends Pick<ConfigOverrides, 'token' | 'baseUrl'>,
    Pick<RunOptions, 'exportAsFile' | 'fileName' | 'alertExport'>,
    Pick<PostOptions, 'signal' | 'onDownloadProgress'>,
    ExportCallbacks {
  body: Body;
  account_id?: string;
}

interface MultiQuery {
  queries: readonly DashboardQuery[];
}

/**
 * Sends a finished body. The answer comes back whatever its code; an export resolves with nothing and tells its
 * outcome to the callbacks.
 */
export async function fetchDashboardData<Row = QueryRow>(
  request: DashboardRequest<MultiQuery>,
): Promise<ResponseEnvelope<DashboardQueryResult<Row>[]> | undefined>;
export async function fetchDashboardData<Row = QueryRow>(
  request: DashboardRequest<DashboardQuery>,
): Promise<DashboardAnswer<Row> | undefined>;
export async function fetchDashboardData(
  request: DashboardRequest<DashboardQuery | MultiQuery>,
): Promise<ResponseEnvelope | undefined> {
  const { body, exportAsFile, fileName, onExportSuccess, onExportFailed, account_id, alertExport } = request;
  const { signal, onDownloadProgress } = request;
  // The request itself is handed over as the overrides, since it may carry its own `token` and
  // `baseUrl`.
  const { baseUrl, token } = getConfig(request);
  // The "?" is always there, so each parameter is simply appended. An account "a b" with an alert
  // export ends in `?account_id=a%20b&is_alert_export=true`.
  const url = [
    `${baseUrl}dashboard_apis/${exportAsFile ? 'export' : 'fetch'}?`,
    account_id ? `account_id=${encodeURIComponent(account_id)}` : '',
    alertExport ? '&is_alert_export=true' : '',
  ].join('');

  if (!exportAsFile) return httpPost<ResponseEnvelope>(url, { token, body, signal, onDownloadProgress });
  await downloadXlsxAndShare(url, { token, body, fileName, onExportSuccess, onExportFailed });
  return undefined;
}
