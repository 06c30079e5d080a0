import { getConfig } from '@/core/config/configStore';
import { pathOf } from '@/core/http/pathOf';
import type { TimeRange } from '../types';
import type { HistoryOptions } from './historyRecord';

export const historyUrlOf = (options: HistoryOptions, { startTime, endTime }: TimeRange) =>
  getConfig(options).baseUrl + pathOf`vehicle/${options.vid}/history/${startTime}/${endTime}`;

export function sessionOf(options: HistoryOptions) {
  const { token, accountId } = getConfig(options);
  return { token, accountId, signal: options.signal };
}
