/**
 * Multiply by these to get metric values, divide to leave them.
 */
export const KM_PER_MILE = 1.609344;
export const LITRES_PER_GALLON = 3.785411784;
export const KG_PER_POUND = 0.45359237;
