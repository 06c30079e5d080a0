import { getConfig } from '@/core/config/configStore';

/** Saves all geofences as a workbook and offers to share it; rejects when that fails. */
export async function exportGeofences(): Promise<void> {
  const { baseUrl, token, accountId } = getConfig();
  // The list's header loads with the app, and the workbook code needn't.
  const { downloadXlsxAndShare } = await import('@/core/files/downloadXlsxAndShare');
  await downloadXlsxAndShare(`${baseUrl}geofence/exportV2?status=*&query=*`, {
    token,
    accountId,
    fileName: 'geofence-list',
    isGetRequest: true,
    onExportFailed() {
      throw new Error('The geofences could not be exported.');
    },
  });
}
