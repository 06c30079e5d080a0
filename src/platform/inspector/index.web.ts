import type { InspectorHost } from './types';

export const inspectorHost: InspectorHost = {
  device: 'browser',
  onUncaughtError(listener) {
    addEventListener('error', ({ error, message }) => listener(error ?? message));
    addEventListener('unhandledrejection', ({ reason }) => listener(reason));
  },
};
