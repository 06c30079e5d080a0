import { RequestError } from './client';
import { SILENCE_LIMIT } from './limits';
import { watchStall } from './watchStall';

interface Watch {
  signal: AbortSignal;
  onDownloadProgress: () => void;
}

/**
 * For what the back end works on before it answers, while a button waits: fails once no byte has come for too long. The
 * whole answer may take as long as it needs.
 */
export async function failWhenSilent<Answer>(request: (watch: Watch) => Promise<Answer>): Promise<Answer> {
  const silence = new AbortController();
  const stall = watchStall(SILENCE_LIMIT, () => silence.abort());
  try {
    return await request({ signal: silence.signal, onDownloadProgress: stall.move });
  } catch (failure) {
    // The HTTP client calls it a cancellation, of which nobody would be told.
    throw silence.signal.aborted ? new RequestError('Network Error') : failure;
  } finally {
    stall.end();
  }
}
