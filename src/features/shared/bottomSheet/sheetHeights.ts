/** Where the sheet rests: "large" under the map, "small" under the other tabs. */
export const sheetHeights = { small: 100, large: 200, hidden: 0 } as const;

/** The subscription strip above all screens takes its room from the sheet. */
export const getExpandedHeight = (isSmallDevice: boolean, hasStrip: boolean) =>
  (isSmallDevice ? 540 : 700) - (hasStrip ? 50 : 0);
