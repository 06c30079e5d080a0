/**
 * Milliseconds after which a request counts as failed. Saves have that limit, and reads whose wait locks a person in: all
 * others may take as long as they need.
 */
export const WAIT_LIMIT = 30_000;
export const LOGOUT_LIMIT = 10_000;
/** Without a byte coming. A large report or a long comparison is worked out before the back end sends the first one. */
export const SILENCE_LIMIT = 300_000;
