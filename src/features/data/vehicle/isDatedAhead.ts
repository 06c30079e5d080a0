const DAY = 86_400_000;

/** A tracker's clock can be years ahead, and no true fix would ever be newer. A day's grace allows for the phone's clock. */
export const isDatedAhead = (timestamp: number | undefined) => (timestamp ?? 0) > Date.now() + DAY;
