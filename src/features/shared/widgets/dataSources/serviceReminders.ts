/*
 * Fetches service reminders and, for a widget, flattens each into a row of cells with the paging
 * beside the rows. `REMINDER_LIST` describes the request, `requestSource` sends it, and
 * `requireSuccess` checks the answer before it is shaped. Callers that leave `widgetFormatted`
 * unset get the checked answer whole.
 */
import { getShowableString } from '@/core/format/text';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import type { QueryPaging } from '@/features/services/dashboardQuery/types';
import {
  ACCOUNTS,
  key,
  RETAIL,
  SEVERITY,
  type SourceRequest,
  SPEC_FILTERS,
  WITH_ACCESS,
  ZONES,
} from './queryKeys';
import { requestSource } from './readSource';
import type { DataSourcePage, DataSourceParams } from './types';

export type ReminderAnswer = ResponseEnvelope<{
  reminders?: ServiceReminder[] | null;
  paging?: QueryPaging;
} | null>;

/** The keys that the list and its export begin with. */
export const REMINDER_KEYS = [
  key('psize', 'psize', 10),
  key('pnum', 'pnum', 1),
  key('status'),
  key('spec_ids', 'specId'),
  key('entity_ids'),
  key('get_account_info'),
];

/**
 * `WITH_ACCESS` is handed an object of its own, in which `canAccessAllReminders` stands in when
 * `accountsWithAccess` is falsy, so either parameter serves.
 */
const REMINDER_LIST: SourceRequest = {
  path: () =>
    'reminder/listServiceReminder?get_task_info=true&get_vehicle_current_odo=true&get_spec_info=true',
  keys: [
    ...REMINDER_KEYS,
    (params, config) =>
      WITH_ACCESS({ accountsWithAccess: params.accountsWithAccess || params.canAccessAllReminders }, config),
    key('groups', 'groupId'),
    SEVERITY,
    ZONES,
    ...SPEC_FILTERS,
    RETAIL,
    ACCOUNTS,
  ],
};

/**
 * The test is for truthiness, so 0 and an empty text show as '-' just like null.
 */
const shown = (text?: string | number | null) => (text ? getShowableString(text) : '-');

/**
 * The two odometer values pass unformatted and may be undefined. The tag gets its dash only for
 * null or undefined, so an empty tag stays empty.
 */
const rowOf = (reminder: ServiceReminder) => ({
  account_name: shown(reminder.account_info?.name),
  vehicle_tag: reminder.vehicle_info?.tag ?? '-',
  model: shown(reminder.spec_info?.model),
  status: shown(reminder.status_info?.status),
  consumables: shown(reminder.task_info?.name),
  current_odo: reminder.vehicle_info?.odo,
  due_odo: reminder.due_info?.due_by_odo,
});

/**
 * TypeScript takes the first overload that fits, so this narrow one has to stand before the
 * general one.
 */
export function listServiceRemindersAPI(
  params: DataSourceParams & { widgetFormatted: false },
): Promise<ReminderAnswer>;
export function listServiceRemindersAPI(
  params: DataSourceParams,
): Promise<ReminderAnswer | DataSourcePage<ReturnType<typeof rowOf>>>;
export async function listServiceRemindersAPI(params: DataSourceParams) {
  const answer = requireSuccess(
    await requestSource<ReminderAnswer>(REMINDER_LIST, params, !params.dontUseAccId),
  );
  if (!params.widgetFormatted) return answer;
  // A null result or a missing list becomes an empty page, not an error.
  return { data: answer.result?.reminders?.map(rowOf) ?? [], paging: answer.result?.paging };
}
