import { createDtcCodeString } from '@/core/format/createDtcCodeString';
import { splitFault } from './codeStrings';
import type { DtcInfoRecord, DtcInfoStore, ListedFault } from './types';

/** Makers give one code different meanings. */
export const getInfoKey = (codeString: string, manufacturer?: string) =>
  manufacturer ? `${codeString}+${manufacturer}` : codeString;

const isKnown = (fmi: unknown) => fmi !== undefined && fmi !== null && fmi !== '';

/** "100-1" begins "100-1@0", but not "100-18@0", which is another fault. */
const beginsWith = (codeString: string, beginning: string) =>
  beginning !== '' &&
  codeString.startsWith(beginning) &&
  /^([-@]|$)/.test(codeString.slice(beginning.length));

/**
 * Files the answered descriptions for the codes that were asked about. The back end may know a code more loosely than
 * it was asked, such as without its control unit.
 */
export function matchInfo(
  candidates: readonly ListedFault[],
  answered: readonly DtcInfoRecord[],
  manufacturer?: string,
): DtcInfoStore {
  const indexed = new Map(
    answered.map((record) => {
      const codeString = createDtcCodeString(record);
      return [codeString, { ...record, codeString }];
    }),
  );
  const found = new Map<string, DtcInfoRecord>();

  const findExactly = (fault: ListedFault) => {
    const { code, fmi } = splitFault(fault);
    const isSame = (record: DtcInfoRecord) => record.code === code && String(record.fmi) === String(fmi);
    return (
      indexed.get(fault.codeString) ?? (code && isKnown(fmi) ? [...indexed.values()].find(isSame) : undefined)
    );
  };
  const unmatched = new Set<string>();
  for (const fault of candidates) {
    const record = findExactly(fault);
    if (record) found.set(record.codeString, record);
    else unmatched.add(fault.codeString);
  }

  for (const codeString of unmatched) {
    const general = answered.find((record) => beginsWith(codeString, createDtcCodeString(record)));
    if (general) found.set(codeString, general);
  }

  // What merely has a like code is kept under its own name, where it can't be taken for the candidate's.
  for (const codeString of [...unmatched].filter((candidate) => !found.has(candidate))) {
    const related = answered.find(({ code }) => code && codeString.includes(code));
    if (related) found.set(createDtcCodeString(related), related);
  }

  return Object.fromEntries(
    [...found].map(([codeString, record]) => [getInfoKey(codeString, manufacturer), record]),
  );
}

/** The description of a row: its own, else one of its code and FMI, else one that was fetched for no maker. */
export function findInfo(
  store: DtcInfoStore,
  fault: ListedFault,
  manufacturer?: string,
): DtcInfoRecord | undefined {
  const own = store[getInfoKey(fault.codeString, manufacturer)];
  if (own) return own;
  const { code, fmi } = splitFault(fault);
  const alike = Object.entries(store).find(
    ([key, record]) =>
      record.code === code &&
      String(record.fmi) === String(fmi) &&
      key.endsWith(getInfoKey('', manufacturer)),
  );
  return alike?.[1] ?? store[fault.codeString.replace('+', '')];
}
