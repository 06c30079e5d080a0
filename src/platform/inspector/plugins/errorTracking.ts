import { inspectorHost } from '@/platform/inspector';
import type { InspectorPlugin } from '@/platform/inspector/InspectorClient';

/** Reports what nothing has caught. */
export const errorTracking = (): InspectorPlugin => (client) =>
  inspectorHost.onUncaughtError((error) =>
    client.report({
      type: 'error',
      message: String(error),
      stack: (error instanceof Error && error.stack) || '',
    }),
  );
