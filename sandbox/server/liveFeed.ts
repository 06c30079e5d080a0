import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes, type Client } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';
import type { RefusalLog } from './refusalLog';

/** What a feed can tell. */
export interface LiveTopics {
  has(topic: string): boolean;
  /** The newest message. */
  read(topic: string): unknown;
}

const INTERVAL = 1000;

/** One region's broker. It reads only what somebody has subscribed to, and tells nobody the same thing twice. */
export class LiveFeed {
  /** What each client has last been told on each of its topics. */
  private readonly told = new Map<Client, Map<string, string>>();
  private readonly sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'mqtt' });
  private readonly timer = setInterval(() => this.publish(), INTERVAL);
  private isCut = false;

  private constructor(
    private readonly broker: Aedes,
    private readonly topics: LiveTopics,
  ) {
    broker.on('subscribe', (subscriptions, client) => {
      const told = this.told.get(client) ?? new Map<string, string>();
      this.told.set(client, told);
      for (const { topic } of subscriptions) {
        if (!topics.has(topic)) continue;
        told.delete(topic);
        this.tell(client, told, topic);
      }
    });
    broker.on('unsubscribe', (unsubscribed, client) => {
      for (const topic of unsubscribed) this.told.get(client)?.delete(topic);
    });
    broker.on('clientDisconnect', (client) => this.told.delete(client));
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
      // Since Node 26 a read gives only the first piece of what has come, and the broker takes it for all.
      const read = stream.read.bind(stream);
      stream.read = (size) => read(size ?? stream.readableLength);
      this.broker.handle(stream, request);
    });
  }

  /** Tells every client what is new on its topics. */
  publish(): void {
    for (const [client, told] of this.told) {
      for (const topic of told.keys()) this.tell(client, told, topic);
    }
  }

  /** Straight to the client: the broker's own distribution overflows the stack with thousands of messages at once. */
  private tell(client: Client, told: Map<string, string>, topic: string): void {
    const payload = JSON.stringify(this.topics.read(topic));
    if (payload === told.get(topic)) return;
    told.set(topic, payload);
    client.publish({ cmd: 'publish', qos: 0, dup: false, retain: false, topic, payload }, () => undefined);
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
