/** Metres. */
export const RADIUS = { min: 20, max: 25_000, usual: 500 };

const STEPS = [
  { holds: (radius: number) => radius < 500, step: 10 },
  { holds: (radius: number) => radius < 1000, step: 100 },
  { holds: (radius: number) => radius < 10_000, step: 200 },
  { holds: (radius: number) => radius <= 20_000, step: 500 },
];
const WIDEST_STEP = 1000;

/** The smaller the circle, the finer it is sized. */
export const getRadiusStep = (radius: number) =>
  STEPS.find(({ holds }) => holds(radius))?.step ?? WIDEST_STEP;

/** The slider counts its steps from the least radius, which would give 1020 and 1220 metres. */
export const roundRadius = (radius: number, step: number) =>
  Math.max(RADIUS.min, Math.round(radius / step) * step);
