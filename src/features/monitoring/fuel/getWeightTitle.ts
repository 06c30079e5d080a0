/** Some accounts are told the weight of gas in pounds, or as gallons of gasoline or diesel. */
const TITLES: Partial<Record<string, string>> = {
  lb: 'Amount (lb)',
  GGE: 'Amount (GGE)',
  DGE: 'Amount (DGE)',
};

/** What stands over vented gas, by the unit in which its weight is written. */
export const getWeightTitle = (weight: string): string =>
  TITLES[weight.split(' ')[1] ?? ''] ?? 'Amount (Kgs)';
