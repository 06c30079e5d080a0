import axios, {
  type AxiosRequestConfig,
  type AxiosResponse,
  CanceledError,
  isAxiosError,
  isCancel,
} from 'axios';
import { pause } from '@/core/shared/pause';
import { cancelTokenSource } from './cancelSource';
import { watchSession } from './sessionEra';

export const isCancelled = isCancel;

export const LOGGED_OUT = 'User logged out';
/** The cancellation of what has outlived its session. It names the reason itself: React Native's signals keep none. */
export const loggedOutError = () => new CanceledError(LOGGED_OUT);

/** What is left of a failed request: the HTTP client's own error holds headers and body, secrets among them. */
export class RequestError extends Error {
  readonly code?: string;
  /** HTTP status of the answer, if one came. */
  readonly status?: number;

  constructor(message: string, code?: string, status?: number) {
    super(message);
    this.name = 'RequestError';
    this.code = code;
    this.status = status;
  }
}

export function toRequestError(error: unknown): unknown {
  return isAxiosError(error) ? new RequestError(error.message, error.code, error.response?.status) : error;
}

/** Aborts when the first of the signals does. */
function joinSignals(signals: AbortSignal[]): { signal: AbortSignal; release: () => void } {
  const controller = new AbortController();
  const abort = () => controller.abort();
  for (const signal of signals) {
    if (signal.aborted) abort();
    signal.addEventListener('abort', abort);
  }
  const release = () => {
    for (const signal of signals) signal.removeEventListener('abort', abort);
  };
  return { signal: controller.signal, release };
}

const isWorthRetrying = (error: unknown) =>
  isAxiosError(error) && !isCancel(error) && (!error.response || error.response.status >= 500);

export interface RequestOptions extends Omit<AxiosRequestConfig, 'signal'> {
  signal?: AbortSignal;
  /** The k-th retry starts k seconds after the failure before it. */
  retryCount?: number;
}

/**
 * Sends a request that ends with the session: whatever comes back after that counts as cancelled. A cancelled one
 * rejects with the code "ERR_CANCELED".
 */
export async function sendRequest<Body>(options: RequestOptions): Promise<AxiosResponse<Body>> {
  const { signal: ownSignal, retryCount = 0, ...request } = options;
  const logout = cancelTokenSource.signal;
  const hasSessionEnded = watchSession();
  const { signal, release } = joinSignals([logout, ...(ownSignal ? [ownSignal] : [])]);
  try {
    for (let attempt = 1; !hasSessionEnded(); attempt += 1) {
      try {
        // To the person, an answer that never comes is a fault of the network like any other.
        const response = await axios.request<Body>({
          ...request,
          signal,
          timeoutErrorMessage: 'Network Error',
        });
        if (!hasSessionEnded()) return response;
      } catch (error) {
        if (attempt > retryCount || !isWorthRetrying(error)) throw error;
        await pause(attempt * 1000, signal);
      }
    }
  } catch (error) {
    if (!logout.aborted && !hasSessionEnded()) throw isCancel(error) ? error : toRequestError(error);
  } finally {
    release();
  }
  throw loggedOutError();
}
