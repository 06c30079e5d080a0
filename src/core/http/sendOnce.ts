import { isUnanswered } from './isUnanswered';
import { withinLimit } from './withinLimit';

/**
 * For saves that must not be done twice. Without an answer the back end may have done it all the same: `find` looks, at
 * once and, where that fails too, before the same is sent again. It gives what the save would have, or nothing.
 */
export function sendOnce<Sent extends object, Answer>(
  send: (sent: Sent) => Promise<Answer>,
  find: (sent: Sent) => Promise<Answer | undefined>,
): (sent: Sent) => Promise<Answer> {
  /** What may have been done, as text. */
  let unclear: string | undefined;

  async function settle(sent: Sent) {
    const found = await withinLimit(find(sent));
    unclear = undefined;
    return found;
  }

  return async (sent) => {
    const text = JSON.stringify(sent);
    const before = unclear === text ? await settle(sent) : undefined;
    if (before !== undefined) return before;
    try {
      return await send(sent);
    } catch (failure) {
      if (!isUnanswered(failure)) throw failure;
      unclear = text;
      const found = await settle(sent).catch(() => undefined);
      if (found === undefined) throw failure;
      return found;
    }
  };
}
