/** Milliseconds by which a position may lie ahead of the phone's clock, which can be slow itself. */
const GRACE = {
  /** Nothing but live positions tells where the vehicle is now. */
  live: 86_400_000,
  /** A record that is fetched anew tells it as well. */
  held: 5 * 60_000,
};

/** Whether a tracker's clock was ahead, by hours or by years: for as long, no true position would be newer. */
export const isDatedAhead = (timestamp: number | undefined, kind: keyof typeof GRACE = 'live') =>
  (timestamp ?? 0) > Date.now() + GRACE[kind];
