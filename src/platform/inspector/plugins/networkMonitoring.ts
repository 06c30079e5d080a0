import type { InspectorClient, InspectorPlugin } from '@/platform/inspector/InspectorClient';

/** Reading a local file, and the talk with the bundler, is no traffic of the app. */
const IGNORED = /^(blob|data|file):|\/(symbolicate|logs|open-stack-frame)$|\.(bundle|map)\?/;

/** Starts the clock of one request; what comes back reports its end. */
function time(client: InspectorClient, method: string, url: string): (status: number) => void {
  const start = Date.now();
  return (status) => {
    if (IGNORED.test(url)) return;
    const duration = Date.now() - start;
    client.report({ type: 'request', method: method.toUpperCase(), url, status, duration });
  };
}

function watchXmlHttpRequests(client: InspectorClient): void {
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method: string, url: string | URL, ...rest: unknown[]) {
    const end = time(client, method, String(url));
    this.addEventListener('loadend', () => end(this.status), { once: true });
    Reflect.apply(open, this, [method, url, ...rest]);
  };
}

function watchFetches(client: InspectorClient): void {
  const plainFetch = globalThis.fetch;
  // React Native's own is built on XMLHttpRequest, and would be reported twice.
  if ('polyfill' in plainFetch) return;
  globalThis.fetch = (input: RequestInfo | URL, init?: RequestInit) => {
    const request = input instanceof Request ? input : { method: 'GET', url: String(input) };
    const end = time(client, init?.method ?? request.method, request.url);
    const answer = plainFetch(input, init);
    answer.then(
      ({ status }) => end(status),
      () => end(0),
    );
    return answer;
  };
}

/** Reports method, address, status and duration of each request. Headers and bodies hold passwords and tokens. */
export const networkMonitoring = (): InspectorPlugin => (client) => {
  watchXmlHttpRequests(client);
  watchFetches(client);
};
