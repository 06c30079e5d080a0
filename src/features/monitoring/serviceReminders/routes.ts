import { defineRoute } from '@/core/navigation/routeRows';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import { ionicon } from '@/ui/icons/routeIcons';
import { modalTitle } from '@/ui/text/modalTitle';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ServiceRemindersScreen: undefined;
    AddServiceLogScreen: { data: ServiceReminder };
  }
}

const Icon = ionicon('construct-outline');

export const serviceReminderRoutes = [
  defineRoute({
    name: 'ServiceRemindersScreen',
    place: 'drawer',
    scope: 'account',
    isAvailable: ({ user }) => Boolean(user?.access_config?.serviceReminders),
    filters: 'resets',
    label: 'service reminders',
    header: {},
    item: { Icon, order: 7 },
    bottomTab: { title: 'Service Reminder', Icon, order: 4 },
    showsBottomTabs: true,
    load: () => import('./screens/ServiceRemindersScreen'),
  }),
  defineRoute({
    name: 'AddServiceLogScreen',
    place: 'modal',
    header: { title: modalTitle('add service log'), look: 'raised' },
    load: () => import('./screens/AddServiceLogScreen'),
  }),
];
