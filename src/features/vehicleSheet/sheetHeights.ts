/** Where the sheet rests: "large" under the map, "small" under the other tabs. */
export const sheetHeights = { small: 100, large: 200, hidden: 0 } as const;
