import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { AlertLog } from '@/core/records/alert';
import { getEntityDetailsAPI } from '@/features/data/entity/api/entityDetails';

type Answer = ResponseEnvelope<(AlertLog & { _id?: string })[]>;

/** Without an answer it may have been recorded all the same: then the alert's own record has it. */
async function findRecorded(alertId: string, value: number | null): Promise<Answer | undefined> {
  const { result } = await getEntityDetailsAPI({ entityType: 'alert_log', entityId: alertId });
  const alert = result?.entity_details;
  const isRecorded = alert && (alert.actual_filling?.value ?? null) === value;
  return isRecorded ? { status: { code: 200 }, result: [alert] } : undefined;
}

/** Records what was really filled in at an alert, or deletes that record. Gives nothing when it didn't work. */
export async function addFillingLog(
  alertId: string | undefined,
  value: number | string,
  isDeleted = false,
  { is_authentic = false } = {},
): Promise<Answer | undefined> {
  const amount = Number.parseFloat(String(value));
  if (!alertId || (!amount && !isDeleted)) return undefined;
  const body = { value: isDeleted ? null : amount, ...(is_authentic && { is_authentic }) };
  const answer = await postOwn<Answer>(`fuel/${encodeURIComponent(alertId)}/actual_filling/update`, body, {
    without: 'account',
    takesRefusal: true,
  })
    .catch(() => findRecorded(alertId, body.value))
    .catch(() => undefined);
  return isSuccess(answer) ? answer : undefined;
}
