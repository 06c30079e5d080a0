import { Platform } from 'react-native';
import type { InspectorHost } from './types';

type ErrorHandler = (error: unknown, isFatal: boolean) => void;

declare const ErrorUtils: { getGlobalHandler(): ErrorHandler; setGlobalHandler(handler: ErrorHandler): void };

export const inspectorHost: InspectorHost = {
  device: Platform.OS,
  onUncaughtError(listener) {
    const handle = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      listener(error);
      handle(error, isFatal);
    });
  },
};
