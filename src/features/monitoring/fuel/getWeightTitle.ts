/** Some accounts are told the weight of gas in pounds, or as gallons of gasoline or diesel. */
const TITLES: Partial<Record<string, string>> = {
  lb: 'Amount (lb)',
  GGE: 'Amount (GGE)',
  DGE: 'Amount (DGE)',
};

/** The title above an amount of vented gas. It names the unit in which the amount is written. */
export const getWeightTitle = (weight: string): string =>
  TITLES[weight.split(' ')[1] ?? ''] ?? 'Amount (Kgs)';
