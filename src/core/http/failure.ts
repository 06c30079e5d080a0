import type { ResponseEnvelope } from './envelope';

/** What a request throws: the answer that refused, or an error that has only a message. */
export type Failure<Answer extends object = ResponseEnvelope> = Partial<Answer> & { message?: string };

export const asFailure = <Answer extends object = ResponseEnvelope>(thrown: unknown): Failure<Answer> =>
  typeof thrown === 'object' && thrown !== null ? (thrown as Failure<Answer>) : {};

/** The reason in words, when there is one. */
export function messageOf(thrown: unknown): string | undefined {
  const { message, status } = asFailure(thrown);
  return message || (typeof status?.msg === 'string' && status.msg) || undefined;
}
