import type { MqttClient } from 'mqtt';
import { buildConfig } from '@/core/env/buildConfig';
import { runtimeEnvironment } from '@/core/env/runtimeEnvironment';
import { onSessionEnd } from '@/core/http/sessionEra';
import { pause } from '@/core/shared/pause';
import { reportError } from '@/platform/crashReporting';
import { routeMessage } from './messageRouter';

type ReadyCallback = (client: MqttClient) => void;

interface Connection {
  /** Absent while the library is being loaded. */
  client?: MqttClient;
  readyCallbacks: Set<ReadyCallback>;
}

const KEEPALIVE_SECONDS = 10;
const RETRY_DELAY = 2000;
/** An attempt made in a tunnel may never be answered, and the next one waits for it. */
const CONNECT_TIMEOUT = 10_000;

let connection: Connection | undefined;
const topicBooks: (() => Iterable<string>)[] = [];

const drawClientId = () =>
  `marsolv-app_${Array.from({ length: 9 }, () => Math.floor(Math.random() * 36).toString(36)).join('')}`;

/** Adds a list of topics. Each new connection subscribes to exactly those that the lists hold at that moment. */
export function addTopicBook(getTopics: () => Iterable<string>): void {
  topicBooks.push(getTopics);
}

/** The library is large, and nothing on the first screen waits for it. */
async function loadLibrary(wanted: Connection) {
  while (connection === wanted) {
    try {
      return (await import('mqtt')).default;
    } catch {
      // In a browser it comes over the network.
      await pause(RETRY_DELAY);
    }
  }
}

async function open(opening: Connection, url: string): Promise<void> {
  const mqtt = await loadLibrary(opening);
  if (!mqtt || connection !== opening) return;

  const client = mqtt.connect(url, {
    keepalive: KEEPALIVE_SECONDS,
    clientId: drawClientId(),
    reconnectPeriod: RETRY_DELAY,
    reconnectOnConnackError: true,
    connectTimeout: CONNECT_TIMEOUT,
    // The library would bring back topics that were given up during an outage.
    resubscribe: false,
    // Its first packet would otherwise fill a cache of 65,536 buffers, which stalls the open list.
    writeCache: false,
  });
  opening.client = client;

  client.on('connect', () => {
    if (connection !== opening) return;
    const topics = new Set(topicBooks.flatMap((getTopics) => [...getTopics()]));
    // One by one: a broker may refuse a request whole for one bad topic.
    for (const topic of topics) client.subscribe(topic);
    for (const onReady of opening.readyCallbacks) onReady(client);
  });
  client.on('message', (topic, payload) => {
    // A handler that throws must not break the library's reading of the stream.
    try {
      if (connection === opening) routeMessage(topic, payload.toString());
    } catch (error) {
      reportError(error);
    }
  });
  // Lost connections are everyday on the road, and the client tries again by itself.
  client.on('error', () => {});
}

/** Opens the app's one connection unless it stands. `onReady` runs at once when connected, else on each connection. */
export function initSocket(onReady?: ReadyCallback, url?: string): void {
  const client = getConnectedClient();
  if (client) {
    onReady?.(client);
    return;
  }
  if (!connection) {
    connection = { readyCallbacks: new Set() };
    open(connection, url || runtimeEnvironment.MQTT_URL || buildConfig.MQTT_URL).catch(reportError);
  }
  if (onReady) connection.readyCallbacks.add(onReady);
}

export const MQTTClientDetails = () => connection?.client;

export const getConnectedClient = () => (connection?.client?.connected ? connection.client : undefined);

// The next person may live in another region: their `initSocket` opens a new client at the broker of that moment.
onSessionEnd(() => {
  connection?.client?.end(true);
  connection = undefined;
});
