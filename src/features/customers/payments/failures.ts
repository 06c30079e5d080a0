import { isRecord } from '@/core/shared/isRecord';

const MEANT_FOR_THE_USER = 410;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/**
 * The words of a refusal that are meant for the user; nothing for any other failure. A failure holds its envelope as
 * `data` or, that of a raise, as `response`.
 */
export function readRefusal(failure: unknown) {
  const envelope = isRecord(failure) ? (failure.data ?? failure.response) : undefined;
  if (!isRecord(envelope) || !isRecord(envelope.status)) return undefined;
  const { code, name, message } = envelope.status;
  if (Number(code) !== MEANT_FOR_THE_USER) return undefined;
  return { message: textOf(envelope.message), status: { name: textOf(name), message: textOf(message) } };
}

/** For analytics. An error would be written as "{}". */
export const toJsonText = (failure: unknown) =>
  JSON.stringify(failure, (_key, value: unknown) =>
    value instanceof Error ? { name: value.name, message: value.message } : value,
  );
