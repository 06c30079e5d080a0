import { NoAnswerError } from '@/core/http/envelope';
import { asFailure } from '@/core/http/failure';

/** An error's own message; an answer that refused, or none at all, gets the worker's text. */
export const failureText = (failure: unknown, ownText: string): string =>
  failure instanceof NoAnswerError ? ownText : asFailure(failure).message || ownText;

export const failed = (failure: unknown, ownText: string) => ({
  loading: false,
  errorMessage: failureText(failure, ownText),
});
