/** The body of every answer of the back end; some endpoints send the code as text. */
export interface ResponseEnvelope<Result = unknown> {
  status?: { code?: number | string; msg?: string };
  result?: Result;
}

/** The transfer failed. Its message says nothing: a caller that has better words prefers those. */
export class NoAnswerError extends Error {
  constructor() {
    super('Something went wrong');
  }
}

const SUCCESS = 200;
const SESSION_EXPIRED = 12000;

function hasCode(answer: unknown, code: number): boolean {
  if (typeof answer !== 'object' || answer === null || !('status' in answer)) return false;
  const { status } = answer as ResponseEnvelope;
  return status?.code !== undefined && Number(status.code) === code;
}

export const isSuccess = (answer: unknown) => hasCode(answer, SUCCESS);
export const isSessionExpired = (answer: unknown) => hasCode(answer, SESSION_EXPIRED);

/** Gives the answer back when the back end said yes and throws it whole when it said no; an error when none came. */
export function requireSuccess<Answer>(answer: Answer | undefined): Answer {
  // A text is somebody else's page, such as a proxy's.
  if (!answer || typeof answer === 'string') throw new NoAnswerError();
  if (!isSuccess(answer)) throw answer;
  return answer;
}
