import { fail } from './envelope';

/** A request that no correct client sends. It gets an HTTP error, or the answer given, and a line in the log. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    reason: string,
    readonly answer = fail(statusCode, reason),
  ) {
    super(reason);
  }
}
