import { isValid } from 'date-fns';
import type { ServiceReminder } from '@/core/records/serviceReminder';
import type { CurrencyCode } from './currencies';
import type { MaintenanceHistoryEntry } from './types';

const NUMBER_FIELDS = ['odometer', 'cost', 'engineHours'] as const;
type NumberField = (typeof NUMBER_FIELDS)[number];

export interface ServiceLogForm extends Record<NumberField, string> {
  date: Date;
  currency: CurrencyCode;
  comment: string;
}

export type Mistake = NumberField | 'date';

const readingText = (reading?: number | null) => (reading ? String(Math.round(reading)) : '');

export const startForm = ({ vehicle_info }: ServiceReminder): ServiceLogForm => ({
  date: new Date(),
  currency: 'INR',
  cost: '',
  odometer: readingText(vehicle_info?.odo),
  engineHours: readingText(vehicle_info?.engine_hours),
  comment: '',
});

/** No grouping commas: "1,250" would be read as 1. */
const PLAIN_NUMBER = /^\d+(\.\d*)?$/;

export function findMistakes(form: ServiceLogForm): Mistake[] {
  const fields = NUMBER_FIELDS.filter((field) => !PLAIN_NUMBER.test(form[field].trim()));
  return isValid(form.date) ? fields : ['date', ...fields];
}

const wholePart = (text: string) => Number.parseInt(text, 10);

export const toHistoryEntry = (form: ServiceLogForm, reminder: ServiceReminder): MaintenanceHistoryEntry => ({
  end_date: form.date.getTime(),
  complete_odo: wholePart(form.odometer),
  account_id: reminder.account_id?.toString(),
  accounts_with_access: (reminder.accounts_with_access ?? []).flatMap((id) =>
    id && id !== 'undefined' ? id : [],
  ),
  entity_id: reminder.entity_id,
  entity_type: reminder.entity_type,
  spec_id: reminder.spec_id,
  reminders_done: [reminder.id],
  complete_engine_hours: wholePart(form.engineHours),
  service_cost: { value: wholePart(form.cost), currency: form.currency },
  comment: form.comment,
});
