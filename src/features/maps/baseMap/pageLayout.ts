import { sheetHeights } from '@/features/shared/bottomSheet/sheetHeights';
import type { Insets } from '@/platform/map/types';

/** Share of the page's height that lies below the info windows. */
const BELOW_INFO_WINDOW = 0.62;
export const INFO_WINDOW_BOTTOM = `${BELOW_INFO_WINDOW * 100}%` as const;

/** From an info window's lower edge to the middle of the marker under it. */
const MARKER_ROOM = 34;
const MARGIN = 10;

/** Keeps the map's middle, where the vehicle stands, just under the info window and clear of the sheet. */
export function getPageInsets(pageHeight: number): Insets {
  const middle = pageHeight * (1 - BELOW_INFO_WINDOW) + MARKER_ROOM;
  const reach = Math.max(
    MARGIN,
    Math.min(middle - MARGIN, pageHeight - sheetHeights.large - MARGIN - middle),
  );
  return { top: middle - reach, bottom: pageHeight - middle - reach, left: MARGIN, right: MARGIN };
}
