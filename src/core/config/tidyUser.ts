import type { UserRecord } from '@/core/records/user';

const TEXTS = ['username', 'firstName', 'lastName', 'firstname', 'lastname', 'email'] as const;

/** Screens rely on texts and a list where a record may hold numbers. It is posted back whole, so none of it is dropped. */
export function tidyUser(user: UserRecord): UserRecord {
  const numbers = TEXTS.filter((key) => typeof user[key] === 'number');
  const phones: unknown = user.notify_phones;
  return {
    ...user,
    ...Object.fromEntries(numbers.map((key) => [key, String(user[key])])),
    ...(phones != null && { notify_phones: [phones].flat().filter(Boolean).map(String) }),
  };
}
