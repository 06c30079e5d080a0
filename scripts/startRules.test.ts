import { findEarlyImports } from './startRules';

const ROUTES = 'src/features/customers/payments/routes.ts';

const check = (routes: string) =>
  findEarlyImports(
    'index.ts',
    new Map([
      ['index.ts', "import { paymentRoutes } from '@/features/customers/payments/routes';"],
      [ROUTES, routes],
      ['src/features/customers/payments/screens/KycFormScreen.tsx', "import 'libphonenumber-js';"],
      ['src/features/customers/subscriptions/components/ReminderSheet.tsx', ''],
      ['src/platform/camera/index.tsx', ''],
      ['src/i18n/tables/tr.ts', ''],
    ]),
  );

test.each([
  ['a screen', "import { KycFormScreen } from './screens/KycFormScreen';"],
  ['a dialog', "import {\n  ReminderSheet,\n} from '../subscriptions/components/ReminderSheet';"],
  ['a device', "export { Camera } from '@/platform/camera';"],
  ['a language', "import { tr } from '@/i18n/tables/tr';"],
  ['a library', "import 'libphonenumber-js/max';"],
])('%s may not come into the start', (_, routes) => {
  expect(check(routes)).toEqual([expect.stringContaining(ROUTES)]);
});

test.each([
  ['a lazy import', "const load = () => import('./screens/KycFormScreen');"],
  ['a type', "import type { Props } from './screens/KycFormScreen';"],
])('%s brings nothing into the start', (_, routes) => {
  expect(check(routes)).toEqual([]);
});
