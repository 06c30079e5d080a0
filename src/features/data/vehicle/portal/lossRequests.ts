import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import type { QueryParameters, QueryRow, QueryTemplate } from '@/features/services/dashboardQuery/types';
import { requireParameters } from '../api/requireParameters';

/** A refusal fails: it must not read as "nothing was lost". */
export const queryLosses = async <Row = QueryRow>(
  query: QueryTemplate,
  parameters: QueryParameters,
  signal?: AbortSignal,
) => requireSuccess(await runDashboardQuery<Row>(query, parameters, [], { signal })).result;

/** The fuel that regenerations of the particulate filter burnt. */
export async function getExcessFuelConsumedData(
  { vid, start = 0, end = 0 }: { vid: string; start?: number; end?: number },
  signal?: AbortSignal,
) {
  requireParameters('vid , start , end', vid, start, end);
  return getOwn<ResponseEnvelope<{ excess_fuel_consumed?: number | string }>>(
    pathOf`dpf/regen_instance/excess_fuel/${vid}/${start}/${end}`,
    {},
    { without: 'session', signal },
  );
}

/** The fault codes and health findings that were active in a period of bad health. */
export async function getLossAlertActiveDtcsAlgos({ id }: { id?: string }, signal?: AbortSignal) {
  if (!id) throw new Error('id is not defined');
  // The back end knows this path with its second slash.
  return getOwn<ResponseEnvelope<QueryRow[]>>(
    pathOf`/streaming/loss_alert/${id}/active_dtcs_algos`,
    {},
    { without: 'account', signal },
  );
}
