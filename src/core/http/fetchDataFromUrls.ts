import axios, { type AxiosResponse } from 'axios';

interface Options<Read, Fallback, Result> {
  /** Turns the bytes of an address that holds ".gz" into JSON text. */
  decompressor?: (bytes: Uint8Array) => string;
  /** Stands in for a file that can't be read; null unless given. */
  onErrorResponse?: Fallback;
  /** Gets every result, stand-ins included. */
  processResponse?: (result: Read | Fallback) => Result;
  /** A transfer that fails throws. Only a file that isn't there, or makes no sense, has a stand-in. */
  throwsUnanswered?: boolean;
  signal?: AbortSignal;
}

type AnyOptions = Options<unknown, unknown, unknown> & { raw?: boolean };

async function read(url: string, { decompressor, raw, signal }: AnyOptions): Promise<unknown> {
  const inflate = url.includes('.gz') ? decompressor : undefined;
  const response = await axios.get(url, { signal, ...(inflate && { responseType: 'arraybuffer' }) });
  const data: unknown = inflate ? JSON.parse(inflate(new Uint8Array(response.data))) : response.data;
  return raw ? data : { ...response, data };
}

async function fetchData(url: string, options: AnyOptions): Promise<unknown> {
  const { onErrorResponse = null, processResponse = (result) => result } = options;
  // Some archives were stored unpacked, under the name without the ending.
  const addresses = url.includes('.json.gz') ? [url, url.replace('.json.gz', '.json')] : [url];
  for (const address of addresses) {
    try {
      return processResponse(await read(address, options));
    } catch (failure) {
      const isUnanswered = axios.isAxiosError(failure) && !(Number(failure.response?.status) < 500);
      if (options.throwsUnanswered && isUnanswered) throw failure;
    }
  }
  return processResponse(onErrorResponse);
}

/**
 * Reads files of other hosts side by side, without the session's token or headers; one that fails costs no other.
 * With `raw` a result is the file's content, otherwise the whole HTTP answer.
 */
export function fetchDataFromUrls<Body, Fallback = null, Result = Body | Fallback>(
  urls: readonly string[] | undefined,
  options: Options<Body, Fallback, Result> & { raw: true },
): Promise<Result[]>;
export function fetchDataFromUrls<Body, Fallback = null, Result = AxiosResponse<Body> | Fallback>(
  urls?: readonly string[],
  options?: Options<AxiosResponse<Body>, Fallback, Result> & { raw?: false },
): Promise<Result[]>;
export function fetchDataFromUrls(
  urls: readonly string[] = [],
  options: AnyOptions = {},
): Promise<unknown[]> {
  return Promise.all(urls.map((url) => fetchData(url, options)));
}
