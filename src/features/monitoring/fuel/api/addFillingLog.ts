import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { postOwn } from '@/core/http/postOwn';
import type { AlertLog } from '@/core/records/alert';

type Answer = ResponseEnvelope<(AlertLog & { _id?: string })[]>;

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
  }).catch(() => undefined);
  return isSuccess(answer) ? answer : undefined;
}
