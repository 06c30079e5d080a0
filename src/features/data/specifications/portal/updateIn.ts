import type { Fields } from '../types';

type Change = (old: unknown) => unknown;

/** What is missing counts as empty, and so does the "" that loading a specification leaves in its place. */
export const mapOf = (value: unknown): Fields => (typeof value === 'object' ? { ...value } : {});
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** A copy of the top field of a path, with what lies at the path's end changed. */
export function updateIn(holder: unknown, [key = '', ...rest]: readonly string[], change: Change): Fields {
  const old = mapOf(holder)[key];
  return { [key]: rest.length === 0 ? change(old) : { ...mapOf(old), ...updateIn(old, rest, change) } };
}

export const merging =
  (fields: Fields): Change =>
  (old) => ({ ...mapOf(old), ...fields });

export const withoutKey =
  (key: string): Change =>
  (old) =>
    Object.fromEntries(Object.entries(mapOf(old)).filter(([name]) => name !== key));

export const appending =
  (item: unknown): Change =>
  (old) => [...listOf(old), item];

export const withoutItem =
  (item: unknown): Change =>
  (old) =>
    listOf(old).filter((one) => one !== item);

export const withoutIndex =
  (index: number): Change =>
  (old) =>
    listOf(old).filter((_, place) => place !== index);

export const mergingAt =
  (index: number, fields: Fields): Change =>
  (old) =>
    listOf(old).map((item, place) => (place === index ? merging(fields)(item) : item));
