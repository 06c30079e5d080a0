import { type Answers, createModules, type NoteUnanswered } from './createModule';
import { createNetworking, type Emit, type Platform } from './createNetworking';
import { createWebSockets } from './createWebSockets';

const WINDOW = { width: 411, height: 914, scale: 2.6, fontScale: 1, densityDpi: 420 };
const INSETS = { top: 24, bottom: 24, left: 0, right: 0 };
const NETWORK = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };
const VERSION = { major: 0, minor: 88, patch: 2, prerelease: null };

/** Takes what the app hands to crash reporting, in Base64. */
type NoteReport = (envelope: string) => void;

/** The native modules that something needs an answer of, by name. */
function createAnswers(
  platform: Platform,
  emit: Emit,
  noteReport: NoteReport,
): Record<string, Answers | null> {
  const disk = new Map<string, string>();
  return {
    AppState: {
      initialAppState: 'active',
      getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'light' },
    BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
    DeviceInfo: {
      Dimensions: {
        window: WINDOW,
        screen: WINDOW,
        windowPhysicalPixels: WINDOW,
        screenPhysicalPixels: WINDOW,
      },
    },
    ExpoDomWebViewModule: null,
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_IN' },
    IntentAndroid: { getInitialURL: async () => null },
    LinkingManager: { getInitialURL: async () => null },
    MixpanelReactNative: { initialize: async () => {}, identify: async () => {} },
    NativeIdleCallbacksCxx: { requestIdleCallback: (run: () => void) => setTimeout(run, 1) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: {
      now: () => performance.now(),
      getSupportedPerformanceEntryTypes: () => [],
      getEventCounts: () => [],
      getSimpleMemoryInfo: () => ({}),
      getReactNativeStartupTiming: () => ({}),
      getEntries: () => [],
    },
    Networking: createNetworking(platform, emit),
    PlatformConstants: { isTesting: false, reactNativeVersion: VERSION, Version: 35, osVersion: '26.1' },
    RNCAsyncStorage: {
      multiGet: (keys: string[], answer: (error: null, pairs: unknown[]) => void) =>
        answer(
          null,
          keys.map((key) => [key, disk.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], answer: (error: null) => void) => {
        for (const [key, value] of pairs) disk.set(key, value);
        answer(null);
      },
      multiRemove: (keys: string[], answer: (error: null) => void) => {
        for (const key of keys) disk.delete(key);
        answer(null);
      },
    },
    RNCNetInfo: { getCurrentState: async () => NETWORK },
    RNCSafeAreaContext: { initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } } },
    RNDeviceInfo: {
      model: 'Phone',
      getTotalMemory: async () => 8e9,
      getTotalDiskCapacity: async () => 1e11,
      getFreeDiskStorage: async () => 5e10,
      getDeviceName: async () => 'Phone',
      getHardware: async () => 'phone',
    },
    RNFreshchatSdk: {
      NotificationPriority: {},
      NotificationImportance: {},
      FilterType: {},
      getUser: (answer: (user: object) => void) => answer({ restoreId: null }),
      getUnreadCountAsync: (answer: (unread: object) => void) => answer({ status: true, count: 0 }),
    },
    // Nothing is allowed until the app asks for it.
    RNPermissions: {
      check: async () => 'denied',
      checkNotifications: async () => ({ status: 'denied' }),
      request: async () => 'granted',
      requestMultiple: async (permissions: string[]) =>
        Object.fromEntries(permissions.map((permission) => [permission, 'granted'])),
    },
    RNRestart: { getReason: async () => null },
    RNSentry: {
      initNativeSdk: async () => true,
      captureEnvelope: async (envelope: string) => noteReport(envelope),
    },
    SourceCode: { scriptURL: 'file:///index.bundle' },
    StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
    WebSocketModule: createWebSockets(emit),
  };
}

/** The two ways in which React Native and its libraries reach native modules. */
export function createNativeModules(
  registered: ReadonlySet<string>,
  platform: Platform,
  emit: Emit,
  noteUnanswered: NoteUnanswered,
  noteReport: NoteReport,
) {
  const modules = createModules(registered, createAnswers(platform, emit, noteReport), noteUnanswered);
  return { __turboModuleProxy: (name: string) => modules[name], nativeModuleProxy: modules };
}
