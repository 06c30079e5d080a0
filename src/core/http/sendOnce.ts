import { getConfig } from '@/core/config/configStore';
import { isCancelled } from './client';
import { isUnanswered } from './isUnanswered';
import { withinLimit } from './withinLimit';

/** The account in use when the save was pressed. A push may lead on to another before the answer is given up. */
export type AccountId = string | null | undefined;

/**
 * For saves that must not be done twice. Without an answer the back end may have done it all the same: `find` looks, at
 * once and, where that fails too, before the same is sent again.
 */
export function sendOnce<Sent extends object, Answer>(
  send: (sent: Sent, accountId: AccountId) => Promise<Answer>,
  /** Gives what the save would have; false or nothing if it wasn't done. Throws if it can't tell. */
  find: (sent: Sent, accountId: AccountId) => Promise<Answer | false | null | undefined>,
  /** What must not be done twice, where that is less than all of `sent` in its account. */
  subjectOf: (sent: Sent, accountId: AccountId) => unknown = (sent, accountId) => [accountId, sent],
): (sent: Sent) => Promise<Answer> {
  /** What may have been done, as texts. */
  const unclear = new Set<string>();

  return async (sent) => {
    const { accountId } = getConfig();
    const subject = JSON.stringify(subjectOf(sent, accountId));
    const settle = async () => {
      const found = await withinLimit(find(sent, accountId));
      unclear.delete(subject);
      return found;
    };

    const before = unclear.has(subject) && (await settle());
    if (before) return before;
    try {
      return await send(sent, accountId);
    } catch (failure) {
      if (!isUnanswered(failure)) throw failure;
      unclear.add(subject);
      const found = await settle().catch((missed: unknown) => {
        // The person has logged out: whoever comes next must not hear of this failure.
        if (isCancelled(missed)) throw missed;
      });
      if (found) return found;
      throw failure;
    }
  };
}
