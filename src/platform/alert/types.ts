interface AlertButton {
  text: string;
  /** An iPhone writes a destructive button in red, and sets the one that cancels apart. */
  style?: 'destructive' | 'cancel';
  onPress?: () => void;
}

/** Only its buttons close the alert, so there is at least one; Android shows three at most. */
export type ShowNativeAlert = (
  title: string,
  message: string,
  buttons: [AlertButton, ...AlertButton[]],
) => void;
