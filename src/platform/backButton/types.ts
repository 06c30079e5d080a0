export interface BackButton {
  /** The phone's back button does this, instead of leaving the screen, until the returned function is called. */
  onBackButton(listener: () => void): () => void;
}
