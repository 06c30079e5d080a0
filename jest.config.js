const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  '@sentry/react-native',
  '@gorhom/.*',
  '@noble/.*',
  '@reduxjs/toolkit',
  'react-redux',
  'immer',
  'supercluster',
  'kdbush',
  'mixpanel-react-native',
];

const appTests = {
  displayName: 'app',
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['./jest/setup.ts', 'react-native-gesture-handler/jestSetup'],
  testMatch: ['<rootDir>/{src,integration}/**/*.test.{ts,tsx}'],
  // Many phone libraries fail on import outside a phone, so tests run on the browser's versions.
  moduleNameMapper: {
    '^@/platform/map$': '<rootDir>/jest/mapDouble',
    '^@/platform/([^/]+)$': ['<rootDir>/src/platform/$1/index.web', '<rootDir>/src/platform/$1/index'],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    // These come as modules alone, which Jest doesn't transform; beside them lies a form that Node reads.
    '^(d3-[a-z]+)$': '<rootDir>/node_modules/$1/dist/$1.js',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')}))`],
  cacheDirectory: '.cache/jest',
};

/** The sandbox and the scripts run on Node, without the phone's globals. */
const toolTests = {
  displayName: 'tools',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{scripts,sandbox}/**/*.test.ts', '<rootDir>/*.test.ts'],
  transformIgnorePatterns: ['/node_modules/(?!aedes/)'],
  cacheDirectory: '.cache/jest',
};

/** @type {import('jest').Config} */
module.exports = { projects: [appTests, toolTests] };
