/**
 * Construction equipment shows its fuel per engine hour in place of the mileage. The back end sends kilometres a litre
 * for it too, so the app divides. Without engine hours the result is NaN, which shows as "--".
 */
export const getFuelPerHour = (figures: { fuel_consumed?: number | null; engine_hours?: number | null }) =>
  Number(figures.fuel_consumed ?? Number.NaN) / (Number(figures.engine_hours) || Number.NaN);
