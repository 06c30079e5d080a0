import { endOfDay, startOfDay } from 'date-fns';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useIsCeAccount, useIsEvAccount, useOwnAccountValue } from '@/core/store/selectors';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuelOf } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { exportUtilization } from '../api/exportUtilization';
import { getUtilizationQueryForExport } from '../queries/totals';
import { readSpecFacts } from '../totals';
import { getSheetTitles } from '../utilizationSheet';
import { useReportScope } from './useReportScope';

/** The sheet covers the whole days of the period, as the tab does. */
export function useExportUtilizationQuery() {
  const { t } = useTranslation();
  const store = useStore<AppState>();
  const { accountId, vehicleIds, startTime, endTime } = useReportScope();
  const period = { startTime: startOfDay(startTime).getTime(), endTime: endOfDay(endTime).getTime() };
  const isEvAccount = useIsEvAccount();
  const isCeAccount = useIsCeAccount();
  const accountType = useOwnAccountValue('config.ui.account_type') || undefined;
  const formatter = useUnitsWithDecimals();
  const { getCalculatedEvEfficiency } = useGetCalculatedEvEfficiency(true);
  const fuelOf = useVehicleFuelOf();

  const exportFileHandlerUtilization = () =>
    exportUtilization(
      getUtilizationQueryForExport({ ...period, currentAccountId: accountId, vehicleIds }),
      getSheetTitles(isEvAccount, t),
      {
        period,
        isCeAccount,
        formatter,
        getEfficiency: getCalculatedEvEfficiency,
        specOf: ({ spec_id = '' }) =>
          readSpecFacts(store.getState().specs?.hashedSpecs?.[spec_id], accountType),
        fuelOf: ({ vehicle_id, spec_id }) => fuelOf({ vehicleId: vehicle_id, specId: spec_id }),
      },
    );
  return { exportFileHandlerUtilization };
}
