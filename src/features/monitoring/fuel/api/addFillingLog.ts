import { getConfig } from '@/core/config/configStore';
import { isSuccess, type ResponseEnvelope } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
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
  const { baseUrl, token } = getConfig();
  const url = `${baseUrl}fuel/${encodeURIComponent(alertId)}/actual_filling/update?`;
  const body = { value: isDeleted ? null : amount, ...(is_authentic && { is_authentic }) };
  const answer = await httpPost<Answer>(url, { token, body }).catch(() => undefined);
  return isSuccess(answer) ? answer : undefined;
}
