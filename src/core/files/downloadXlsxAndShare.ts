/*
 * Fetches a workbook, widens its columns, saves it and opens the share sheet, in that order, so a
 * step that fails leaves the later ones undone. A failure of these steps ends in a callback, not
 * in a rejected promise.
 */
import { format } from 'date-fns';
import { downloadFile } from '@/core/http/downloadFile';
import { getCommonHeaders } from '@/core/http/headers';
import { saveFile, shareFile } from '@/platform/files';
import { isShareDismissed } from './isShareDismissed';
import { widenColumns } from './widenColumns';

interface ExportOptions {
  token?: string | null;
  accountId?: string | null;
  body?: object;
  /** The time of the download follows it without a separator. */
  fileName?: string;
  /**
   * When set, neither the POST method nor `body` is passed on.
   */
  isGetRequest?: boolean;
  onExportSuccess?: () => void;
  onExportFailed?: () => void;
}

/**
 * An empty name counts as none and gives `sheet-` with the epoch milliseconds.
 */
const nameFile = (name?: string) =>
  `${name ? name + format(Date.now(), 'dd-MM-yyyy-HH:mm:ss') : `sheet-${Date.now()}`}.xlsx`;

async function exportWorkbook(url: string, options: ExportOptions): Promise<void> {
  const { token, accountId, body = {}, fileName, isGetRequest } = options;
  // Drops `payments-enabled`; the remaining headers are spread last below, so they win over the
  // two defaults.
  const { 'payments-enabled': _, ...headers } = getCommonHeaders();
  const { data } = await downloadFile<ArrayBuffer>(url, {
    token,
    accountId,
    ...(!isGetRequest && { method: 'POST', body }),
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
    responseType: 'arraybuffer',
    save: false,
  });
  // Widening throws on a workbook without rows, and it runs before `saveFile`, so no empty file is
  // left behind.
  await shareFile(await saveFile(nameFile(fileName), await widenColumns(new Uint8Array(data))));
}

/** Keeps the back end's workbook among the downloads and offers to share it. Only the callbacks tell how it went. */
export const downloadXlsxAndShare = (url: string, options: ExportOptions): Promise<void> =>
  exportWorkbook(url, options).then(
    () => options.onExportSuccess?.(),
    (failure: unknown) => (isShareDismissed(failure) ? options.onExportSuccess : options.onExportFailed)?.(),
  );
