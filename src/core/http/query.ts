type Plain = string | number | boolean;

/** A text whose commas are encoded too, for the few keys of which the back end wants that. */
interface Opaque {
  opaque: string;
}

export type QueryValue = Plain | readonly Plain[] | Opaque | null | undefined;

/** Parameters as a list can name a key more than once. */
export type QueryEntry = readonly [name: string, value: QueryValue];

/** The back end splits values at commas before it decodes them, so commas stay as they are. */
const encode = (value: Plain | readonly Plain[] | Opaque) =>
  typeof value === 'object' && 'opaque' in value
    ? encodeURIComponent(value.opaque)
    : encodeURIComponent(String(value)).replaceAll('%2C', ',');

/**
 * Appends parameters to a URL in the given order, each name and value encoded once. Absent and null values are left
 * out, an empty text is sent as an empty value, and a list as its items between commas.
 */
export function withQuery(url: string, parameters: Record<string, QueryValue> | QueryEntry[]): string {
  const query = (Array.isArray(parameters) ? parameters : Object.entries(parameters))
    .flatMap(([name, value]) =>
      value === undefined || value === null ? [] : `${encodeURIComponent(name)}=${encode(value)}`,
    )
    .join('&');
  if (!query) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
}

/** Leaves out false, 0 and the empty text as well. */
export const ifSet = (value: QueryValue): QueryValue => value || undefined;

/** Leaves out an empty list or text. */
export const ifAny = (value: string | readonly Plain[] | null | undefined): QueryValue =>
  value?.length ? value : undefined;

/** "true" for whatever is set; otherwise the key is left out. */
export const flag = (value: unknown): QueryValue => (value ? true : undefined);

/** As `ifAny`, with the commas encoded. */
export const fullyEncoded = (value: string | readonly Plain[] | null | undefined): QueryValue =>
  value?.length ? { opaque: String(value) } : undefined;
