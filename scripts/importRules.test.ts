/*
 * Checks the import rules on sources that exist only in memory. Each case of the two tables is one
 * file with one import, set among a few fixed targets; the first table expects a certain rule to
 * refuse it, the second expects no complaint. Circles need several files, so the last test builds
 * its own sources.
 */
import { findBrokenImports } from './importRules';

/**
 * Specifiers resolve to these paths, ending included. Without `fuel/workers.ts` in the list, an
 * import of `fuel/workers` would keep no ending, and the layer pattern for workers would not match
 * it. Their texts are empty, so they add no imports of their own.
 */
const TARGETS = [
  'sandbox/startSandbox.ts',
  'src/core/http/client.ts',
  'src/features/monitoring/fuel/components/FuelChart.tsx',
  'src/features/monitoring/fuel/screens/FuelScreen.tsx',
  'src/features/monitoring/fuel/screens/FuelLog.tsx',
  'src/features/monitoring/fuel/routes.ts',
  'src/features/monitoring/fuel/workers.ts',
  'src/platform/alert/index.ts',
];

/**
 * Gives the complaints as one text, empty when no rule is broken. The case's file comes last in
 * the map, so where it is itself a target, as `fuel/routes.ts` is in one case, its source replaces
 * the empty one.
 */
function check(file: string, source: string): string {
  const sources = new Map([...TARGETS.map((target) => [target, ''] as const), [file, source] as const]);
  return findBrokenImports(sources).join('\n');
}

// The second column is a piece of the expected rule's message. In the case of the higher area,
// `data` has rank 1 and `monitoring` rank 5, so the import points upwards, and being a type import
// does not excuse it.
test.each([
  ['an upward import', 'folders', 'src/core/a.ts', "import { x } from '@/features/monitoring/fuel/workers';"],
  [
    'an upward import that is lazy',
    'folders',
    'src/core/a.ts',
    "const x = () => import('@/features/monitoring/fuel/workers');",
  ],
  [
    'an upward import by a relative path',
    'folders',
    'src/core/a.ts',
    "import { x } from '../features/monitoring/fuel/workers';",
  ],
  [
    'an upward re-export',
    'folders',
    'src/core/a.ts',
    "export { x } from '@/features/monitoring/fuel/workers';",
  ],
  [
    'a worker with a component',
    'layers',
    'src/features/monitoring/trip/workers.ts',
    "import '@/features/monitoring/fuel/components/FuelChart';",
  ],
  [
    'a request with a worker',
    'layers',
    'src/features/monitoring/trip/api/a.ts',
    "import { x } from '@/features/monitoring/fuel/workers';",
  ],
  [
    "another feature's screen",
    'a screen',
    'src/features/monitoring/trip/screens/TripScreen.tsx',
    "import '@/features/monitoring/fuel/screens/FuelScreen';",
  ],
  [
    'a screen from a screen',
    'a screen',
    'src/features/monitoring/fuel/screens/OtherScreen.tsx',
    "import { x } from './FuelScreen';",
  ],
  [
    'a higher area',
    'areas',
    'src/features/data/a/a.ts',
    "import type { X } from '@/features/monitoring/fuel/types';",
  ],
  ['a feature outside the areas', 'in an area', 'src/features/trip/api/a.ts', "import '@/core/http/client';"],
  [
    'a screen in the app',
    'a screen',
    'src/app/a.ts',
    "import '@/features/monitoring/fuel/screens/FuelScreen';",
  ],
  [
    'a screen of any name',
    'a screen',
    'src/app/a.ts',
    "import '@/features/monitoring/fuel/screens/FuelLog';",
  ],
  [
    "another feature's routes",
    'route table',
    'src/features/monitoring/trip/routes.ts',
    "import '@/features/monitoring/fuel/routes';",
  ],
  ['a phone library', 'a phone library', 'src/ui/a.ts', "import { x } from 'react-native-ble-plx';"],
  [
    "a phone library's inner file",
    'a phone library',
    'src/core/a.ts',
    "import x from '@sentry/react-native/dist/js/x';",
  ],
  ['the native pager', 'a phone library', 'src/ui/a.tsx', "import x from 'react-native-pager-view';"],
  [
    'a long way up',
    'alias',
    'src/features/monitoring/trip/api/a.ts',
    "import { x } from '../../fuel/types';",
  ],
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
  // A case may break further rules too; only the named one must be among them.
  expect(check(file, source)).toContain(rule);
});

// These stay close to the refused cases, to show where each rule stops: the same screen import
// passes from a navigator or the routes of its own feature.
test.each([
  ['a downward import', 'src/features/monitoring/fuel/api/a.ts', "import { x } from '@/core/http/client';"],
  [
    "another feature's component",
    'src/features/monitoring/trip/components/Trip.tsx',
    "import '@/features/monitoring/fuel/components/FuelChart';",
  ],
  [
    'a screen in its navigator',
    'src/features/monitoring/fuel/screens/FuelNavigator.tsx',
    "import { x } from './FuelScreen';",
  ],
  [
    'a screen in its route',
    'src/features/monitoring/fuel/routes.ts',
    "const x = () => import('./screens/FuelScreen');",
  ],
  [
    'a phone library in its facility',
    'src/platform/ble/index.ts',
    "import { x } from 'react-native-ble-plx';",
  ],
  ['a library with a browser form', 'src/ui/a.tsx', "import { x } from 'react-native-svg';"],
])('allows %s', (_name, file, source) => {
  expect(check(file, source)).toBe('');
});

// The imports run from a to b, b to c and c to a, while d only points at a. Nothing leads back to
// d, so its import must not be listed.
test('names the imports of a circle between features, and not one that only leads into it', () => {
  const uses = { a: 'b', b: 'c', c: 'a', d: 'a' };
  const sources = Object.entries(uses).map(
    ([from, to]) => [`src/features/maps/${from}/x.ts`, `import '@/features/maps/${to}/x';`] as const,
  );
  expect(findBrokenImports(new Map(sources))).toEqual(
    ['a', 'b', 'c'].map((feature) => expect.stringMatching(`^src/features/maps/${feature}/.*no circle`)),
  );
});
