import WebSocket from 'ws';
import type { Answers } from './createModule';
import type { Emit } from './createNetworking';

/** Real connections, so that the live feed's client talks to the sandbox's broker. Bytes cross in Base64. */
export function createWebSockets(emit: Emit): Answers {
  const sockets = new Map<number, WebSocket>();
  return {
    connect(url: string, protocols: string[] | null, _options: object, id: number) {
      const socket = new WebSocket(url, [...(protocols ?? [])]);
      sockets.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
      socket.on('message', (bytes: Buffer, isBinary) => {
        const [type, encoding] = isBinary ? (['binary', 'base64'] as const) : (['text', 'utf8'] as const);
        emit('websocketMessage', { id, type, data: bytes.toString(encoding) });
      });
      socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
      socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    sendBinary: (bytes: string, id: number) => sockets.get(id)?.send(Buffer.from(bytes, 'base64')),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };
}
