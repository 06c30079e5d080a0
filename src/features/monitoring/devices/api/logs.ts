/*
 * Reads the raw messages of one device and the attach and detach events between two times. Both
 * requests go through `read`, and both lists through `dropNulls`, since the back end may send null
 * rows. Raw logs keep the rest of the answer, such as the key of the last row, while the other
 * call returns the bare list.
 */
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { pathOf } from '@/core/http/pathOf';
import { flag, ifAny, ifSet } from '@/core/http/query';
import type { AttachDetachLog, AttachDetachOptions, RawLogOptions, RawLogRecord } from '../types';
import { read } from './read';

interface RawLogsAnswer extends ResponseEnvelope {
  logs?: (RawLogRecord | null)[] | null;
  last_evaluated_key?: { t?: number | null } | null;
}

export async function getIdeviceRawLogsAPI(options: RawLogOptions) {
  const { imei, psize = 50, multiSource = true, types } = options;
  // The function is async, so a missing IMEI shows up as a rejected promise, before any request is
  // made.
  if (!imei) throw new Error('Please provide correct imei');
  // Decides which of the two `types` entries below is filled: 'o' goes into the last one, `['o',
  // 'g']` into the earlier one. The query is a list of pairs because an object could not hold the
  // same key twice.
  const isOneType = typeof types === 'string';
  const answer = await read<RawLogsAnswer>(pathOf`idevice/logsV2/${imei}`, options, [
    ['psize', ifSet(psize)],
    ['pnum', ifSet(options.pnum)],
    ['fetch_result_from_multiple_sources', flag(multiSource)],
    ['from', ifSet(options.from)],
    ['until', ifSet(options.until)],
    ['types', isOneType ? undefined : ifAny(types)],
    ['topic', ifAny(options.topics)],
    ['last_evaluated_key', ifSet(options.lastEvaluatedKey)],
    ['last_t', ifSet(options.last_t)],
    ['types', isOneType ? types : undefined],
  ]);
  return { ...answer, logs: dropNulls(answer.logs) };
}

export async function getAttachDetachLogsAPI(options: AttachDetachOptions) {
  const { result } = await read<ResponseEnvelope<{ logs?: (AttachDetachLog | null)[] | null } | null>>(
    pathOf`idevice_attach_detach_logs/${options.startTime}/${options.endTime}`,
    options,
    {
      vehicle_ids: ifAny(options.vehicleIds),
      account_ids: ifAny(options.accountIds),
      idevice_ids: ifAny(options.iDeviceIds),
      only_vehicle: true,
    },
  );
  // `result` itself may be null, hence the optional chaining.
  return dropNulls(result?.logs);
}
