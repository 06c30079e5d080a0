/** What is left of a number after whole steps, never negative: days and workdays before the first count too. */
export const remainder = (value: number, by: number): number => ((value % by) + by) % by;
