export interface SmsCode {
  /** Waits for one text message that carries a code for this app; the returned function ends the wait. */
  onSmsMessage(listener: (message: string) => void): () => void;
}
