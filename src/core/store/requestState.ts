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
export const failed = (error: unknown): RequestState<never> => ({ ...IDLE, error });
