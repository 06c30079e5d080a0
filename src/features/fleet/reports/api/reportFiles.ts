/*
 * Downloads a report that the back end has made, then saves and shares it. Each exported function
 * describes its report as a path, a query and a name prefix; exportFile runs that description
 * through downloadAndShare and turns whatever is thrown into a result. The promise therefore
 * resolves to 'successful', 'cancelled', 'error' or, for an empty answer, undefined.
 */
import { format } from 'date-fns';
import { strFromU8 } from 'fflate';
import { getConfig } from '@/core/config/configStore';
import { downloadFile } from '@/core/http/downloadFile';
import { pathOf } from '@/core/http/pathOf';
import { toSecureUrl } from '@/core/http/toSecureUrl';
import { saveFile, shareFile } from '@/platform/files';
import { type ExportResult, toExportResult } from './exportResult';

interface ReportFileOptions {
  accountId?: string;
  start: number;
  end: number;
  vehicleIds?: readonly string[];
  pdf?: boolean;
  usExport?: boolean;
  psize?: number;
  pnum?: number;
  /**
   * Read by the stoppage report alone, which sends it as geofence_id.
   */
  hubId?: string;
}

/**
 * writeQuery leaves out empty values, so pdf: false isn't sent at all, and joins a list with
 * commas: ['1', '2'] becomes "1,2".
 */
type Query = Record<string, string | number | boolean | readonly string[] | null | undefined>;

interface ReportFile {
  path: string;
  query: Query;
  /** Of the file's name. */
  prefix: string;
}

/** How a workbook and a PDF begin. */
const FILE_SIGNATURE = /^(PK|%PDF)/;

/** The keys that have a value, each behind an "&": the back end has always been sent "?&". */
const writeQuery = (query: Query) =>
  Object.entries(query)
    .map(([key, value]) => [key, [value || []].flat().map(encodeURIComponent).join(',')])
    .map(([key, text]) => (text ? `&${key}=${text}` : ''))
    .join('');

/**
 * The options serve only to name the file here; what is asked for must already be in the path and
 * query.
 */
async function downloadAndShare({ path, query, prefix }: ReportFile, { start, pdf }: ReportFileOptions) {
  const { baseUrl, token } = getConfig();
  const url = toSecureUrl(`${baseUrl}${path}?${writeQuery(query)}`);
  const { data } = await downloadFile<ArrayBuffer>(url, { token, responseType: 'arraybuffer', save: false });
  const bytes = new Uint8Array(data);
  // Nothing is saved or shared, and the caller can tell this from an error.
  if (bytes.length === 0) return undefined;
  // A refusal has thrown before this line. What else isn't a workbook or a PDF, such as a proxy's error page, is an
  // error too.
  if (!FILE_SIGNATURE.test(strFromU8(bytes.subarray(0, 4), true))) return 'error';
  // Named after the start of the period, not the time of export; underscores stand where a time
  // has colons.
  const name = `${prefix}${format(start, 'MMM-d-yyyy-h_mm-aaa')}.${pdf ? 'pdf' : 'xlsx'}`;
  await shareFile(await saveFile(name, bytes));
  return 'successful';
}

const exportFile = (file: ReportFile, options: ReportFileOptions): Promise<ExportResult | undefined> =>
  downloadAndShare(file, options).catch(toExportResult);

/**
 * An empty accountId also falls back to the configured account, because of the ||.
 */
const scopeOf = ({ accountId, vehicleIds }: ReportFileOptions) => ({
  acc_id: accountId || getConfig().accountId,
  vehicles: vehicleIds,
});

/**
 * The keys are sent in the order written here. Without a hub, geofence_id is undefined and drops
 * out of the address.
 */
function hubQuery(options: ReportFileOptions, geofence_id?: string): Query {
  const { psize, pnum, start, end, pdf } = options;
  return { psize, pnum, start, end, ...scopeOf(options), geofence_id, pdf };
}

/**
 * The period is part of the path here. pdf is forced to false because the query never asks for
 * one, and the name must then end in xlsx.
 */
export const exportOdoReportFile = (options: ReportFileOptions) =>
  exportFile(
    {
      path: pathOf`reports/odometer/${options.start}/${options.end}/export`,
      query: { us_export: options.usExport, ...scopeOf(options), show_engine_hours: true },
      prefix: 'OdoReports',
    },
    { ...options, pdf: false },
  );

export const exportHubReportFile = (options: ReportFileOptions) =>
  exportFile({ path: 'reports/hub/exportV2', query: hubQuery(options), prefix: 'HubReports' }, options);

export const exportHubStoppageReportFile = (options: ReportFileOptions) =>
  exportFile(
    {
      path: 'reports/hubstoppage/exportV2',
      query: hubQuery(options, options.hubId),
      prefix: 'HubStoppageReports',
    },
    options,
  );
