import type { OTVFlags } from '@/core/access/territory';

/** Pixels that the fleet keeps from the edges and from what covers them. */
const MARGIN = 50;

/** Shares of the page's height that the geofence sheet covers at rest, on the sale tab. */
export const SHEET_SHARES = { list: 0.26, chosen: 0.18 };

interface Situation {
  isOTVSelected: boolean;
  hasGeofence: boolean;
  /** Of the window. */
  height: number;
}

/** Where the buttons stand, under the search bars and over the sheet, and what that leaves of the map. */
export function getFleetLayout(
  { isOemAccount, isOemDealer }: OTVFlags,
  { isOTVSelected, hasGeofence, height }: Situation,
) {
  const top = isOemAccount ? 130 : isOemDealer ? 90 : 10;
  const covered = isOTVSelected ? 0 : SHEET_SHARES[hasGeofence ? 'chosen' : 'list'];
  return {
    top,
    bottom: `${covered * 100}%` as const,
    insets: { top: top + MARGIN, bottom: covered * height + MARGIN, left: MARGIN, right: MARGIN },
  };
}
