/*
 * Decides whether a value satisfies a query's condition. A list asks for one equal member, while
 * in a record every test that is given must pass.
 */
import type { Condition } from './querySchema';

function meetsOne(value: unknown, condition: NonNullable<Condition>): boolean {
  // Compares strictly, without conversion: the text "5" doesn't match the number 5.
  if (Array.isArray(condition)) return condition.some((member) => member === value);
  const { gt, gte, lt, lte, not_null, like, notIn } = condition;
  const isMissing = value === undefined || value === null;
  // NaN fails every bound, so a missing value doesn't pass "lt 10" as if it were 0.
  const number = isMissing ? Number.NaN : Number(value);
  const text = String(value ?? '');
  return (
    (gt === undefined || number > gt) &&
    (gte === undefined || number >= gte) &&
    (lt === undefined || number < lt) &&
    (lte === undefined || number <= lte) &&
    !(not_null && isMissing) &&
    (!like || like.some((part) => text.toLowerCase().includes(part.toLowerCase()))) &&
    !notIn?.includes(text)
  );
}

/** Null, an empty list and an empty record ask for nothing: that is how clients send a filter that is not set. */
export const isConstraint = (condition: Condition): condition is NonNullable<Condition> =>
  condition !== null && Object.keys(condition).length > 0;

/**
 * For a value that is itself a list one fitting member is enough, and an empty list meets nothing.
 */
export const meets = (value: unknown, condition: NonNullable<Condition>): boolean =>
  Array.isArray(value) ? value.some((member) => meetsOne(member, condition)) : meetsOne(value, condition);
