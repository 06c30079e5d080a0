import type { DriverRecord } from '@/core/records/driver';
import { openUrl } from '@/platform/urls';

type Phones = DriverRecord['phone'] | string | number;

/** A driver's numbers one by one: a single entry may hold several, parted by a slash. */
export const listPhoneNumbers = (phones: Phones): string[] =>
  [phones ?? []]
    .flat()
    .flatMap((entry) => String(entry).split('/'))
    .map((number) => number.trim())
    .filter((number) => /\d/.test(number));

/** The last number is the one in use. Nothing but its digits and its plus gets into an address. */
export function getNumberToDial(phones: Phones): string | undefined {
  const number = listPhoneNumbers(phones).at(-1);
  return number && `${/^\D*\+/.test(number) ? '+' : ''}${number.replace(/\D/g, '')}`;
}

/** Opens the dialler; a device without one stays as it is. */
export async function dial(phones: Phones, scheme: 'tel:' | 'tel://'): Promise<void> {
  const number = getNumberToDial(phones);
  if (number) await openUrl(`${scheme}${number}`).catch(() => {});
}
