import type { DrivingModeEntry, HistorySummary } from './types/summaries';

const MODE_ORDER = ['MODE_LIGHT', 'MODE_HEAVY', 'MODE_TURBO'];

/** Whole percents that add up to 100: the largest remainders get the missing points. */
function wholePercents(amounts: readonly number[]): number[] {
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  if (!total) return amounts.map(() => 0);
  const shares = amounts.map((amount) => (amount / total) * 100);
  const missing = 100 - shares.reduce((sum, share) => sum + Math.floor(share), 0);
  const raised = shares
    .map((share, index) => ({ index, remainder: share % 1 }))
    .sort((one, other) => other.remainder - one.remainder)
    .slice(0, missing)
    .map(({ index }) => index);
  return shares.map((share, index) => Math.floor(share) + Number(raised.includes(index)));
}

/** Gives each driving mode its share of the time and its fixed place. Unknown modes count, then drop out. */
export function simplifyPercentages(summary: HistorySummary): HistorySummary {
  const entries = summary.rdv_multi_mode?.flatMap((entry) => entry ?? []) ?? [];
  if (entries.length === 0) return summary;
  const percents = wholePercents(entries.map(({ duration }) => Number(duration) || 0));
  const placed: (DrivingModeEntry | undefined)[] = [];
  for (const [index, entry] of entries.entries()) {
    const place = MODE_ORDER.indexOf(entry.mode);
    if (place >= 0) placed[place] = { ...entry, percent: percents[index] };
  }
  return { ...summary, rdv_multi_mode: placed };
}
