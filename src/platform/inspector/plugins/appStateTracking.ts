import { AppState } from 'react-native';
import type { InspectorPlugin } from '@/platform/inspector/InspectorClient';

/** Reports when the app leaves and regains the foreground, which explains many a burst of requests. */
export const appStateTracking = (): InspectorPlugin => (client) => {
  AppState.addEventListener('change', (state) => client.report({ type: 'appState', state }));
};
