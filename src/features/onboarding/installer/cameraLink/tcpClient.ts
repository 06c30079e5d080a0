import { toReachableUrl } from '@/platform/wifi';
import { LINK_URL } from './constants';

export type MessageListener = (event: { data?: unknown }) => void;

/** A WebSocket to the camera that reports no failure and never reconnects by itself. */
export function tcpClientGenerator() {
  let socket: WebSocket | undefined;
  const listeners: MessageListener[] = [];
  const isOpen = () => socket?.readyState === WebSocket.OPEN;

  return {
    init(): void {
      if (isOpen()) return;
      socket = new WebSocket(toReachableUrl(LINK_URL));
      socket.onmessage = (event) => {
        for (const listener of [...listeners]) listener(event);
      };
    },
    /** The text is dropped unless the link is open. */
    send(text: string): void {
      if (isOpen()) socket?.send(text);
    },
    setOnMessageListener(listener: MessageListener): void {
      listeners.push(listener);
    },
    removeOnMessageListener(listener: MessageListener): void {
      const place = listeners.indexOf(listener);
      if (place >= 0) listeners.splice(place, 1);
    },
    close(onClose: () => void): void {
      if (!socket) return;
      socket.onclose = onClose;
      socket.close();
    },
  };
}

export const tcpClient = tcpClientGenerator();
