import { isCancelled, loggedOutError } from '@/core/http/client';
import type { Headers } from '@/core/http/headers';
import { pauseInSession } from '@/core/http/pauseInSession';
import { poll } from '@/core/http/poll';
import { watchSession } from '@/core/http/sessionEra';
import { executeJobAPI } from '@/core/shared/executeJob';
import { getAtPath } from '@/core/store/path';
import { store } from '@/core/store/store';
import type { JobRequest } from '../types';
import { downloadJobFile } from './downloadJobFile';
import { getJobResultAPI } from './getJobResult';
import { setJobStatus } from './jobExecuter';
import { reportGeneratorActions } from './reportGenerator';

const TRIES = 5;
const RETRY_AFTER = 1000;
const POLL_EVERY = 2000;
const TIME_LIMIT = 120_000;

interface Polling {
  jobDefinition: JobRequest;
  responseType?: string;
  /** The output to wait for. */
  responseKey: string;
  headers?: Headers;
  /** Gives the output as it is, whatever its type. */
  getJobResultOnly?: boolean;
  noTimeout?: boolean;
}

export function isValidHttpUrl(text: string | null | undefined): text is string {
  try {
    return ['http:', 'https:'].includes(new URL(text ?? '').protocol);
  } catch {
    return false;
  }
}

async function startJob({ jobDefinition, headers }: Polling) {
  for (let tries = 1; ; tries += 1) {
    try {
      return await executeJobAPI({ body: jobDefinition, headers });
    } catch (failure) {
      if (isCancelled(failure)) throw failure;
      await pauseInSession(RETRY_AFTER);
      if (tries === TRIES) throw failure;
    }
  }
}

/** Starts a job and waits for its output: a workbook is read, a PDF only announced. */
export async function jobPolling(polling: Polling): Promise<unknown> {
  const { responseType, responseKey, getJobResultOnly, noTimeout } = polling;
  const jobId = String(getAtPath(await startJob(polling), 'result.0.id') ?? '');
  if (!jobId) throw new Error('No new job id found');
  store.dispatch(setJobStatus({ jobId, isCompleted: false }));

  const hasSessionEnded = watchSession();
  const startedAt = Date.now();
  const isFile = responseType === 'pdf' || responseType === 'xlsx';
  const read = async () => {
    const output = (await getJobResultAPI(jobId)).result?.[0]?.[responseKey];
    return (getJobResultOnly && output) || (isFile && isValidHttpUrl(output)) ? output : undefined;
  };
  await pauseInSession(POLL_EVERY);
  const output = await poll(read, {
    every: POLL_EVERY,
    isOver: () => !noTimeout && Date.now() - startedAt >= TIME_LIMIT,
  });
  if (!output) throw hasSessionEnded() ? loggedOutError() : new Error('Job response timeout');
  if (getJobResultOnly || !isFile) return output;
  store.dispatch(reportGeneratorActions.setExportObject({ [responseType]: output }));
  return responseType === 'xlsx' ? downloadJobFile(output, responseType) : undefined;
}
