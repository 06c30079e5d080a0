import { getConfig } from '@/core/config/configStore';
import { isOrtexBuild } from '@/core/env/variants';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { flag, ifAny, withQuery } from '@/core/http/query';

export interface TrackingLink {
  vid: string;
  plate?: string;
  /** The page that shows the vehicle to anybody, until the link expires. */
  tracking_url: string;
  /** Added from the vehicle's record. */
  tag?: string;
}

interface LinkRequest {
  /** Seconds. */
  expiry: number;
  vehicleIds: readonly string[];
}

/** As it is, this address answers with a spreadsheet. */
export const getLinksExportUrl = ({ expiry, vehicleIds }: LinkRequest) =>
  withQuery(`${getConfig().baseUrl}vehicle/live_tracking_url/get`, {
    expiry,
    is_rudvalen: flag(isOrtexBuild),
    vids: ifAny(vehicleIds),
  });

/** Nothing when the back end gives no links. Only an account that has the two territory tabs names its tab. */
export async function getLiveTrackingUrlsAPI(
  request: LinkRequest,
  { isOTVAvailable, isOTVSelected }: { isOTVAvailable: boolean; isOTVSelected: boolean },
) {
  const { token, accountId } = getConfig();
  const url = withQuery(getLinksExportUrl(request), {
    export: false,
    get_otv_vehicles: flag(isOTVSelected),
    otv_tab: isOTVAvailable ? isOTVSelected : undefined,
  });
  return (await httpGet<ResponseEnvelope<{ urls?: TrackingLink[] }>>(url, { token, accountId }))?.result
    ?.urls;
}
