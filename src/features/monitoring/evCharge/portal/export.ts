import { casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import type { DashboardQuery } from '@/features/services/dashboardQuery/types';
import type { SocState } from '../state/soc';

export const sendSocExport = flatAction(
  'soc/SEND_SOC_EXPORT',
  (filters: DashboardQuery, vehiclePlate: string) => ({ filters, vehiclePlate }),
);
export const sendSocExportSucess = flatAction('soc/SEND_EXPORT_SUCCESS');
export const sendSocExportFailed = flatAction('soc/SEND_EXPORT_FAILED');

const on = casesOf<SocState>();

export const portalCases = [
  on(sendSocExport, () => ({ isLoading: true })),
  on(sendSocExportSucess, () => ({ isLoading: false })),
  on(sendSocExportFailed, () => ({ isLoading: false })),
];
