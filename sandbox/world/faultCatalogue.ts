import { FAULT_CODES, type FaultCodeInfo } from './fleet/data/faultCodes';

type CatalogueRecord = FaultCodeInfo & { id: string; manufacturer?: string };

/** "520|1-3@0" is SID 520 with FMI 3 of control unit 0. */
export const codeStringOf = ({ code, tags, fmi, dtc_mid }: FaultCodeInfo) =>
  `${code}${tags?.includes('sid') ? '|1' : ''}-${fmi}@${dtc_mid}`;

/** A code string may leave out its control unit, its FMI and its SID mark. */
export function isNamedBy(info: FaultCodeInfo, codeString: string): boolean {
  const [, code, fmi = info.fmi, mid = info.dtc_mid] =
    /^([^|@-]+)(?:\|1)?(?:-([^@]+))?(?:@(.+))?$/.exec(codeString) ?? [];
  return code === info.code && fmi === info.fmi && Number(mid) === info.dtc_mid;
}

/** The descriptions of fault codes, which the operator's staff keep up. */
export class FaultCatalogue {
  readonly records: CatalogueRecord[] = [];

  constructor() {
    for (const { info } of FAULT_CODES) if (info.description) this.add(info);
  }

  add(info: Omit<CatalogueRecord, 'id'>): void {
    this.records.push({ ...info, id: `dtc-${this.records.length + 1}` });
  }

  describes(info: FaultCodeInfo): boolean {
    return this.records.some((record) => codeStringOf(record) === codeStringOf(info));
  }
}
