import { useState } from 'react';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { showSnackbar } from '@/ui/controls/snackbar';
import type { ExportResult } from '../api/exportResult';
import { exportHubReportFile, exportHubStoppageReportFile, exportOdoReportFile } from '../api/reportFiles';
import type { ExportFormat } from '../types';
import { useExportUtilizationQuery } from './useExportUtilizationQuery';
import { PAGE_SIZE } from './usePagedReport';
import { useReportScope } from './useReportScope';

/** One export handler for each report. None of them throws: each tells the user itself what went wrong. */
export function useExportHook() {
  const { t } = useTranslation();
  const [downloading, setDownloading] = useState(false);
  const [exportFormat, setExportFormat] = useState<ExportFormat>('excel');
  const { accountId, startTime, endTime, vehicleIds } = useReportScope();
  const hubId = useStateAtPath('filters.hubIds') ?? undefined;
  const paging = useStateAtPath('vehicle.hubReport.paging');
  const usExport = useIsAmericanApi();
  const { exportFileHandlerUtilization } = useExportUtilizationQuery();

  const scope = { accountId, start: startTime, end: endTime, vehicleIds };
  // The back end is told the last page of the hub-to-hub list with both files about hubs.
  const hubOptions = {
    ...scope,
    psize: paging?.psize || PAGE_SIZE,
    pnum: paging?.pnum || 1,
    pdf: exportFormat === 'pdf',
  };

  const handle = (makeFile: () => Promise<ExportResult | undefined>) => async () => {
    setDownloading(true);
    const result = await makeFile();
    setDownloading(false);
    if (result === 'error') showSnackbar(t('something went wrong'));
  };

  return {
    downloading,
    exportFormat,
    setExportToExcel: () => setExportFormat('excel'),
    setExportToPdf: () => setExportFormat('pdf'),
    exportFileHandler: handle(exportFileHandlerUtilization),
    exportFileHandlerH2H: handle(() => exportHubReportFile(hubOptions)),
    exportFileHandlerOdo: handle(() => exportOdoReportFile({ ...scope, usExport })),
    exportFileHandlerStoppage: handle(() => exportHubStoppageReportFile({ ...hubOptions, hubId })),
  };
}
