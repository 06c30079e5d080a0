import type { UserRecord } from '@/core/records/user';

/** The account that a person's settings are saved under. */
export const getAccountId = ({ accountId, id }: UserRecord) => accountId || id;
