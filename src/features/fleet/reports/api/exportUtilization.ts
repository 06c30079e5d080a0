/*
 * Fetches the utilization rows, turns them into a workbook and opens the share dialog on it.
 * exportUtilization reports each outcome as an ExportResult instead of throwing, so a failure in
 * fetching, writing or sharing ends in toExportResult.
 */
import { writeWorkbook } from '@/core/files/writeWorkbook';
import { dropNulls } from '@/core/http/dropNulls';
import { requireSuccess } from '@/core/http/envelope';
import { failWhenSilent } from '@/core/http/failWhenSilent';
import { fetchDashboardData } from '@/features/services/dashboardQuery/fetchDashboardData';
import type { DashboardQuery } from '@/features/services/dashboardQuery/types';
import { saveFile, shareFile } from '@/platform/files';
import type { UtilizationExportRow } from '../types';
import {
  emptyRow,
  getObjectForSheetRow,
  getUtilizationReportName,
  type SheetFacts,
} from '../utilizationSheet';
import { type ExportResult, toExportResult } from './exportResult';

export async function shareJSONAsExcel(rows: Record<string, string>[], titles: string[], fileName: string) {
  // Cells are placed by position, not by key: the titles must stand in the order in which the row
  // objects list their keys.
  const workbook = writeWorkbook(fileName, [titles, ...rows.map(Object.values)]);
  await shareFile(await saveFile(`${fileName}.xlsx`, workbook));
}

/** The one report whose file is made on the phone. */
export async function exportUtilization(
  body: DashboardQuery,
  titles: string[],
  facts: SheetFacts,
): Promise<ExportResult> {
  try {
    const answer = await failWhenSilent((watch) =>
      fetchDashboardData<UtilizationExportRow>({ body, ...watch }),
    );
    const { result } = requireSuccess(answer);
    // An answer without output still gives a file, with the titles and the closing emptyRow.
    const rows = (dropNulls(result?.output) ?? []).map((row) => getObjectForSheetRow(row, facts));
    await shareJSONAsExcel([...rows, emptyRow], titles, getUtilizationReportName());
    return 'successful';
  } catch (failure) {
    return toExportResult(failure);
  }
}
