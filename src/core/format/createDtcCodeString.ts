type Part = string | number | null;

export interface DtcCodeParts {
  code?: Part;
  fmi?: Part;
  dtc_mid?: Part;
  mid?: Part;
  tags?: readonly string[] | null;
}

/** 0 is an FMI and a MID like any other. */
const after = (sign: string, part?: Part) => (part === undefined || part === null ? '' : `${sign}${part}`);

/** How a fault code is named in requests and keys: "520|1-3@0" is SID 520 with FMI 3 of control unit 0. */
export const createDtcCodeString = ({ code, tags, fmi, dtc_mid, mid }: DtcCodeParts): string =>
  `${code ?? ''}${Array.isArray(tags) && tags.includes('sid') ? '|1' : ''}${after('-', fmi)}${after('@', dtc_mid ?? mid)}`;
