import { NoAnswerError } from '@/core/http/envelope';

/** Of a request whose outcome a screen shows. */
export interface RequestState<Result = unknown> {
  result: Result | null;
  loaded: boolean;
  loading: boolean;
  error: unknown;
}

export const IDLE: RequestState<never> = { result: null, loaded: false, loading: false, error: null };
export const STARTED: RequestState<never> = { ...IDLE, loading: true };
export const succeeded = <Result>(result: Result): RequestState<Result> => ({
  ...IDLE,
  loaded: true,
  result,
});
/** Some requests reject with nothing, which would read as no failure. */
export const failed = (failure: unknown): RequestState<never> => ({
  ...IDLE,
  error: failure ?? new NoAnswerError(),
});
