export const KM_PER_MILE = 1.609344;
export const LITRES_PER_GALLON = 3.785411784;
