import { redactSecrets } from '@/core/http/redactSecrets';
import { appStorage } from '@/core/storage/appStorage';
import { InspectorClient } from '@/platform/inspector/InspectorClient';
import { appStateTracking } from '@/platform/inspector/plugins/appStateTracking';
import { errorTracking } from '@/platform/inspector/plugins/errorTracking';
import { networkMonitoring } from '@/platform/inspector/plugins/networkMonitoring';
import { openInEditor } from '@/platform/inspector/plugins/openInEditor';
import { storeMonitoring } from '@/platform/inspector/plugins/storeMonitoring';

/** Loading this module connects a development build to the terminal of `npm run dev`. It is never handed the store. */
export const devInspector = new InspectorClient(redactSecrets)
  .setStorageHandler(appStorage)
  .configure({ name: 'Marsolv App' })
  .setUpPlatform()
  .addPlugin(networkMonitoring())
  .addPlugin(storeMonitoring({}))
  .addPlugin(appStateTracking())
  .addPlugin(errorTracking())
  .addPlugin(openInEditor())
  .connect();
