/**
 * Milliseconds after which a request counts as failed. Saves have that limit, and reads whose wait locks a person in: all
 * others may take as long as they need.
 */
export const WAIT_LIMIT = 30_000;
export const LOGOUT_LIMIT = 10_000;
