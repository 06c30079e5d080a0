import { asFailure } from '@/core/http/failure';

/** An error's own message; an answer that refused, or none at all, gets the worker's text. */
export const failureText = (failure: unknown, ownText: string): string =>
  asFailure(failure).message || ownText;

export const failed = (failure: unknown, ownText: string) => ({
  loading: false,
  errorMessage: failureText(failure, ownText),
});
