/*
 * Asks for one hop at a time and moves on to each redirect's location until an answer is no
 * redirect; withinLimit wraps the whole chain, not the single hops.
 */
import { withinLimit } from '@/core/http/withinLimit';
import { getOneHop } from '@/platform/urls';

/**
 * Counts requests: nine redirects and a final answer still pass, a tenth redirect fails.
 */
const MAX_HOPS = 10;

const isWebAddress = (url: URL) => url.protocol === 'https:' || url.protocol === 'http:';

async function followRedirects(link: string): Promise<string> {
  let url = new URL(link);
  for (let hop = 0; hop < MAX_HOPS; hop += 1) {
    if (!isWebAddress(url)) throw new Error('A link leads out of the web');
    const answer = await getOneHop(url.href);
    const isRedirect = Math.trunc(answer.status / 100) === 3;
    if (!isRedirect) {
      if (answer.status >= 400) throw new Error(`A link ends with status ${answer.status}`);
      return answer.url;
    }
    if (!answer.location) throw new Error('A redirect names no address');
    // A relative location is resolved against the address that gave it.
    url = new URL(answer.location, url);
  }
  throw new Error('A link has too many redirects');
}

/** The address at the end of a short link's redirects. */
export const geturl = (link: string) => withinLimit(followRedirects(link));
