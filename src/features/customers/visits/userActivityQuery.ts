import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

export const userActivityWidgetId = 'user-activity/checkin-history';

const value = (as: string) => ({ value: true, as });
const geography = (as: string) => ({ geography: true, as });

/** The visits of a period, newest first. Whose visits somebody may see is for the back end to decide. */
export const userActivityQuery: QueryTemplate = {
  filter: [
    {
      'user_activity.start_timestamp': '<timeRange>',
      'user_activity.entity_id': '<accountIds>',
      'user_activity.user_id': '<intUserIds>',
    },
  ],
  select: {
    'user.firstname': value('firstName'),
    'user.lastname': value('lastName'),
    'account.display_name': value('accountName'),
    'user_activity.id': value('id'),
    'user_activity.entity_id': value('accountId'),
    'user_activity.location': geography('location'),
    'user_activity.entity_type': value('entityType'),
    'user_activity.start_timestamp': value('startTimestamp'),
    'user_activity.end_timestamp': value('endTimestamp'),
    'user_activity.duration': value('duration'),
    'user_activity.type': value('type'),
    'user_activity.user_id': value('userId'),
    'user_activity.checkin_timestamp': value('checkinTimestamp'),
    'user_activity.checkin_location': geography('checkinLocation'),
    'user_activity.checkout_timestamp': value('checkoutTimestamp'),
    'user_activity.checkout_location': geography('checkoutLocation'),
    'user_activity.status': value('status'),
  },
  group_by: [],
  order_by: { 'user_activity.start_timestamp': -1 },
  limit: 10,
  pnum: 1,
};
