import { findBrokenImports } from './importRules';

const TARGETS = [
  'sandbox/startSandbox.ts',
  'src/core/http/client.ts',
  'src/features/fuel/components/FuelChart.tsx',
  'src/features/fuel/screens/FuelScreen.tsx',
  'src/features/fuel/screens/FuelLog.tsx',
  'src/features/fuel/routes.ts',
  'src/features/fuel/workers.ts',
  'src/platform/alert/index.ts',
];

function check(file: string, source: string): string {
  const sources = new Map([...TARGETS.map((target) => [target, ''] as const), [file, source] as const]);
  return findBrokenImports(sources).join('\n');
}

test.each([
  ['an upward import', 'folders', 'src/core/a.ts', "import { x } from '@/features/fuel/workers';"],
  [
    'an upward import that is lazy',
    'folders',
    'src/core/a.ts',
    "const x = () => import('@/features/fuel/workers');",
  ],
  [
    'an upward import by a relative path',
    'folders',
    'src/core/a.ts',
    "import { x } from '../features/fuel/workers';",
  ],
  ['an upward re-export', 'folders', 'src/core/a.ts', "export { x } from '@/features/fuel/workers';"],
  [
    'a worker with a component',
    'layers',
    'src/features/trip/workers.ts',
    "import '@/features/fuel/components/FuelChart';",
  ],
  [
    'a request with a worker',
    'layers',
    'src/features/trip/api/a.ts',
    "import { x } from '@/features/fuel/workers';",
  ],
  [
    "another feature's screen",
    'a screen',
    'src/features/trip/screens/TripScreen.tsx',
    "import '@/features/fuel/screens/FuelScreen';",
  ],
  [
    'a screen from a screen',
    'a screen',
    'src/features/fuel/screens/OtherScreen.tsx',
    "import { x } from './FuelScreen';",
  ],
  ['a screen in the app', 'a screen', 'src/app/a.ts', "import '@/features/fuel/screens/FuelScreen';"],
  ['a screen of any name', 'a screen', 'src/app/a.ts', "import '@/features/fuel/screens/FuelLog';"],
  [
    "another feature's routes",
    'route table',
    'src/features/trip/routes.ts',
    "import '@/features/fuel/routes';",
  ],
  ['a phone library', 'a phone library', 'src/ui/a.ts', "import { x } from 'react-native-ble-plx';"],
  [
    "a phone library's inner file",
    'a phone library',
    'src/core/a.ts',
    "import x from '@sentry/react-native/dist/js/x';",
  ],
  ['the native pager', 'a phone library', 'src/ui/a.tsx', "import x from 'react-native-pager-view';"],
  ['a long way up', 'alias', 'src/features/trip/api/a.ts', "import { x } from '../../fuel/types';"],
  [
    'the sandbox from the app',
    'share no code',
    'src/app/App.tsx',
    "import { x } from '../../sandbox/startSandbox';",
  ],
  [
    'the app from the sandbox',
    'share no code',
    'sandbox/main.ts',
    "import { x } from '../src/core/http/client';",
  ],
])('refuses %s', (_name, rule, file, source) => {
  expect(check(file, source)).toContain(rule);
});

test.each([
  ['a downward import', 'src/features/fuel/api/a.ts', "import { x } from '@/core/http/client';"],
  [
    "another feature's component",
    'src/features/trip/components/Trip.tsx',
    "import '@/features/fuel/components/FuelChart';",
  ],
  [
    'a screen in its navigator',
    'src/features/fuel/screens/FuelNavigator.tsx',
    "import { x } from './FuelScreen';",
  ],
  ['a screen in its route', 'src/features/fuel/routes.ts', "const x = () => import('./screens/FuelScreen');"],
  [
    'a phone library in its facility',
    'src/platform/ble/index.ts',
    "import { x } from 'react-native-ble-plx';",
  ],
  ['a library with a browser form', 'src/ui/a.tsx', "import { x } from 'react-native-svg';"],
])('allows %s', (_name, file, source) => {
  expect(check(file, source)).toBe('');
});
