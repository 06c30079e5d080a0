import { getConfig } from '@/core/config/configStore';
import { isOrtexBuild } from '@/core/env/variants';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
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

const PATH = 'vehicle/live_tracking_url/get';

const toParameters = ({ expiry, vehicleIds }: LinkRequest) => ({
  expiry,
  is_rudvalen: flag(isOrtexBuild),
  vids: ifAny(vehicleIds),
});

/** As it is, this address answers with a spreadsheet. */
export const getLinksExportUrl = (request: LinkRequest) =>
  withQuery(getConfig().baseUrl + PATH, toParameters(request));

/** Nothing when the back end gives no links. Only an account that has the two territory tabs names its tab. */
export async function getLiveTrackingUrlsAPI(
  request: LinkRequest,
  { isOTVAvailable, isOTVSelected }: { isOTVAvailable: boolean; isOTVSelected: boolean },
) {
  const query = {
    ...toParameters(request),
    export: false,
    get_otv_vehicles: flag(isOTVSelected),
    otv_tab: isOTVAvailable ? isOTVSelected : undefined,
  };
  return (await getOwn<ResponseEnvelope<{ urls?: TrackingLink[] }>>(PATH, query)).result?.urls;
}
