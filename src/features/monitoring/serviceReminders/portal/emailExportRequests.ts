import { getConfig } from '@/core/config/configStore';
import { NoAnswerError, type ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';

/** Gives the id of the job that the address starts. It must lie below the base URL: the request carries the token. */
export async function emailExportJobAPI(url: string): Promise<string> {
  if (!url.startsWith(getConfig().baseUrl))
    throw new Error('An export can be asked only of our own back end.');
  const answer = await httpGet<ResponseEnvelope<{ id?: string | null }[] | null>>(url);
  const jobId = answer?.result?.[0]?.id;
  if (!jobId) throw answer || new NoAnswerError();
  return jobId;
}
