import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';
import type { Reading } from '../types';

/** A GET in the current account; an answer that refuses is thrown. */
export async function read<Answer>(path: string, options: Reading, query: Parameters<typeof withQuery>[1]) {
  const { baseUrl, token, accountId } = getConfig(options);
  const url = withQuery(`${baseUrl}${path}?`, query);
  return requireSuccess(await httpGet<Answer>(url, { token, accountId, signal: options.signal }));
}
