import { RequestError } from './client';
import { NoAnswerError } from './envelope';

/** No envelope came back, so nobody knows what the back end did: read the record again before you offer another try. */
export const isUnanswered = (failure: unknown) =>
  failure instanceof RequestError || failure instanceof NoAnswerError;
