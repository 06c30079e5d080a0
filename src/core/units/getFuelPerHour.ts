/**
 * What construction equipment shows in place of the mileage, which the back end counts in kilometres a litre for it
 * too. Without engine hours it is no number, and shows as "--".
 */
export const getFuelPerHour = (figures: { fuel_consumed?: number | null; engine_hours?: number | null }) =>
  Number(figures.fuel_consumed ?? Number.NaN) / (Number(figures.engine_hours) || Number.NaN);
