const ARGUMENTS_AT_ONCE = 8192;

export function toBase64(bytes: Uint8Array): string {
  'worklet';
  let text = '';
  for (let start = 0; start < bytes.length; start += ARGUMENTS_AT_ONCE) {
    // Spreading the bytes would walk them by an iterator, at several times the cost.
    text += Reflect.apply(String.fromCharCode, undefined, bytes.subarray(start, start + ARGUMENTS_AT_ONCE));
  }
  // By its bare name a worklet would capture the logic thread's function.
  return globalThis.btoa(text);
}

export const fromBase64 = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
