export type Values = Readonly<Record<string, unknown>>;

/** A text with the values in the places of their names: "Hello {{name}}". */
export function fillIn(text: string, values: Values): string {
  return text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(values[name] ?? ''));
}
