import { z } from 'zod';
import type { SignedInCall } from '../server/endpoint';
import { vehiclesOpenTo } from '../world/access';
import type { Vehicle } from '../world/fleet/vehicles';

/** Values parted by commas, of a key that may come more than once. An empty value asks for nothing. */
export const idList = z
  .union([z.string(), z.array(z.string())])
  .optional()
  .transform((values = []) =>
    [values]
      .flat()
      .flatMap((text) => text.split(','))
      .filter(Boolean),
  );

export const isAmong = (asked: readonly string[], value: string | number | undefined): boolean =>
  asked.length === 0 || asked.includes(String(value));

/** The vehicles of the request's account, or those of them that it names. */
export function vehiclesAsked(
  { person, region, accountId = person.record.accountId }: SignedInCall<unknown, unknown>,
  ids: readonly string[] = [],
): Vehicle[] {
  const account = accountId === person.record.id ? person.record.accountId : accountId;
  return vehiclesOpenTo(person, region.vehicles).filter(
    ({ id, accountsWithAccess }) => accountsWithAccess.includes(account) && isAmong(ids, id),
  );
}
