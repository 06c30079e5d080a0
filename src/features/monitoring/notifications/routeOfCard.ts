/*
 * Decides where a tap on a notification's card leads. getDetails flattens the record into one
 * details object, and alert_type then picks the screen and the params it gets. An undefined result
 * means the card opens nothing. A type without its own case goes to the general alert screen,
 * which receives both the details and the record.
 */
import type { AlertLog } from '@/core/records/alert';
import type { PushNotificationRecord } from '@/features/monitoring/alerts/types';
import type { Translate } from '@/i18n/createI18n';
import { startCase } from '@/ui/text/textCase';
import { type Destination, toDailyReport } from './destination';

const CHECK_TITLES: Readonly<Partial<Record<string, string>>> = {
  ect: 'engine temperature check',
  bat: 'charging system analysis',
  dpf: 'diesel particulate filter',
};

/** A copy of what a notification tells, with what only its record knows. */
export const getDetails = (record: PushNotificationRecord): AlertLog => ({
  ...record.notificationData,
  notificationSentAt: record.notificationSentAt,
  ...(record.not_id && { account_name: record.account_name }),
});

/**
 * Looks at the first alerts_meta entry alone. The message is tested before the table, so an entry
 * named 'bat' whose message contains 'Boost pressure' gives 'air intake diagnostics', not
 * 'charging system analysis'. No entry, or an unlisted name, gives 'vehicle health'.
 */
function getCheckTitle({ alerts_meta }: AlertLog): string {
  const result = alerts_meta?.[0];
  if (result?.alert_msg?.includes('Boost pressure')) return 'air intake diagnostics';
  return CHECK_TITLES[result?.name ?? ''] ?? 'vehicle health';
}

/** What a tap on a notification's card opens, if anything. */
export function routeOfCard(
  record: PushNotificationRecord,
  { t, mayOpenDailyReport }: { t: Translate; mayOpenDailyReport: boolean },
): Destination | undefined {
  const details = getDetails(record);
  // With ||, an empty vehicle_id in the data also falls back to the record's.
  const subject = { notificationId: null, vehicleId: details.vehicle_id || record.vehicle_id };

  switch (details.alert_type) {
    case 'dtc': {
      const { dtcs, vehicle_tag, manufacturer, vehicle_model, timestamp } = details;
      return {
        name: 'FaultCodeTabsNavigator',
        params: { ...subject, dtcInfo: dtcs?.[0], vehicle_tag, manufacturer, vehicle_model, timestamp },
      };
    }
    case 'algo_output':
      return {
        name: 'VehicleHealthDetailsScreen',
        params: { ...subject, dataFromNotification: details, name: startCase(t(getCheckTitle(details))) },
      };
    case 'diesel_particulate_filter':
      return {
        name: 'VehicleHealthDetailsScreen',
        params: {
          ...subject,
          accountId: details.account_id || record.account_id,
          dataFromNotification: null,
          dpf: true,
          name: startCase(t('diesel particulate filter')),
          algo_name: 'dpf',
        },
      };
    case 'fleet_daily_report':
      return mayOpenDailyReport ? toDailyReport(details.start_time, null) : undefined;
    case 'def_low_level':
      return undefined;
    default:
      return { name: 'AlertDetailsScreen', params: { data: details, notification: record } };
  }
}
