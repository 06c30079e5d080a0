import { Refusal } from './refusal';

/** Clients that add the account to an address that names one already send it twice; the last one counts. */
const REPEATABLE = new Set(['acc_id']);

/** The parameters of an address. Their list may begin with "&", but no parameter may lack its "=" or come twice. */
export function readQuery(url: string): Record<string, string> {
  const position = url.indexOf('?');
  const parts =
    position < 0
      ? []
      : url
          .slice(position + 1)
          .split('&')
          .filter(Boolean);
  if (parts.some((part) => !/^[^=]+=/.test(part))) throw new Refusal(400, 'malformed query');

  const query: Record<string, string> = {};
  for (const [name, value] of new URLSearchParams(parts.join('&'))) {
    if (name in query && !REPEATABLE.has(name)) throw new Refusal(400, `"${name}" is sent twice`);
    query[name] = value;
  }
  return query;
}
