import type { UnitEntry } from '@/core/units/tables';

/** As a chart's axis names it: "kWh/mi" where the formatter writes "kWh/miles". */
export const getEvEfficiencyUnitSymbol = ({ unit }: UnitEntry) => unit.symbol.replace('miles', 'mi');

/** Energy for a distance, of which less is better. */
export const checkEfficiencyUnitIfkWhPerkm = (symbol: string) => ['kWh/km', 'kWh/mi'].includes(symbol);
