/** The text of a value that a query can carry; nothing for blank texts, empty lists and whatever isn't a plain value. */
function toQueryText(value: unknown): string | undefined {
  if (typeof value === 'string') return value.trim() ? value : undefined;
  if (typeof value === 'number') return Number.isFinite(value) ? String(value) : undefined;
  if (typeof value === 'boolean') return String(value);
  if (Array.isArray(value)) return value.length > 0 ? value.join(',') : undefined;
  return undefined;
}

/** Sets a query parameter when its value is usable and leaves the URL alone when it isn't. */
export function addQueryParams(url: URL, key: string, value: unknown): void {
  const text = toQueryText(value);
  if (key && text !== undefined) url.searchParams.set(key.trim(), text);
}
