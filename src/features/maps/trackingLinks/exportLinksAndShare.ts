import type { Dispatch } from '@reduxjs/toolkit';
import { format } from 'date-fns';
import { getConfig } from '@/core/config/configStore';
import { isCancelled } from '@/core/http/client';
import { downloadFile } from '@/core/http/downloadFile';
import { toSecureUrl } from '@/core/http/toSecureUrl';
import { setVehicleExportReportLoader } from '@/features/data/vehicle/state/actions/reports';
import i18n from '@/i18n';
import { share } from '@/platform/sharing';
import { showSnackbar } from '@/ui/controls/snackbar';

/** The name that the back end suggests, or else one by the time; either way no path. */
export function getExportName(disposition: string, now: Date): string {
  const [, quoted, bare] = /filename=\s*(?:"([^"]*)"|([^;]*))/.exec(disposition) ?? [];
  const suggested =
    disposition.includes('inline') && (quoted ?? bare)?.replace(/['"]/g, '').split('.xlsx')[0];
  const name = suggested || `Exported Links-${format(now, 'MMM dd yyyy-HH_m_s')}`;
  return `${name.replace(':', '_').replace(/[/\\]/g, '-')}.xlsx`;
}

async function downloadAndShare(url: string): Promise<void> {
  const { token, accountId } = getConfig();
  const { data, headers } = await downloadFile<ArrayBuffer>(toSecureUrl(url), {
    token,
    accountId,
    responseType: 'arraybuffer',
    save: false,
  });
  const name = getExportName(String(headers['content-disposition'] ?? ''), new Date());
  const file = { name, type: String(headers['content-type']), bytes: new Uint8Array(data) };
  await share({ title: 'Sharable Link', message: 'share', file });
}

/** Settles when all is over, however it went; a failure is told and leaves the popup as it was. */
export async function exportLinksAndShare(url: string, dispatch: Dispatch): Promise<void> {
  // The action flips the flag.
  dispatch(setVehicleExportReportLoader());
  await downloadAndShare(url).catch((failure: unknown) => {
    if (!isCancelled(failure)) showSnackbar(i18n.t('something went wrong'));
  });
  dispatch(setVehicleExportReportLoader());
}
