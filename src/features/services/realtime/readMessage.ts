import { isRecord } from '@/core/shared/isRecord';
import type { RealtimeMessage } from './types';

/** A part of a message; one that is missing, or is no record, reads as empty. */
export const partOf = (value: unknown): Record<string, unknown> => (isRecord(value) ? value : {});

/** Nothing for a payload that isn't a record in JSON. */
export function readMessage(payload: string): RealtimeMessage | undefined {
  try {
    const parsed: unknown = JSON.parse(payload);
    return isRecord(parsed) ? parsed : undefined;
  } catch {
    return undefined;
  }
}
