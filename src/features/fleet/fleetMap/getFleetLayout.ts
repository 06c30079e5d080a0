import type { OTVFlags } from '@/core/access/territory';
import { CARD_OVER_MAP } from '@/features/maps/geofences/cardOverMap';

/** Pixels that the fleet keeps from the edges and from what covers them. */
const MARGIN = 50;

/** Share of the page's height that the geofence sheet covers at rest, on the sale tab. */
const SHEET_SHARE = 0.26;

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
  const share = isOTVSelected ? 0 : SHEET_SHARE;
  const hasCard = hasGeofence && !isOTVSelected;
  const covered = hasCard ? CARD_OVER_MAP.bottom + CARD_OVER_MAP.height : share * height;
  return {
    top,
    bottom: hasCard ? covered : (`${share * 100}%` as const),
    insets: { top: top + MARGIN, bottom: covered + MARGIN, left: MARGIN, right: MARGIN },
  };
}
