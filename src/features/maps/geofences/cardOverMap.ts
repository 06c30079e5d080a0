/** Where a geofence's card lies at a map's lower edge, in pixels. Whatever else stands on the map keeps above it. */
export const CARD_OVER_MAP = { bottom: 5, height: 130 };
