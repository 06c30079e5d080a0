import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';
import type { RefusalLog } from './refusalLog';

/** What a feed can tell. */
export interface LiveTopics {
  has(topic: string): boolean;
  /** The newest message. */
  read(topic: string): unknown;
}

const INTERVAL = 5000;

/** One region's broker. It reads and publishes only what somebody has subscribed to, and every message once. */
export class LiveFeed {
  private readonly topicsOf = new Map<string, Set<string>>();
  private readonly lastPayloads = new Map<string, string>();
  private readonly sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'mqtt' });
  private readonly timer = setInterval(() => this.publish(), INTERVAL);
  private isCut = false;

  private constructor(
    private readonly broker: Aedes,
    private readonly topics: LiveTopics,
  ) {
    broker.on('subscribe', (subscriptions, client) => {
      const subscribed = this.topicsOf.get(client.id) ?? new Set();
      this.topicsOf.set(client.id, subscribed);
      for (const { topic } of subscriptions) {
        subscribed.add(topic);
        // A newcomer gets the newest message at once.
        this.lastPayloads.delete(topic);
      }
      this.publish();
    });
    broker.on('unsubscribe', (unsubscribed, client) => {
      for (const topic of unsubscribed) this.topicsOf.get(client.id)?.delete(topic);
    });
    broker.on('clientDisconnect', (client) => this.topicsOf.delete(client.id));
  }

  static async start(topics: LiveTopics, refusals: RefusalLog): Promise<LiveFeed> {
    const broker = await Aedes.createBroker({
      authorizePublish: (_client, { topic }, done) => {
        refusals.add('PUBLISH', topic, 'clients only listen');
        done(new Error('clients only listen'));
      },
      authorizeSubscribe: (_client, subscription, done) => {
        const isKnown = topics.has(subscription.topic);
        if (!isKnown) refusals.add('SUBSCRIBE', subscription.topic, 'unknown topic');
        done(null, isKnown ? subscription : null);
      },
    });
    return new LiveFeed(broker, topics);
  }

  /** Takes over a connection that asks for a WebSocket. */
  accept(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    if (this.isCut) {
      socket.destroy();
      return;
    }
    this.sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const stream = createWebSocketStream(webSocket);
      stream.on('error', () => stream.destroy());
      this.broker.handle(stream, request);
    });
  }

  publish(): void {
    const subscribed = new Set([...this.topicsOf.values()].flatMap((topics) => [...topics]));
    for (const topic of subscribed) {
      const payload = JSON.stringify(this.topics.read(topic));
      if (payload === this.lastPayloads.get(topic)) continue;
      this.lastPayloads.set(topic, payload);
      const packet = { cmd: 'publish', qos: 0, dup: false, retain: false, topic, payload } as const;
      this.broker.publish(packet, () => undefined);
    }
  }

  /** A cut feed drops everybody and lets nobody in until it is mended. */
  cut(isCut: boolean): void {
    this.isCut = isCut;
    if (isCut) for (const socket of this.sockets.clients) socket.terminate();
  }

  async stop(): Promise<void> {
    clearInterval(this.timer);
    this.cut(true);
    await new Promise<void>((resolve) => this.broker.close(resolve));
  }
}
