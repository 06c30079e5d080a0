import { isRecord } from '@/core/shared/isRecord';

type Members = Record<string, unknown>;

/** Deletes the members that are records without members. */
export function clean<Value extends Members>(value: Value): Value {
  for (const [name, member] of Object.entries(value)) {
    if (isRecord(member) && Object.keys(member).length === 0) delete value[name];
  }
  return value;
}

/** Deletes from the new request, at any depth, what the old one says too. */
export function removeMatchingProperties<Request extends Members>(
  oldRequest: Members,
  newRequest: Request,
): Request {
  for (const [name, before] of Object.entries(oldRequest)) {
    const now = newRequest[name];
    if (isRecord(before) && isRecord(now)) removeMatchingProperties(before, now);
    else if (before === now) delete newRequest[name];
  }
  return clean(newRequest);
}
