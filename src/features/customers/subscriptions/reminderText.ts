import type { BadgeInfoRecord } from '@/core/records/badgeInfo';

const SENTENCE = /\(?[^.?!]+[.!?]\)?/g;

interface ReminderText {
  title?: string | null;
  headline?: string;
  lines: string[];
  note?: string | null;
}

/** What a reminder's card says: its parts if it has enough of them, else the sentences of its message. */
export function getReminderText({ title, header, body, note, message }: BadgeInfoRecord): ReminderText {
  const hasParts = Boolean((header && body) || note);
  const [headline, ...lines] = hasParts ? [header, body] : (message?.match(SENTENCE) ?? []);
  return {
    ...(hasParts && { title, note }),
    headline: headline?.replace('  ', ' '),
    lines: lines.flatMap((line) => line?.trim() || []),
  };
}

export const extractPhoneNumber = (text?: string | null) => text?.match(/\d{12}/)?.[0];

export const getSupportPhone = ({ data, message }: BadgeInfoRecord) =>
  data?.contact?.phone || extractPhoneNumber(message);
