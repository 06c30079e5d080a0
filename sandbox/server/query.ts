import { Refusal } from './refusal';

/**
 * The parameters of an address. Their list may begin with "&", but no parameter may lack its "=". One that comes more
 * than once becomes a list, which only a schema that expects it lets through.
 */
export function readQuery(url: string): Record<string, string | string[]> {
  const position = url.indexOf('?');
  const parts =
    position < 0
      ? []
      : url
          .slice(position + 1)
          .split('&')
          .filter(Boolean);
  if (parts.some((part) => !/^[^=]+=/.test(part))) throw new Refusal(400, 'malformed query');

  const query: Record<string, string | string[]> = {};
  for (const [name, value] of new URLSearchParams(parts.join('&'))) {
    const earlier = query[name];
    query[name] = earlier === undefined ? value : [earlier, value].flat();
  }
  return query;
}
