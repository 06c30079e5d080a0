/*
 * Describes the four subscription screens as route rows and adds their names to the app's
 * `RouteParams`, so that the type of a route's parameters is known wherever it is used. A row
 * names its place and the import that loads the screen; the other fields belong to the places that
 * need them, such as the label and icon of the drawer item.
 */
import { toTitleCase } from '@/core/format/text';
import { defineRoute } from '@/core/navigation/routeRows';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { materialIcon } from '@/ui/icons/routeIcons';
import { SubscriptionMenuSlot } from './components/menu/SubscriptionMenuSlot';

/**
 * This merges into the core interface, so the keys must match the `name` of the rows below.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SubscriptionsInfoScreen: undefined;
    SubscriptionFeedbackScreen: undefined;
    RequestListScreen: undefined;
    /** Reminders, of which the first is shown. */
    SubscriptionsScreen: readonly BadgeInfoRecord[] | undefined;
  }
}

export const subscriptionRoutes = [
  defineRoute({
    name: 'SubscriptionsInfoScreen',
    place: 'drawer',
    // The import sits in a function, so the screen's code isn't requested until `load` is called.
    load: () => import('./screens/SubscriptionsInfoScreen'),
    isAvailable: ({ isSubscriptionsAvailable }) => isSubscriptionsAvailable,
    scope: 'account',
    label: 'Subscriptions',
    header: { Actions: SubscriptionMenuSlot },
    item: { Icon: materialIcon('credit-card-refresh-outline'), order: 11 },
    showsBottomTabs: true,
    startsAfresh: true,
  }),
  defineRoute({
    name: 'SubscriptionFeedbackScreen',
    place: 'modal',
    load: () => import('./screens/SubscriptionFeedbackScreen'),
    header: { title: (t) => toTitleCase(t('cancel subscriptions')), look: 'flat' },
  }),
  defineRoute({
    name: 'RequestListScreen',
    place: 'modal',
    load: () => import('./screens/RequestListScreen'),
    header: { title: (t) => toTitleCase(t('requests')), look: 'raised' },
  }),
  defineRoute({
    name: 'SubscriptionsScreen',
    place: 'root',
    load: () => import('./screens/SubscriptionsScreen'),
  }),
];
