import { useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import { getChargingSessionQuery } from '../chargingSessionQuery';

const getUtilizationReportName = (tag = '') => `CHARGING_SESSION-${tag}`;

/** Shares the period's sessions as a spreadsheet; `visible` while that runs. */
export function useExportChargingSessionHook() {
  const { t } = useTranslation();
  const accountId = useCurrentAccountIdInConfig();
  const vehicleId = useCurrentVehicleId();
  const tag = useVehicleValue('tag', vehicleId);
  const timeRange = useStateAtPath('soc.timeRange');
  const [visible, setVisible] = useState(false);

  async function exportFileHandler() {
    if (!timeRange || !accountId || !vehicleId) return;
    setVisible(true);
    await fetchDashboardData({
      body: getChargingSessionQuery({
        startTime: timeRange.start,
        endTime: timeRange.end,
        currentAccountId: [accountId],
        vehicleIds: [vehicleId],
      }),
      exportAsFile: true,
      fileName: getUtilizationReportName(tag),
      account_id: accountId,
      onExportSuccess: () => setVisible(false),
      onExportFailed: () => {
        setVisible(false);
        showSnackbar(t('Something went wrong'));
      },
    });
  }
  return { exportFileHandler, visible };
}
