import { isRecord } from '@/core/shared/isRecord';

const isGoneOrRecord = (item: unknown) =>
  item === null || (isRecord(item) && ('id' in item || '_id' in item || 'not_id' in item));

/**
 * A list of the back end may hold null in the place of a record that is gone, which nobody can show. Lists of anything
 * else stay as they came: there a null is a gap that belongs between two readings.
 */
export function dropGoneRecords(answer: unknown, isResult = false): void {
  if (!isRecord(answer)) return;
  for (const [key, value] of Object.entries(answer)) {
    if (!Array.isArray(value)) {
      if (key === 'result' && !isResult) dropGoneRecords(value, true);
    } else if (value.includes(null) && value.every(isGoneOrRecord)) {
      answer[key] = value.filter((item) => item !== null);
    }
  }
}
