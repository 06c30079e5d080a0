/**
 * Turns points into text by writing each as its step from the one before, in groups of five bits,
 * lowest first, with the sign kept in the lowest bit.
 */
function encodeStep(step: number): string {
  let text = '';
  let rest = step < 0 ? ~(step << 1) : step << 1;
  for (; rest >= 0x20; rest >>= 5) text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
  return text + String.fromCharCode(rest + 63);
}

const fixed = (degrees = 0) => Math.round(degrees * 1e5);

/** A line in the encoded polyline format, to five decimal places. */
export const encodePolyline = (points: readonly { lat: number; lng: number }[]): string =>
  points
    .map(({ lat, lng }, index) => {
      // The first point has none before it, so `fixed` falls back to 0 and the step is the whole
      // coordinate.
      const before = points[index - 1];
      return encodeStep(fixed(lat) - fixed(before?.lat)) + encodeStep(fixed(lng) - fixed(before?.lng));
    })
    .join('');
