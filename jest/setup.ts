// The browser versions of the platform facilities keep their values here.
const entries = new Map<string, string>();

Object.defineProperty(globalThis, 'localStorage', {
  value: {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => void entries.set(key, value),
    removeItem: (key: string) => void entries.delete(key),
    clear: () => entries.clear(),
  } satisfies Partial<Storage>,
});

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// Icons would wait for their font and then draw once more, outside the test's hands.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

// Tests count as a development build, but have no inspector to talk to.
jest.mock('@/core/store/devInspector', () => ({}));

// The browser's network tells its changes to a window, which tests lack.
jest.mock('@/platform/network', () => ({
  getReachability: async () => true,
  onReachabilityChange: () => () => {},
}));

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

// A busy processor is no failure. Set up on first use, since most tests draw nothing.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});
