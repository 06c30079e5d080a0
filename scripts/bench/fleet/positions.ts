import type { BrowserContext, Page } from '@playwright/test';

declare global {
  /** The page's connection, once the broker has accepted it. */
  var feedSocket: WebSocket | undefined;
  /** Time of the last position that was sent. */
  var feedTime: number | undefined;
  /** Positions that were sent and that the page hasn't read yet. */
  var feedBacklog: number;
}

/** Lets `preparePositions` reach the feed of every page that opens from now on. */
export const tapFeed = (context: BrowserContext) =>
  context.addInitScript(() => {
    const { parse } = JSON;
    globalThis.feedBacklog = 0;
    JSON.parse = (text, reviver) => {
      if (String(text).startsWith('{"message":')) feedBacklog -= 1;
      return parse(text, reviver);
    };
    globalThis.WebSocket = class extends WebSocket {
      constructor(url: string | URL, protocols?: string | string[]) {
        super(url, protocols);
        this.addEventListener('message', () => Object.assign(globalThis, { feedSocket: this }), {
          once: true,
        });
      }
    };
  });

interface Positions {
  ids: readonly string[];
  perFrame: number;
  frames: number;
}

/**
 * Hands the page's socket positions of the vehicles in turn, each a newer one, as the broker's own packets. They are
 * made in the page and beforehand, so that neither the sandbox nor the making is measured. Gives what sends them,
 * which ends when all are read and tells how many milliseconds after the last one that was.
 */
export async function preparePositions(page: Page, positions: Positions): Promise<() => Promise<number>> {
  await page.waitForFunction(() => globalThis.feedSocket);
  const packets = await page.evaluateHandle(({ ids, perFrame, frames }) => {
    const encoder = new TextEncoder();
    return Array.from({ length: perFrame * frames }, (_, index) => {
      const id = ids[index % ids.length];
      const timestamp = (globalThis.feedTime ?? Date.now()) + 10_000 / ids.length;
      globalThis.feedTime = timestamp;
      const sp = 20 + (index % 41);
      const geocode = { lat: 18 + index / 1e6, lng: 73 + index / 1e6, fix: 3 };
      const tracker = {
        vid: id,
        timestamp: Math.ceil(timestamp),
        geocode,
        sp,
        hd: 90,
        exb: 27,
        multi_sp: [{ sp }],
      };
      const topic = encoder.encode(`live/${id}/vehicle_loc_data`);
      const payload = encoder.encode(JSON.stringify({ message: { vehicle: { id }, tracker } }));
      const length = 2 + topic.length + payload.length;
      // PUBLISH, its length in groups of seven bits, and the topic's length.
      return Uint8Array.of(0x30, (length % 128) + 128, length >> 7, 0, topic.length, ...topic, ...payload)
        .buffer;
    });
  }, positions);

  return async () => {
    const lag = await packets.evaluate(async (all, perFrame) => {
      feedBacklog = all.length;
      while (all.length > 0) {
        await new Promise(requestAnimationFrame);
        for (const data of all.splice(0, perFrame))
          feedSocket?.dispatchEvent(new MessageEvent('message', { data }));
      }
      const end = performance.now();
      while (feedBacklog > 0) await new Promise(requestAnimationFrame);
      return performance.now() - end;
    }, positions.perFrame);
    await packets.dispose();
    return lag;
  };
}
