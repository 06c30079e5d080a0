import { createDtcCodeString } from '@/core/format/createDtcCodeString';
import type { DtcCodesSummary, DtcHistoryRow, FaultRecord, ListedFault } from './types';

export const DTC_ALERT_TYPE = ['active', 'inactive'] as const;

const LIVE = 1;

export function getCodeAndFmiFromDTCCode(text?: string | number | null) {
  if (!text) return { code: null, fmi: null };
  const [code, fmi] = String(text).split('-');
  return { code, fmi };
}

/** A record's code and FMI apart; an FMI inside the code wins over the field. */
export function splitFault(record: Pick<FaultRecord, 'code' | 'fmi'>) {
  const { code, fmi } = getCodeAndFmiFromDTCCode(record.code);
  return { code: code || record.code, fmi: fmi || record.fmi };
}

function codeStringOf(record: FaultRecord): string {
  const { code, fmi } = splitFault(record);
  return createDtcCodeString({
    code,
    fmi: fmi === '' ? null : fmi,
    mid: record.mid,
    tags: record.is_sid === true ? ['sid'] : null,
  });
}

/** Of a code that is both live and stored, too, only the first stays. */
export function dedupeCodes<Fault extends FaultRecord>(records: readonly Fault[]): Fault[] {
  const seen = new Set<string>();
  return records.filter(({ mid, is_sid, code, fmi }) => {
    const identity = JSON.stringify([mid, is_sid, code, fmi].map((field) => field?.toString()));
    return !seen.has(identity) && seen.add(identity);
  });
}

export function getCodesSummary(records?: readonly FaultRecord[] | null): DtcCodesSummary {
  const codes = dedupeCodes(records ?? []).map(
    (record): ListedFault => ({
      ...record,
      // Some trackers send a code without an FMI as a number.
      code: record.code?.toString(),
      codeString: codeStringOf(record),
      displayCode: record.code?.toString().split('-')[0],
    }),
  );
  const liveCodes = codes.filter(({ status }) => status === LIVE);
  const storedCodes = codes.filter(({ status }) => status !== LIVE);
  return {
    liveCount: liveCodes.length,
    storedCount: storedCodes.length,
    liveCodes,
    storedCodes,
    uniqueCodeStrings: codes.map(({ codeString }) => codeString),
    uniqueCodes: Object.fromEntries(codes.map((code) => [code.codeString, code])),
  };
}

/** Gives a row of the history the fields of a vehicle's own codes. */
export function listHistoryRow(row: DtcHistoryRow): ListedFault {
  const { code, fmi } = splitFault({ code: row.type, fmi: row.fmi });
  const codeString = createDtcCodeString({ code, fmi, mid: row.mid });
  return { ...row, code, fmi, dtc_mid: row.dtc_mid ?? row.mid, codeString };
}
