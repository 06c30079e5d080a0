import { dropNulls } from '@/core/http/dropNulls';
import { executeJobAPI } from '@/core/shared/executeJob';
import { buildDashboardQuery } from './buildDashboardQuery';
import { fetchDashboardData } from './fetchDashboardData';
import type { DashboardAnswer, QueryParameters, QueryRow, QueryTemplate, RunOptions } from './types';

/**
 * Fills a template and fetches it, exports it as a file or hands it to a job. It resolves with nothing after an
 * export, and without a request while the select is not known.
 */
export async function runDashboardQuery<Row = QueryRow>(
  template: QueryTemplate,
  parameters?: QueryParameters,
  groupBy?: readonly string[],
  options?: RunOptions,
): Promise<DashboardAnswer<Row> | undefined>;
export async function runDashboardQuery(
  template: QueryTemplate,
  parameters: QueryParameters = {},
  groupBy: readonly string[] = [],
  { isJobExport, jobParams, ...options }: RunOptions = {},
): Promise<unknown> {
  const body = buildDashboardQuery(template, parameters, groupBy);
  if (isJobExport && jobParams?.tag) {
    return executeJobAPI({ body: { tag: jobParams.tag, input: { ...body, ...jobParams } } });
  }
  if (!body.select) return undefined;
  const { onExportSuccess, onExportFailed } = parameters;
  const answer = await fetchDashboardData({ ...options, body, onExportSuccess, onExportFailed });
  const result = answer?.result;
  // Null stands in the place of a row whose record is gone.
  if (result?.output) result.output = dropNulls(result.output);
  return answer;
}
