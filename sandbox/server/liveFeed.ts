import type { IncomingMessage, Server } from 'node:http';
import { Aedes } from 'aedes';
import { createWebSocketStream, WebSocketServer } from 'ws';

export interface LiveMessage {
  topic: string;
  payload: unknown;
}

interface LiveFeedOptions {
  /** Path of the WebSocket, for example "/mqtt/in/". */
  path: string;
  isTopic: (topic: string) => boolean;
  /** What there is to tell now on the topics that somebody listens to. */
  readMessages: (topics: string[]) => LiveMessage[];
  onRefusal: (reason: string) => void;
}

const INTERVAL = 5000;

/** One region's broker. It publishes only what somebody has subscribed to. */
export class LiveFeed {
  private readonly topicsOf = new Map<string, Set<string>>();
  private readonly sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'mqtt' });
  private timer?: NodeJS.Timeout;
  private isCut = false;

  private constructor(
    private readonly broker: Aedes,
    private readonly options: LiveFeedOptions,
  ) {}

  static async start(server: Server, options: LiveFeedOptions): Promise<LiveFeed> {
    const broker = await Aedes.createBroker({
      authorizePublish: (_, __, done) => done(new Error('clients only listen')),
      authorizeSubscribe: (_, subscription, done) => {
        const isKnown = options.isTopic(subscription.topic);
        if (!isKnown) options.onRefusal(`no topic "${subscription.topic}"`);
        done(null, isKnown ? subscription : null);
      },
    });
    const feed = new LiveFeed(broker, options);
    feed.listen(server);
    return feed;
  }

  private listen(server: Server): void {
    const { broker, topicsOf } = this;
    broker.on('subscribe', (subscriptions, client) => {
      const topics = topicsOf.get(client.id) ?? new Set();
      topicsOf.set(client.id, topics);
      for (const { topic } of subscriptions) topics.add(topic);
      this.publish();
    });
    broker.on('unsubscribe', (topics, client) => {
      for (const topic of topics) topicsOf.get(client.id)?.delete(topic);
    });
    broker.on('clientDisconnect', (client) => topicsOf.delete(client.id));

    server.on('upgrade', (request: IncomingMessage, socket, head) => {
      if (request.url !== this.options.path) return;
      if (this.isCut) {
        socket.destroy();
        return;
      }
      this.sockets.handleUpgrade(request, socket, head, (webSocket) => {
        const stream = createWebSocketStream(webSocket);
        stream.on('error', () => stream.destroy());
        broker.handle(stream, request);
      });
    });
    this.timer = setInterval(() => this.publish(), INTERVAL);
  }

  publish(): void {
    const topics = new Set([...this.topicsOf.values()].flatMap((subscribed) => [...subscribed]));
    if (topics.size === 0) return;
    for (const { topic, payload } of this.options.readMessages([...topics])) {
      const packet = { cmd: 'publish', qos: 0, dup: false, retain: false } as const;
      this.broker.publish({ ...packet, topic, payload: JSON.stringify(payload) }, () => undefined);
    }
  }

  /** A cut feed drops everybody and lets nobody in until it is mended. */
  cut(isCut: boolean): void {
    this.isCut = isCut;
    if (isCut) for (const socket of this.sockets.clients) socket.terminate();
  }

  async stop(): Promise<void> {
    clearInterval(this.timer);
    for (const socket of this.sockets.clients) socket.terminate();
    await new Promise<void>((resolve) => this.broker.close(resolve));
  }
}
