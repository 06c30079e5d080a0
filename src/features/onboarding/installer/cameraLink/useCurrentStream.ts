import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { tcpClient } from './tcpClient';

export const CurrentStreamType = { DRIVER: 'DRIVER', ROAD: 'ROAD', COMBINED: 'COMBINED' } as const;
export type CurrentStreamType = keyof typeof CurrentStreamType;

const COMMANDS: Record<CurrentStreamType, string> = {
  DRIVER: 'change-stream-driver',
  ROAD: 'change-stream-road',
  COMBINED: 'change-stream-combined',
};

/** Asks the camera for a stream whenever the screen gains focus. A camera begins with the driver's by itself. */
export function useCurrentStream(type: CurrentStreamType): void {
  const hadFocus = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hadFocus.current || type !== CurrentStreamType.DRIVER) tcpClient.send(COMMANDS[type]);
      hadFocus.current = true;
    }, [type]),
  );
}
