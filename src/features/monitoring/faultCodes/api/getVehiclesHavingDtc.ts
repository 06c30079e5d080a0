import { type ConfigOverrides, getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import { flag, withQuery } from '@/core/http/query';

interface Request extends ConfigOverrides {
  code?: string;
  startTime: number;
  endTime: number;
  accountsWithAccess?: boolean;
  readFromSecondary?: boolean;
}

export async function getVehiclesHavingDtcAPI(request: Request, signal?: AbortSignal) {
  const { code = '', startTime, endTime, accountsWithAccess = true, readFromSecondary = true } = request;
  const { baseUrl, token, accountId } = getConfig(request);
  const url = withQuery(baseUrl + pathOf`aggregation/${code}/${startTime}/${endTime}/vehicles?`, {
    accounts_with_access: accountsWithAccess ? accountId : undefined,
    __read_from_secondary: flag(readFromSecondary),
  });
  return requireSuccess(await httpGet<ResponseEnvelope<unknown[]>>(url, { token, accountId, signal }));
}
