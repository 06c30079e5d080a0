/** Plates with blanks, dots or other scripts were grouped by whoever typed them, and stay as they are. */
export const isGroupablePlate = (plate: unknown): plate is string =>
  typeof plate === 'string' && /^[a-z\d-]+$/i.test(plate);

/** A blank wherever letters and digits meet: "MH 12 AB 1234". A plate that begins with a digit begins with one. */
export function splitPlateGroups(plate: string): string {
  if (!isGroupablePlate(plate)) return plate;
  return plate
    .replaceAll('-', '')
    .replace(/(\d+)([a-z]?)/gi, (_, digits, letter) => (letter ? ` ${digits} ${letter}` : ` ${digits}`));
}
