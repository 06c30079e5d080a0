/**
 * Milliseconds after which a request counts as failed. Saves have that limit, and reads whose wait locks a person in: all
 * others may take as long as they need.
 */
export const WAIT_LIMIT = 30_000;
export const LOGOUT_LIMIT = 10_000;
/** Of a file without a byte coming: the back end makes a large report before it sends the first one. */
export const SILENCE_LIMIT = 300_000;
