/** Milliseconds for an answer: in a cab with a poor connection a request may neither end nor fail. */
export const PATIENCE = 30_000;
