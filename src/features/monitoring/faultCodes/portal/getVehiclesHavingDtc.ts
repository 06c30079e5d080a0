/*
 * Asks for the vehicles that had a given code between two times. The request doubles as a set of
 * config overrides: it decides which account `getConfig` yields, and it is handed on to `getOwn`
 * as well. That account is sent as `accounts_with_access` unless the caller turns this off.
 */
import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import { flag } from '@/core/http/query';

interface Request extends ConfigOverrides {
  code?: string;
  startTime: number;
  endTime: number;
  accountsWithAccess?: boolean;
  readFromSecondary?: boolean;
}

export async function getVehiclesHavingDtcAPI(request: Request, signal?: AbortSignal) {
  const { code = '', startTime, endTime, accountsWithAccess = true, readFromSecondary = true } = request;
  const { accountId } = getConfig(request);
  return getOwn<ResponseEnvelope<unknown[]>>(
    pathOf`aggregation/${code}/${startTime}/${endTime}/vehicles?`,
    {
      accounts_with_access: accountsWithAccess ? accountId : undefined,
      __read_from_secondary: flag(readFromSecondary),
    },
    { as: request, signal },
  );
}
