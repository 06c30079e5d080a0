import type { PayloadAction } from '@reduxjs/toolkit';

/** Of a request whose outcome a screen shows, and then resets. */
export interface RequestState {
  result: unknown;
  loaded: boolean;
  loading: boolean;
  error: unknown;
}

export const IDLE: RequestState = { result: null, loaded: false, loading: false, error: null };

export const started = (): RequestState => ({ ...IDLE, loading: true });

export const succeeded = (_: RequestState, { payload }: PayloadAction<unknown>): RequestState => ({
  ...IDLE,
  loaded: true,
  result: payload,
});

export const failed = (_: RequestState, { payload }: PayloadAction<unknown>): RequestState => ({
  ...IDLE,
  error: payload ?? null,
});
