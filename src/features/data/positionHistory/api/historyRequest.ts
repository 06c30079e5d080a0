import { pathOf } from '@/core/http/pathOf';
import type { TimeRange } from '../types';
import type { HistoryOptions } from './historyRecord';

export const historyPathOf = (options: HistoryOptions, { startTime, endTime }: TimeRange) =>
  pathOf`vehicle/${options.vid}/history/${startTime}/${endTime}`;
