import { isRecord } from '@/core/shared/isRecord';

const MEANT_FOR_THE_USER = 410;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** A failure holds its envelope as `data` or, that of a raise, as `response`. */
function readEnvelope(failure: unknown) {
  const envelope = isRecord(failure) ? (failure.data ?? failure.response) : undefined;
  return isRecord(envelope) && isRecord(envelope.status)
    ? { message: envelope.message, status: envelope.status, code: Number(envelope.status.code) }
    : undefined;
}

/** The words of a refusal that are meant for the user; nothing for any other failure. */
export function readRefusal(failure: unknown) {
  const envelope = readEnvelope(failure);
  if (envelope?.code !== MEANT_FOR_THE_USER) return undefined;
  const { name, message } = envelope.status;
  return { message: textOf(envelope.message), status: { name: textOf(name), message: textOf(message) } };
}

/** Whether the back end has said no. Its own trouble is none, nor is a session that was ended elsewhere (12000). */
export const isRefused = (failure: unknown) => (readEnvelope(failure)?.code ?? Infinity) < 500;

/** For analytics. An error would be written as "{}". */
export const toJsonText = (failure: unknown) =>
  JSON.stringify(failure, (_key, value: unknown) =>
    value instanceof Error ? { name: value.name, message: value.message } : value,
  );
