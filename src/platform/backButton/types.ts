export interface BackButton {
  /**
   * The phone's back key asks the listener, the newest first, until the returned function is called. One that answers
   * false declines the press, which then goes to the next and at last leaves the screen.
   */
  onBackButton(listener: () => unknown): () => void;
  /** What a press does that no listener took. Phones need none: there the navigation hears the key itself. */
  onDeclinedBackButton(goBack: () => void): () => void;
}
