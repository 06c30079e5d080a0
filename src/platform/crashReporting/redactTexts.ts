const isRecord = (value: object): value is Record<string, unknown> =>
  Object.getPrototypeOf(value) === Object.prototype;

/** A copy of plain data in which every text went through `redact`. */
export function redactTexts<Data>(data: Data, redact: (text: string) => string): Data;
export function redactTexts(data: unknown, redact: (text: string) => string): unknown {
  if (typeof data === 'string') return redact(data);
  if (Array.isArray(data)) return data.map((item) => redactTexts(item, redact));
  if (typeof data !== 'object' || data === null || !isRecord(data)) return data;
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, redactTexts(value, redact)]));
}
