import { median } from './percentile';

/** One line of the results. */
export interface Figure {
  /** What was measured, with its unit. */
  name: string;
  value: number;
  /** The same on the bare page. */
  bare?: number;
  budget?: { atMost: number } | { atLeast: number };
}

/**
 * A figure that may be so many times what the bare page takes, or longer by the slack if that is more. The budget is to
 * catch what gets worse, so it leaves room for what two runs of the same build differ by.
 */
export const againstBare = (
  name: string,
  value: number,
  bare: number,
  { times, slack = 0 }: { times: number; slack?: number },
): Figure => ({ name, value, bare, budget: { atMost: Math.max(bare * times, bare + slack) } });

/** The middle value of each line, from several runs that give the same lines. */
export const middleOf = (runs: Figure[][]): Figure[] =>
  (runs[0] ?? []).map((figure, line) => ({
    ...figure,
    value: median(runs.map((figures) => figures[line]?.value ?? Number.NaN)),
  }));

/** A figure that is no number misses every budget. */
export function isOverBudget({ value, budget }: Figure): boolean {
  if (!budget) return false;
  return !('atMost' in budget ? value <= budget.atMost : value >= budget.atLeast);
}

const show = (value: number) => value.toLocaleString('en', { maximumFractionDigits: value < 100 ? 2 : 0 });

function toCells(figure: Figure): string[] {
  const { name, value, bare, budget } = figure;
  const compared = bare === undefined ? ['', ''] : [show(bare), show(value / bare)];
  if (!budget) return [name, show(value), ...compared];
  const limit = 'atMost' in budget ? `≤ ${show(budget.atMost)}` : `≥ ${show(budget.atLeast)}`;
  return [name, show(value), ...compared, limit, isOverBudget(figure) ? '✗' : '✓'];
}

export function formatFigures(figures: Figure[]): string {
  const rows = [['', 'app', 'bare page', 'ratio', 'budget'], ...figures.map(toCells)];
  const pad = (cell: string, column: number) => {
    const width = Math.max(...rows.map((row) => row[column]?.length ?? 0));
    return column === 0 ? cell.padEnd(width) : cell.padStart(width);
  };
  return rows.map((row) => `  ${row.map(pad).join('  ')}`.trimEnd()).join('\n');
}
