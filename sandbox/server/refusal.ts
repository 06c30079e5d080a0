/** A request that no correct client sends. It gets an HTTP error and a line in the log. */
export class Refusal extends Error {
  constructor(
    readonly httpStatus: number,
    reason: string,
  ) {
    super(reason);
  }
}
