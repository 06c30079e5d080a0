/** Milliseconds by which a position may lie ahead of the phone's clock, which can be slow itself. */
const GRACE = {
  /** A live position that is refused has no substitute, so only a plainly wrong date counts. */
  live: 86_400_000,
  /** A held position, where the back end has just sent another to take its place. */
  held: 5 * 60_000,
};

/**
 * Whether a position is dated in the future, by a tracker whose clock was wrong. Until that time comes, no true one
 * would count as newer.
 */
export const isDatedAhead = (timestamp: number | undefined, kind: keyof typeof GRACE = 'live') =>
  (timestamp ?? 0) > Date.now() + GRACE[kind];
