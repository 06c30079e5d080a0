export type QueryValue = string | number | boolean | null | undefined;

/**
 * Appends parameters to a URL in the given order, each value encoded once. Absent and null values are left out,
 * an empty text is sent as an empty value.
 */
export function withQuery(url: string, parameters: Record<string, QueryValue>): string {
  const query = Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
}
