import { getOwn } from '@/core/http/getOwn';
import type { withQuery } from '@/core/http/query';
import type { Reading } from '../types';

/** A GET in the current account; an answer that refuses is thrown. */
export async function read<Answer>(path: string, options: Reading, query: Parameters<typeof withQuery>[1]) {
  return getOwn<Answer>(`${path}?`, query, { as: options, signal: options.signal });
}
