import type { Fault } from './server/faults';

async function send<Answer>(method: string, url: string, body?: object): Promise<Answer> {
  const headers = body ? { 'content-type': 'application/json' } : undefined;
  const response = await fetch(url, { method, headers, body: body && JSON.stringify(body) });
  if (!response.ok) throw new Error(`${method} ${url}: ${await response.text()}`);
  return response.json();
}

/** Lets a test make things go wrong in a running sandbox, read its text messages and move its clock. */
export function controlOf({ url }: { url: string }) {
  const at = (path: string) => `${url}control/${path}`;
  return {
    /** Strikes requests until they are mended; "" strikes all. */
    addFault: (fault: Fault) => send('POST', at('faults'), fault),
    mendFaults: () => send('DELETE', at('faults')),
    cutFeed: (cut: boolean) => send('POST', at('feed'), { cut }),
    /** Ends all sessions of a person, who learns of it with the next request. */
    expireSessions: (username: string) => send<{ ended: number }>('POST', at('expire'), { username }),
    /** The last text message to a phone: calling code and number, digits only. */
    readMessage: (phone: string) => send<{ message?: string; code?: string }>('GET', at(`messages/${phone}`)),
    moveClock: (change: { now: number } | { forward: number }) =>
      send<{ now: number }>('POST', at('clock'), change),
    /** Requests that no correct client sends, each with what was wrong. */
    readRefusals: () => send<string[]>('GET', at('refusals')),
  };
}
