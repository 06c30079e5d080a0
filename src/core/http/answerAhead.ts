import { onSessionEnd } from './sessionEra';

/** Milliseconds for which an answer may wait for its screen. */
const FRESH_FOR = 10_000;

/**
 * Lets an answer travel while the screen that will ask for it is still being drawn. What `sendAhead` has asked serves
 * `ask` once, and only for the very same question.
 */
export function answerAhead<Query extends { signal?: AbortSignal }, Answer>(
  request: (query: Query) => Promise<Answer>,
) {
  let sent: { question: string; at: number; answer: Promise<Answer> } | undefined;
  const write = (query: Query) => JSON.stringify({ ...query, signal: undefined });
  onSessionEnd(() => {
    sent = undefined;
  });

  return {
    sendAhead(query: Query): void {
      const answer = request(query);
      // `ask` throws a failure; without this, one that nobody asks for would be reported as a crash.
      answer.catch(() => {});
      sent = { question: write(query), at: Date.now(), answer };
    },
    ask(query: Query): Promise<Answer> {
      if (sent?.question !== write(query)) return request(query);
      const { at, answer } = sent;
      sent = undefined;
      return Date.now() - at < FRESH_FOR ? answer : request(query);
    },
  };
}
