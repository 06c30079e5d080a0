import { isValidElement } from 'react';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  (Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype);

/**
 * Whether two sets of properties draw the same. Elements are compared by type, key and properties: their
 * other fields can lead back to themselves. Instances of classes are the same only when they are one.
 */
export function hasSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (isValidElement(one) && isValidElement(other)) {
    return one.type === other.type && one.key === other.key && hasSameContent(one.props, other.props);
  }
  if (!isRecord(one) || !isRecord(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && hasSameContent(one[key], other[key]))
  );
}
