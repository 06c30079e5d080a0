/** In the user's unit, whichever that is: the number is never converted. */
export const REGEN_TRIGGER_SPEED = 40;
/** Hours on the highway that burn off the soot. */
export const REGEN_DURATION = 1;
/** Engine hours after which an alert that stays is a case for the workshop. */
export const ENGINE_HOUR_THRESHOLD = 6;

/** All texts but the label are translation keys. */
interface SootAdvice {
  statement: string;
  /** Without it there is a choice between the highway and a parked regeneration. */
  single?: { label: 'Optional' | 'Action'; text: string };
}

export const HIGHWAY_DRIVE = 'dpf_recommended_actions_minor1';
const OPTIMAL_BUT_DUE = 'overall dpf health is optimal but currently regeneration is required';
const DUE = 'regeneration is required';
const NOT_URGENT: SootAdvice = {
  statement: 'no urgent action required',
  single: { label: 'Optional', text: HIGHWAY_DRIVE },
};

/** By the filter's health (good, minor), then by its soot status. */
const SOOT_ADVICE: readonly (readonly (SootAdvice | undefined)[])[] = [
  [
    undefined,
    NOT_URGENT,
    { statement: OPTIMAL_BUT_DUE, single: { label: 'Action', text: 'DPF_recommendedActions_major2' } },
    { statement: OPTIMAL_BUT_DUE },
  ],
  [
    NOT_URGENT,
    NOT_URGENT,
    { statement: DUE, single: { label: 'Action', text: HIGHWAY_DRIVE } },
    { statement: DUE },
  ],
];

export const getSootAdvice = (health: number, sootStatus = 0) => SOOT_ADVICE[health]?.[sootStatus];

export interface AdviceSubject {
  algoName?: string | null;
  health: number;
  /** Null when the filter reports that it has none. */
  sootStatus?: number | null;
  frpType?: string | null;
  AID_BULLETIN?: string;
}

const WITHOUT_ADVICE: readonly unknown[] = ['frp', 'ect', 'bat'];

/** A soot status that isn't known is not a good one. */
export const hasAdviceSection = ({ algoName, health, sootStatus, frpType }: AdviceSubject) =>
  algoName === 'aid' ||
  ([0, 1, 2].includes(health) &&
    (health !== 0 || sootStatus !== 0) &&
    (health === 2 || sootStatus !== null) &&
    frpType?.toLowerCase() !== 'good' &&
    !WITHOUT_ADVICE.includes(algoName));

export const hasAdviceHeading = ({ algoName, health, sootStatus, AID_BULLETIN }: AdviceSubject) =>
  Boolean((AID_BULLETIN || algoName !== 'aid') && (health || sootStatus));

const frpChecksOf = (category: string) =>
  [1, 2, 3].map((step) => `frp recommended actions ${category}${step}`);

/** Translation keys of what to check for a rail pressure that is too high, too low, or both in turn. */
export function getFrpChecks(frpType?: string | null): string[] {
  const type = frpType?.toLowerCase();
  return frpChecksOf(type === 'high' || type === 'low' ? type : 'mixed');
}
