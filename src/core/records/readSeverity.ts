/** A severity from 0 to 3, which may come as a text. None of null, though `Number` would read it as good. */
export function readSeverity(status: unknown): number | undefined {
  const number = Number.parseFloat(String(status));
  return Number.isNaN(number) ? undefined : number;
}
