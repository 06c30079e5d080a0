/** Where `npm run dev` listens. An Android phone reaches it after `adb reverse tcp:9393 tcp:9393`. */
export const INSPECTOR_URL = 'ws://localhost:9393/inspector';

/** One message to the inspector. The connection is plain, so none has room for a header, a body or a payload. */
export type Report =
  | { type: 'hello'; name: string; device: string; clientId: string }
  /** The status is 0 when no answer came; the duration is in milliseconds. */
  | { type: 'request'; method: string; url: string; status: number; duration: number }
  | { type: 'action'; name: string }
  | { type: 'appState'; state: string }
  | { type: 'error'; message: string; stack: string }
  /** The line of our sources that the last error came from. */
  | { type: 'source'; file: string; line: number; column: number };
