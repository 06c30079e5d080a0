/** The back end's clients all word it so, two blanks included. */
export function requireParameters(names: string, ...values: unknown[]): void {
  if (!values.every(Boolean))
    throw new Error(`Please pass  the valid value for all the required parameters: ${names}`);
}
