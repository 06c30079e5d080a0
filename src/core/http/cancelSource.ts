let controller = new AbortController();

/** Ties every request to the session: a logout ends all that are under way, later ones are not affected. */
export const cancelTokenSource = {
  /** The signal for a request that starts now. */
  get signal(): AbortSignal {
    return controller.signal;
  },
  cancel(reason: string): void {
    const ended = controller;
    controller = new AbortController();
    ended.abort(reason);
  },
};
