import { getConfig } from '@/core/config/configStore';
import { latest } from '@/core/store/workers';
import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';
import { sendSocExport, sendSocExportFailed, sendSocExportSucess } from './export';

/** An export never throws: only its callbacks tell how it went. */
export const sendSocExportWorker = latest(sendSocExport, ({ filters, vehiclePlate }, { dispatch }) =>
  fetchDashboardData({
    body: filters,
    exportAsFile: true,
    fileName: `charging_sessions-${vehiclePlate}`,
    account_id: getConfig().accountId ?? undefined,
    onExportSuccess: () => dispatch(sendSocExportSucess()),
    onExportFailed: () => dispatch(sendSocExportFailed()),
  }),
);
